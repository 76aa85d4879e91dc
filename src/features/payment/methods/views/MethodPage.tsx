import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, List, Lost, METRICS, moderateScale, NavBar, sheet, Text } from '@/components';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import type { PaymentCategory } from '@/store/slices/payment';
import { CategoryCard, CategoryPlaceholder, type CategoryLook } from './CategoryCard';

export interface MethodPageProps extends CategoryLook {
  data?: PaymentCategory[];
  expand?: Record<string, boolean>;
  isLoadingPayment?: boolean;
  /** The load is over and has brought no methods. */
  hasFailed?: boolean;
  onRefresh?: () => unknown;
  onPressBack?: () => unknown;
}

interface Props extends MethodPageProps {
  /** Between the heading and the methods. Away after a failure: vouchers are listed for an order, which may lack. */
  header?: ReactNode;
  /** The footer stands below the list, not over its end. */
  hasDockedFooter?: boolean;
  /** The footer and the sheets. */
  children?: ReactNode;
}

const PLACEHOLDERS = [null, null, null];

/** The frame and the method list of every payment page. */
export function MethodPage(props: Props) {
  const { data = [], expand, isLoadingPayment, hasFailed, header, children, ...rest } = props;
  const { hasDockedFooter, onRefresh, onPressBack, ...look } = rest;
  const footerRoom = useFooterRoom();
  const waiting = hasFailed ? [] : PLACEHOLDERS;
  const groups = data.length === 0 || isLoadingPayment ? waiting : data;

  return (
    <View style={styles.page}>
      <NavBar title="roduz.payment.navbar" onPressLeft={() => onPressBack?.()} />
      <List<PaymentCategory | null>
        testID="PaymentMethods"
        data={groups}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item, index }) =>
          item ? (
            <CategoryCard {...look} group={item} place={index} isOpen={!!expand?.[item.category]} />
          ) : (
            <CategoryPlaceholder />
          )
        }
        ListHeaderComponent={
          <View style={styles.header}>
            <View style={styles.heading}>
              <Text lg bold role="heading" text="roduz.payment.title" />
              <Text color={Color.grey100} text="roduz.payment.desc" />
            </View>
            {hasFailed ? <Lost onRetry={() => onRefresh?.()} /> : header}
          </View>
        }
        refreshing={false}
        onRefresh={() => onRefresh?.()}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.content, { paddingBottom: hasDockedFooter ? METRICS.gutter.m : footerRoom }]}
      />
      {children}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { gap: moderateScale(12), paddingHorizontal: METRICS.gutter.s },
  header: { gap: METRICS.gutter.s, paddingTop: METRICS.gutter.xs, paddingBottom: 4 },
  heading: { gap: 4 },
});
