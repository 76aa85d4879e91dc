import { Fragment, memo } from 'react';
import { View } from 'react-native';
import {
  Coachmark,
  Color,
  FONTS,
  Icon,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  Number as Amount,
  Pressable,
  scaledSize,
  sheet,
  Text,
  type LoadState,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { TOPUP_CREDITS, TOPUP_PACKAGE, TOPUP_TOPPING } from '@/utils/constants/orders';

const buyButtons = [
  { kind: TOPUP_PACKAGE, name: 'TopupDataId', icon: 'kv-data-aniv', label: 'text.myPlan.package' },
  { kind: TOPUP_TOPPING, name: 'TopupToppingId', icon: 'kv-topping-aniv', label: 'text.myPlan.addon' },
  { kind: TOPUP_CREDITS, name: 'TopupCreditId', icon: 'kv-topup-aniv', label: 'text.myPlan.credit' },
] as const;

const AUTORENEWAL = { name: 'AutoDasbrdId', icon: 'kv-data-calendar', label: 'autorenewal.activateRenewal' } as const;
const PHYSICAL_VOUCHER = {
  name: 'PVDasbrdId',
  icon: 'kv-physical-voucher',
  label: 'button.profile.physicalVoucher',
} as const;

export type TopupKind = (typeof buyButtons)[number]['kind'];

type Entry = (typeof AUTORENEWAL | typeof PHYSICAL_VOUCHER) & { onPress?: () => unknown };

type Props = {
  quota: LoadState;
  credits?: number;
  isGuestMode?: boolean;
  isAutorenewalEntrypointEnabled?: boolean;
  isPhysicalVoucherEntrypointEnabled?: boolean;
  onPress?: (kind: TopupKind) => unknown;
  onPressRenewalSubscription?: () => unknown;
  onPressPhysicalVoucher?: () => unknown;
  onPressNextCoachmark?: () => unknown;
  onPressCloseCoachmark?: () => unknown;
};

function MenuSection({ name, icon, label, onPress, isAlone }: Entry & { isAlone: boolean }) {
  return (
    <Pressable
      name={name}
      hitSlop={0}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.entry, isAlone && styles.entryAlone, pressed && styles.pressed]}
    >
      <Image contentIcon source={icon} style={isAlone ? styles.icon : styles.smallIcon} />
      <Text caption md={!isAlone} lg={isAlone} text={label} style={isAlone && styles.wide} />
      {isAlone && <Icon name="kv-arrow-right" size={24} />}
    </Pressable>
  );
}

/** Has no outer margin. */
export const CardTopup = memo(function CardTopup(props: Props) {
  const { quota, credits = 0, isGuestMode = false, onPress } = props;
  const entries: Entry[] = [
    ...(props.isAutorenewalEntrypointEnabled ? [{ ...AUTORENEWAL, onPress: props.onPressRenewalSubscription }] : []),
    ...(props.isPhysicalVoucherEntrypointEnabled
      ? [{ ...PHYSICAL_VOUCHER, onPress: props.onPressPhysicalVoucher }]
      : []),
  ];

  return (
    <Coachmark
      order={1}
      name="guest_quick_button"
      tourKey="coachmark_guest_zavez"
      isActive={isGuestMode}
      onPressNext={props.onPressNextCoachmark}
      onPressClose={props.onPressCloseCoachmark}
    >
      <Card>
        <View testID="RemainingCredit" style={styles.credit}>
          <Text md bold text="dashboard.remainingCredits.title" />
          {isGuestMode ? (
            <Text bold translate={false} style={styles.amount}>
              Rp -
            </Text>
          ) : (
            <Loaded form="figure" load={quota}>
              <Amount currency bold value={credits} style={styles.amount} />
            </Loaded>
          )}
        </View>
        <View style={styles.row}>
          {buyButtons.map(({ kind, name, icon, label }, index) => (
            <Fragment key={kind}>
              {index > 0 && <View style={styles.upright} />}
              <Pressable
                name={name}
                hitSlop={0}
                onPress={() => onPress?.(kind)}
                style={({ pressed }) => [styles.buy, pressed && styles.pressed]}
              >
                <View style={styles.disc}>
                  <Image contentIcon source={icon} style={styles.icon} />
                </View>
                <Text caption md bold center text={label} />
              </Pressable>
            </Fragment>
          ))}
        </View>
        {entries.length > 0 && (
          <View style={styles.row}>
            {entries.map((entry, index) => (
              <Fragment key={entry.name}>
                {index > 0 && <View style={styles.upright} />}
                <MenuSection {...entry} isAlone={entries.length === 1} />
              </Fragment>
            ))}
          </View>
        )}
      </Card>
    </Coachmark>
  );
});

const { xxxs, xxs, xs, s } = METRICS.gutter;
const GAP = moderateScale(12);

const styles = sheet({
  credit: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: xs,
    minHeight: moderateScale(54),
    paddingHorizontal: s,
  },
  amount: { fontSize: FONTS.size.XL },
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Color.grey15 },
  upright: { width: 1, marginVertical: GAP, backgroundColor: Color.grey15 },
  buy: { flex: 1, alignItems: 'center', gap: xxs, paddingVertical: GAP, paddingHorizontal: xxxs },
  disc: {
    ...scaledSize(40),
    borderRadius: GAP,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.skyBlue25,
  },
  icon: scaledSize(24),
  smallIcon: scaledSize(16),
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xxs,
    minHeight: moderateScale(46),
    paddingHorizontal: xxxs,
  },
  entryAlone: { gap: GAP, paddingLeft: s, paddingRight: xs },
  wide: { flex: 1 },
  pressed: { backgroundColor: Color.grey15 },
});
