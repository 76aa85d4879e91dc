import { NavigationContainerRefContext, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useId, useLayoutEffect, useState } from 'react';
import { Boundary } from '@/components/kit/Boundary';
import { useHasFocus } from '@/components/kit/presence';
import { OverlayLayers } from './OverlayHost';
import { createOverlayStack, OverlayStackContext, type OverlayOptions } from './overlayStack';

export type OverlayProps = OverlayOptions & { visible: boolean };

/**
 * Draws its children in the `OverlayHost`, over every screen. It stands in for the platform's modal view, of which
 * iOS shows only one at a time and over which nothing else can be drawn. While another page covers its screen it is
 * away, and comes back as it was left.
 *
 * The children see the store and their screen's navigation, but no other context from around the overlay. Keep the
 * text of a field in a component inside: from outside it arrives one render late, which moves the caret on a phone.
 */
export function Overlay({ visible, children, ...options }: OverlayProps) {
  const id = useId();
  const hostStack = useContext(OverlayStackContext);
  const [stack] = useState(() => hostStack ?? createOverlayStack());
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isInFront = useHasFocus();
  const [failure, setFailure] = useState<{ error: unknown }>();

  useLayoutEffect(() => {
    if (!visible) return stack.close(id);
    const content = (
      <NavigationContainerRefContext value={container}>
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>
            <Boundary onError={error => setFailure({ error })}>{children}</Boundary>
          </NavigationRouteContext>
        </NavigationContext>
      </NavigationContainerRefContext>
    );
    // Often a server's title, and the host draws it outside every boundary.
    const label = typeof options.label === 'string' ? options.label : undefined;
    stack.show(id, { ...options, label, children: content }, isInFront);
  });
  useLayoutEffect(() => () => stack.close(id), [stack, id]);

  // In the host the error would take down the whole app; here it falls to the screen that owns the overlay.
  if (failure) throw failure.error;
  return hostStack ? null : <OverlayLayers stack={stack} />;
}
