/*
 * Frames a screen with a `NavBar` above its content and hands out the safe area between them. The
 * bar takes the top inset if there is one, otherwise the frame does, and the content is told
 * through `UnderBarsContext` that it no longer lies under the system bars. Props that the frame
 * does not use itself pass on to the bar.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { KeyboardSafeView } from '@/components/controls/KeyboardSafeView';
import { UnderBarsContext, useInsets } from '@/components/controls/useInsets';
import { sheet } from '@/components/theme';
import { NavBar, type NavBarLook, type NavBarTitle } from './NavBar';

type Props = NavBarTitle &
  Omit<NavBarLook, 'style'> & {
    children?: ReactNode;
    navigationStyle?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    disableNavigation?: boolean;
    /** Removes the bar together with `disableLeftNavigation`, and does nothing alone. */
    disableRightNavigation?: boolean;
    /** The screen's own when left out. */
    navigation?: { goBack(): void };
  };

/** A screen's frame: the navigation bar, whose left button goes back, over the content. */
export function NavigationContainer({
  children,
  navigationStyle,
  containerStyle,
  disableNavigation = false,
  disableRightNavigation = false,
  navigation,
  onPressLeft,
  ...bar
}: Props) {
  // Undefined outside a screen. If no `navigation` prop is given either, the arrow shows but a
  // press does nothing.
  const screenNavigation = useContext(NavigationContext);
  const { top, bottom } = useInsets();
  // `disableRightNavigation` is used here alone and not passed on, so it does not hide the right
  // button.
  const hasBar = !disableNavigation && !(bar.disableLeftNavigation && disableRightNavigation);

  // `containerStyle` comes last and can override the insets. A null `onPressLeft` also falls back
  // to going back, so hiding the arrow takes `disableLeftNavigation`.
  return (
    <KeyboardSafeView style={[{ paddingTop: hasBar ? 0 : top, paddingBottom: bottom }, containerStyle]}>
      {hasBar && (
        <NavBar
          {...bar}
          style={[bar.absolute && styles.overContent, navigationStyle]}
          onPressLeft={onPressLeft ?? (() => (navigation ?? screenNavigation)?.goBack())}
        />
      )}
      <UnderBarsContext value={false}>
        <View style={styles.content}>{children}</View>
      </UnderBarsContext>
    </KeyboardSafeView>
  );
}

/**
 * The bar precedes the content in the tree, so an absolute one would be painted beneath it without
 * this `zIndex`.
 */
const styles = sheet({ overContent: { zIndex: 1 }, content: { flex: 1 } });
