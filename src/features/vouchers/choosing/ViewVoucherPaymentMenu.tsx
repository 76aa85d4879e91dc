import { View } from 'react-native';
import { Color, Image, Lost, METRICS, moderateScale, NavBar, Pressable, ScrollView, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';
import type { PaymentVoucher } from '@/store/slices/voucher';
import type { CodeVerdict } from '../useCodeSearch';
import { PromoCodeInput } from '../views/PromoCodeInput';
import { SearchProgress } from '../views/SearchProgress';
import { VoucherSkeleton } from '../views/VoucherSkeleton';
import { VoucherCard, VoucherTicket } from './cards';

interface Props {
  /** The join order's look: tickets on grey, and an arrow in place of the close button. */
  isRoduz?: boolean;
  vouchers: PaymentVoucher[];
  total?: number;
  found: PaymentVoucher | null;
  /** By the code in the field. */
  isFound: boolean;
  code: string;
  verdict?: CodeVerdict;
  isSearching: boolean;
  isLoading: boolean;
  isRefreshing: boolean;
  hasFailed: boolean;
  hasEnded: boolean;
  /** Nothing takes a press. */
  isHeld?: boolean;
  onChangeText: (text: string) => void;
  onSearch: () => void;
  onClear: () => void;
  onRefresh: () => void;
  onLoadMore: () => void;
  onRetry: () => void;
  onLeave: () => void;
  onPressVoucher: (voucher: PaymentVoucher) => void;
}

export function ViewVoucherPaymentMenu(props: Props) {
  const { isRoduz, vouchers, found, isLoading, hasFailed, onPressVoucher } = props;
  const Card = isRoduz ? VoucherTicket : VoucherCard;
  const notes = isRoduz ? 'text.voucherWrong' : 'text.voucherCantUse';
  const isEmpty = vouchers.length === 0 && !isLoading && !hasFailed;

  return (
    <View
      testID={isRoduz ? 'screen-VoucherPaymentRoduz' : 'screen-VoucherPaymentMenu'}
      pointerEvents={props.isHeld ? 'none' : 'auto'}
      style={styles.screen}
    >
      {isRoduz ? (
        <NavBar title="navbar.chooseVoucher" onPressLeft={props.onLeave} style={styles.bar} />
      ) : (
        <NavBar title="navbar.promoCode" onPressRight={props.onLeave} style={styles.bar} />
      )}
      <ScrollView
        testID="VoucherList"
        refreshing={props.isRefreshing}
        onRefresh={props.onRefresh}
        // The skeletons move the end, which would ask for a failed page over and over.
        onEndReached={() => hasFailed || props.onLoadMore()}
      >
        <View style={[styles.section, !isRoduz && styles.bar]}>
          <PromoCodeInput
            isRoduz={isRoduz}
            value={props.code}
            isFound={props.isFound}
            inputProps={props.verdict === 'wrong' ? { notes, validation: false } : null}
            onChangeText={props.onChangeText}
            onPressSubmit={props.onSearch}
            onPressClear={props.onClear}
          />
          <SearchProgress isLoading={props.isSearching} verdict={props.verdict} />
          {found && (
            <View testID="FoundVoucher">
              <Card isSearchResult voucher={found} onPress={() => onPressVoucher(found)} />
            </View>
          )}
        </View>

        <View style={[styles.section, styles.divided]}>
          <View style={styles.heading}>
            <Text md bold role="heading" text="text.otherReward" />
            {isEmpty && <Text caption lg color={Color.grey75} text="text.emptyVoucher" />}
            {vouchers.length > 0 && (
              <Text caption lg color={Color.grey75} text="text.myVoucher" params={{ count: `(${props.total ?? 0})` }} />
            )}
          </View>
          {vouchers.map((voucher, at) => (
            <View key={at} testID={`Voucher-${voucher.voucher_code}`}>
              <Card voucher={voucher} onPress={() => onPressVoucher(voucher)} />
            </View>
          ))}
          {isEmpty && !found && <Image source="img-unknown" resizeMode="contain" style={styles.nothing} />}
          {isLoading ? [0, 1, 2].map(at => <VoucherSkeleton key={at} />) : <ListEnd {...props} />}
        </View>
      </ScrollView>
    </View>
  );
}

function ListEnd({ vouchers, hasFailed, hasEnded, onRetry, onLoadMore }: Props) {
  if (hasFailed && vouchers.length === 0) return <Lost onRetry={onRetry} />;
  if (hasFailed) return <Link text="text.somethinWrongWithReload" onPress={onRetry} />;
  if (vouchers.length === 0) return null;
  if (!hasEnded) return <Link text="text.loadMore" onPress={onLoadMore} />;
  return <Text caption lg center color={Color.grey75} text="text.noLoadMore" style={styles.end} />;
}

const Link = ({ text, onPress }: { text: TextKey; onPress: () => void }) => (
  <Pressable testID="MoreVouchers" onPress={() => onPress()} style={styles.end}>
    <Text caption lg bold center color={Color.skyBlue125} text={text} style={styles.link} />
  </Pressable>
);

const { gutter } = METRICS;

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Color.white },
  section: { gap: moderateScale(14), paddingHorizontal: gutter.s, paddingVertical: moderateScale(20) },
  divided: { borderTopWidth: 1, borderTopColor: Color.grey25 },
  heading: { gap: gutter.xxs, minHeight: moderateScale(40) },
  nothing: { alignSelf: 'center', width: moderateScale(220), height: moderateScale(190), marginTop: gutter.m },
  end: { paddingVertical: gutter.xs },
  link: { textDecorationLine: 'underline' },
});
