import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, NavBar, Overlay, ScrollView, sheet, Text } from '@/components';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import { doNothing } from '@/store/shapes';
import { SheetHeading } from '../toppings/SheetHeading';

type Props = {
  visible?: boolean;
  title?: string;
  subtitle?: string;
  footer?: ReactNode;
  onClose?: () => unknown;
  /** The list of toppings. */
  children?: ReactNode;
};

/** A component of its own, since the overlay reaches under the system's bars and its screen may not. */
function ToppingScroller({ children }: { children: ReactNode }) {
  const paddingBottom = useFooterRoom();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.list, { paddingBottom }]}>
      {children}
    </ScrollView>
  );
}

export const ModalToppingDetail = memo(function ModalToppingDetail(props: Props) {
  const { visible = false, title, subtitle, footer, onClose, children } = props;
  return (
    <Overlay visible={visible} placement="fill" label={title} testID="ToppingSheet" onRequestClose={onClose}>
      <View style={styles.page}>
        <View aria-hidden style={styles.behind}>
          <NavBar white title="navbar.selectToping" onPressLeft={doNothing} />
        </View>
        <View style={styles.dim} />
        <View style={styles.sheet}>
          <View style={styles.header}>
            <SheetHeading onClose={onClose}>
              <Text translate={false} h2 role="heading">
                {title}
              </Text>
            </SheetHeading>
            <Text translate={false} color={Color.grey75}>
              {subtitle && subtitle[0].toUpperCase() + subtitle.slice(1)}
            </Text>
          </View>
          <ToppingScroller>{children}</ToppingScroller>
          {footer}
        </View>
      </View>
    </Overlay>
  );
});

const { xxxs, xs, m } = METRICS.gutter;
const RADIUS = moderateScale(20);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.skyBlue100, pointerEvents: 'auto' },
  behind: { pointerEvents: 'none' },
  dim: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Color.darkTransparent50 },
  sheet: {
    flex: 1,
    marginTop: moderateScale(15),
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.grey15,
  },
  header: { gap: xxxs, padding: m, paddingBottom: xs },
  list: { flexGrow: 1, paddingHorizontal: m },
});
