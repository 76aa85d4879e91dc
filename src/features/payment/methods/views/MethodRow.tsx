import { View } from 'react-native';
import {
  Color,
  FONTS,
  Html,
  Image,
  moderateScale,
  Number,
  Pressable,
  RadioButton,
  sheet,
  Skeleton,
  Text,
} from '@/components';
import type { EwalletState } from '@/store/slices/ewallet';
import type { PaymentMethod } from '@/store/slices/payment';
import { PAYMENT_DANA, PAYMENT_PULSA } from '@/utils/constants';
import { methodStyles, ReloadButton } from '../../views/methodParts';
import { needsRelink } from '../mappers';
import { isUnderMaintenance } from '../records';
import { CheckCircle, PromoPill, PromoSash } from './marks';

export interface RowLook {
  /** Somebody who is joining has no balances, and sees promotions as ribbons. */
  isJoin?: boolean;
  /** Null while it is unknown. */
  balance?: number | null;
  onSelectErrorEwallet?: (wallet: EwalletState) => unknown;
}

interface Props extends RowLook {
  method: PaymentMethod;
  testID: string;
  isChosen: boolean;
  /** The chosen one of several, with its description below it. */
  isPanel?: boolean;
  onPress: () => unknown;
}

export function MethodRow({
  method,
  testID,
  isChosen,
  isPanel,
  isJoin,
  balance,
  onPress,
  onSelectErrorEwallet,
}: Props) {
  const { type, ewalletState: wallet } = method;
  const isOff = isUnderMaintenance(method);
  const needsLink = !isOff && needsRelink(method);
  const isUnread = !!wallet?.verified && wallet.balance === 'ERROR';
  const amount = type === PAYMENT_PULSA ? balance : type === PAYMENT_DANA && !isUnread ? wallet?.balance : null;
  const hasBalance = !isJoin && amount !== null && amount !== undefined;
  const hasReload = needsLink || (isUnread && !isOff);
  const hasMark = !needsLink && (isChosen || !isOff);
  const description = <Html html={method.description} baseStyle={styles.description} tagsStyles={tight} />;
  const mark = isChosen ? <CheckCircle /> : !isJoin && <RadioButton isSelected={false} />;

  function state() {
    if (isOff) return <Text caption lg bold color={Color.freshOrange100} text="roduz.payment.maintenance" />;
    if (needsLink) return <Text caption lg color={Color.red} text="linkPayment.shortDesc.refresh" />;
    if (isUnread && wallet.isLoading) return <Skeleton width={moderateScale(80)} height={moderateScale(14)} />;
    if (hasBalance) return <Balance amount={amount} />;
    return !isPanel && description;
  }

  return (
    <>
      <View style={styles.clip}>
        <Pressable
          testID={testID}
          hitSlop={0}
          aria-checked={isChosen}
          disabled={isOff && !isChosen}
          onPress={() => onPress()}
          style={methodStyles.row}
        >
          <Image
            source={method.image ? { uri: method.image } : null}
            grayscale={isOff}
            resizeMode="contain"
            style={styles.logo}
          />
          <View style={styles.words}>
            <Text translate={false} bold color={isOff ? Color.grey75 : undefined}>
              {method.name}
            </Text>
            {state()}
          </View>
          {isPanel && (isJoin ? <PromoSash method={method} /> : <PromoPill method={method} />)}
          {hasReload && <View style={methodStyles.mark} />}
          {hasMark && <View style={methodStyles.mark}>{mark}</View>}
        </Pressable>
        {hasReload && wallet && !wallet.isLoading && (
          <ReloadButton isBesideMark={hasMark} onPress={() => onSelectErrorEwallet?.(wallet)} />
        )}
      </View>
      {isPanel && !!method.description && <View style={styles.below}>{description}</View>}
    </>
  );
}

function Balance({ amount }: { amount: number | string }) {
  return (
    <View style={styles.balance}>
      <Text translate={false} caption lg color={Color.grey75}>
        Saldo
      </Text>
      <Number currency bold value={amount} textProps={{ md: false, caption: true, lg: true }} />
    </View>
  );
}

const tight = { p: { marginVertical: 0 } };

const styles = sheet({
  clip: { overflow: 'hidden' },
  logo: { width: moderateScale(40), height: moderateScale(40) },
  words: { flex: 1, gap: 3 },
  balance: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  description: { fontSize: FONTS.size.XS, lineHeight: moderateScale(17), color: Color.grey75 },
  below: {
    marginHorizontal: moderateScale(14),
    paddingVertical: moderateScale(12),
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
});
