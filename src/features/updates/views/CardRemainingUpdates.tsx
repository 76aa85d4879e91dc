import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import {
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
  Skeleton,
  Text,
  type LoadState,
  type PictureSource,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';
import { DASHBOARD_TAB_UPDATES } from '@/utils/constants/content';
import { TOPUP_CREDITS, TOPUP_PACKAGE } from '@/utils/constants/orders';

type Props = {
  quota: LoadState;
  isLoadingLevel?: boolean;
  kcoin?: string;
  credits?: number;
  levelName?: string;
  imagePerkora?: PictureSource | '';
  dataRemaining?: string;
  isPendingPayment?: boolean;
  contentPendingPayment?: { image?: string; title?: string };
  navigateToTopupPage?: (
    kind: typeof TOPUP_PACKAGE | typeof TOPUP_CREDITS,
    tab: typeof DASHBOARD_TAB_UPDATES,
  ) => unknown;
  navigateToListReward?: () => unknown;
  navigateToLoyaltyMainMenu?: () => unknown;
  navigateToPaymentConfirmation?: () => unknown;
};

type BlockProps = { testID: string; label: TextKey; onPress?: () => unknown; children: ReactNode };
type BalanceProps = BlockProps & { load: LoadState };

function Standing({ testID, label, onPress, children }: BlockProps) {
  return (
    <Pressable testID={testID} hitSlop={0} onPress={() => onPress?.()} style={styles.standing}>
      <Text caption md color={Color.grey75} text={label} />
      <View style={styles.line}>
        {children}
        <Icon name="kv-arrow-right" />
      </View>
    </Pressable>
  );
}

function Balance({ testID, label, load, onPress, children }: BalanceProps) {
  return (
    // A screen reader finds no button within another.
    <Pressable testID={testID} accessible={!load.isLost} hitSlop={0} onPress={() => onPress?.()} style={styles.balance}>
      <Text caption md color={Color.grey75} text={label} />
      <View style={[styles.line, styles.apart]}>
        <Loaded form="figure" load={load}>
          {children}
        </Loaded>
        <View style={styles.plus}>
          <Image contentIcon source="kv-plus" imgWidth={moderateScale(14)} />
        </View>
      </View>
    </Pressable>
  );
}

/** Has no outer margin. */
export const CardRemainingUpdates = memo(function CardRemainingUpdates(props: Props) {
  const { quota, kcoin = '-', credits = 0, levelName, imagePerkora, dataRemaining, navigateToTopupPage } = props;
  const pending = props.isPendingPayment ? props.contentPendingPayment : undefined;
  const isLongAmount = credits >= 1_000_000;

  return (
    <Card radius={RADIUS} color={pending?.image ? Color.grey100 : Color.white}>
      <View style={styles.panel}>
        <View style={[styles.row, styles.apart]}>
          {props.isLoadingLevel ? (
            <View style={styles.line}>
              <Skeleton width={15} height={15} />
              <Skeleton width={50} height={15} />
            </View>
          ) : (
            <Standing testID="UpdatesLevel" label="perkora.text.yourLevel" onPress={props.navigateToLoyaltyMainMenu}>
              {!!imagePerkora && <Image source={imagePerkora} resizeMode="contain" style={styles.badge} />}
              <Text bold translate={false} numberOfLines={1}>
                {levelName || '-'}
              </Text>
            </Standing>
          )}
          <Standing testID="UpdatesKcoin" label="perkora.text.kcoin" onPress={props.navigateToListReward}>
            <Image contentIcon source="kv-point" imgWidth={moderateScale(20)} />
            {props.isLoadingLevel ? (
              <Skeleton width={30} height={15} />
            ) : (
              <Text bold translate={false}>
                {kcoin}
              </Text>
            )}
          </Standing>
        </View>
        <View style={styles.rule} />
        <View style={styles.row}>
          <Balance
            testID="UpdatesQuota"
            load={quota}
            label="latest.remainingQuota"
            onPress={() => navigateToTopupPage?.(TOPUP_PACKAGE, DASHBOARD_TAB_UPDATES)}
          >
            <Text bold translate={false} style={isLongAmount ? undefined : styles.amount}>
              {dataRemaining}
            </Text>
          </Balance>
          <View style={styles.upright} />
          <Balance
            testID="UpdatesCredit"
            load={quota}
            label="latest.remainingCredit"
            onPress={() => navigateToTopupPage?.(TOPUP_CREDITS, DASHBOARD_TAB_UPDATES)}
          >
            <Amount currency bold value={credits} style={isLongAmount ? styles.longAmount : styles.amount} />
          </Balance>
        </View>
      </View>
      {!!pending?.image && (
        <Pressable
          testID="UpdatesPendingPayment"
          hitSlop={0}
          onPress={() => props.navigateToPaymentConfirmation?.()}
          style={styles.strip}
        >
          <Image source={{ uri: pending.image }} resizeMode="contain" style={styles.stripPicture} />
          <Text caption sm translate={false} color={Color.white} style={styles.stripTitle}>
            {pending.title}
          </Text>
          <Icon name="kv-arrow-right" color={Color.white} />
        </Pressable>
      )}
    </Card>
  );
});

const { xxxs, xs, s } = METRICS.gutter;
const GAP = moderateScale(12);
const RADIUS = moderateScale(12);

const styles = sheet({
  panel: { gap: GAP, paddingHorizontal: s, paddingVertical: GAP, borderRadius: RADIUS, backgroundColor: Color.white },
  row: { flexDirection: 'row', gap: GAP },
  apart: { justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: xxxs, minHeight: moderateScale(24) },
  standing: { flexShrink: 1, gap: moderateScale(2) },
  balance: { flexGrow: 1, flexShrink: 1, gap: moderateScale(2) },
  badge: scaledSize(22),
  amount: { fontSize: FONTS.size.L },
  longAmount: { fontSize: FONTS.size.S },
  plus: {
    ...scaledSize(24),
    borderRadius: s,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.skyBlue25,
  },
  rule: { height: 1, backgroundColor: Color.grey15 },
  upright: { width: 1, backgroundColor: Color.grey15 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: xs, paddingHorizontal: s, paddingVertical: xs },
  stripPicture: scaledSize(25),
  stripTitle: { flex: 1 },
});
