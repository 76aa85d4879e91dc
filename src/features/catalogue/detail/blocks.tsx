/*
 * Offers the small blocks that a product's detail page is built from: a page as wide as the
 * screen, a list of value rows, a ticked subscription line and a divider. They keep no state and
 * can be combined freely.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Checkbox, Color, METRICS, moderateScale, sheet, Text, width } from '@/components';
import { ItemValueProduct } from '../goods/ItemValueProduct';
import type { PackageValueRow } from './productValues';

export function DetailPage({ children }: { children?: ReactNode }) {
  return <View style={styles.page}>{children}</View>;
}

export function ValueRows({ details = [] }: { details?: readonly Partial<PackageValueRow>[] }) {
  // Without rows the style is `false`, which React Native ignores, so no empty block with padding
  // and a border appears. A row counts as having a local icon only if it has an icon, and the last
  // of three rows is the one at place 2.
  return (
    <View style={details.length > 0 && styles.block}>
      {details.map(({ label, value, icon, isIconLocal, color }, place) => (
        <ItemValueProduct
          key={`values-${place}`}
          label={label}
          value={value}
          icon={icon}
          isIconLocal={isIconLocal && !!icon}
          colorValue={color}
          isLast={place === details.length - 1}
        />
      ))}
    </View>
  );
}

export function Subscription() {
  return (
    <View style={[styles.block, styles.subscription]}>
      <Checkbox isChecked isDisabled />
      <Text color={Color.grey100} text="button.subscription" />
    </View>
  );
}

export function Divider() {
  return <View style={styles.divider} />;
}

const { gutter } = METRICS;

/**
 * The margin under `divider` keeps space free below the page when it ends there.
 */
const styles = sheet({
  page: { width, backgroundColor: Color.grey15 },
  block: {
    paddingHorizontal: gutter.m,
    paddingVertical: gutter.s,
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
    backgroundColor: Color.white,
  },
  subscription: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  divider: { height: 1, marginBottom: moderateScale(96), backgroundColor: Color.grey25 },
});
