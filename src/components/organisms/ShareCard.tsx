import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CaptureContext } from '@/components/controls/Image';
import { sheet } from '@/components/theme';
import { pictureOfView } from '@/libraries/viewPicture';

export interface ShareCardHandle {
  /** A JPEG of the card as a data address, for `share({ url })`. */
  capture: (quality: number) => Promise<string>;
}

interface Props {
  ref?: Ref<ShareCardHandle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card that is only drawn to be shared as a picture. Put it before the page, whose opaque ground then hides it. */
export function ShareCard({ ref, style, children }: Props) {
  const card = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    capture: async quality => {
      if (!card.current) throw new Error('There is no card to capture');
      return pictureOfView(card.current, quality);
    },
  }));

  return (
    <View
      aria-hidden
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={styles.beneath}
    >
      <View ref={card} testID="ShareCard" collapsable={false} style={style}>
        <CaptureContext value>{children}</CaptureContext>
      </View>
    </View>
  );
}

const styles = sheet({ beneath: { position: 'absolute', top: 0, left: 0, right: 0 } });
