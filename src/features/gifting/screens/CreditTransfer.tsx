import { useState } from 'react';
import { View } from 'react-native';
import { underCover } from '@/api/underCover';
import {
  Color,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  Number as Amount,
  ScrollView,
  sheet,
  showPopup,
  Text,
  Theme,
  useErrand,
  useInsets,
  useLoad,
  useScreenCalls,
} from '@/components';
import { getCreditsGift } from '@/features/catalogue/creditActions';
import { CardCredit } from '@/features/catalogue/views/CardCredit';
import { isCreditShort } from '@/features/payment/balances';
import { showCreditNeeded } from '@/features/payment/creditCode/giftRefusals';
import { knownCredit } from '@/features/quota/credit';
import { useQuota } from '@/features/quota/useQuota';
import type { ScreenProps } from '@/navigation/routes';
import type { CreditItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearOrderDraft } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { phoneText } from '@/utils/phoneNumbers';
import { giftCode, transferLimitPopup } from '../form/popups';
import { showIfUntold } from '../placing';
import type { ValidateNumberResult } from '../records';
import { confirmTransferPopup, showTransferRefusal } from '../transfer/popups';
import { askTransferFee, transferCredit } from '../transfer/steps';

declare module '@/navigation/routes' {
  interface RouteParams {
    CREDITTRANSFER: { data?: ValidateNumberResult };
  }
}

const placeholders = [0, 1, 2, 3, 4];

const loadAmounts = (): Thunk<CreditItem[]> => async dispatch => {
  dispatch(clearOrderDraft());
  return Object.values(await dispatch(getCreditsGift()));
};

export function CreditTransfer({ navigation, route }: ScreenProps<'CREDITTRANSFER'>) {
  const dispatch = useAppDispatch();
  useErrand();
  const phone = useAppSelector(state => state.order.giftDetail.phone);
  const balance = useAppSelector(knownCredit);
  const rest = useAppSelector(state => Number(state.setting.giftEndMinBalance));
  const [fees, setFees] = useState<Record<number, number>>({});
  const [blocked, setBlocked] = useState<number[]>([]);
  // Another load would begin a new transfer, and the user may be asked to confirm one.
  const amounts = useLoad(loadAmounts(), { renews: false });
  const quota = useQuota();
  const { ask, send } = useScreenCalls();
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;

  // A balance that could not be loaded is the server's to judge.
  const isTooMuch = (amount: number, fee: number, credit = balance) => amount + fee + rest > (credit ?? Infinity);

  function showLimit(amount: number) {
    setBlocked(known => [...known, amount]);
    dispatch(showPopup(transferLimitPopup));
  }

  const transfer = (amount: number, fee: number) =>
    send(transferCredit({ amount, fee }), {
      onFail: failure => ask(showTransferRefusal(failure, { amount, fee })),
    });

  function offer(amount: number, fee: number) {
    setFees(known => ({ ...known, [amount]: fee }));
    const confirm = () =>
      dispatch(showPopup(confirmTransferPopup({ amount, fee }, phone, () => transfer(amount, fee))));
    if (!isTooMuch(amount, fee)) return confirm();
    ask(underCover(isCreditShort(state => isTooMuch(amount, fee, knownCredit(state)))), {
      onDone: isShort => (isShort ? ask(showCreditNeeded({ amount, fee })) : confirm()),
    });
  }

  function press({ value: amount }: CreditItem) {
    if (blocked.includes(amount)) return void dispatch(showPopup(transferLimitPopup));
    // A fee of 0 is asked for anew.
    if (fees[amount]) return offer(amount, fees[amount]);
    ask(askTransferFee(amount), {
      onDone: fee => offer(amount, fee),
      onFail: failure => (giftCode(failure) === 'GFERR005' ? showLimit(amount) : dispatch(showIfUntold(failure))),
    });
  }

  return (
    <View testID="screen-CreditTransfer" style={styles.page}>
      <NavBar title="gift.navbar.creditTransfer" onPressLeft={() => navigation.goBack()} />
      <Loaded form="page" load={amounts}>
        {() => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, { paddingBottom }]}>
            <Text lg bold role="heading" text="gift.text.titleCreditTransfer" style={styles.title} />
            <View style={styles.box}>
              <Image source="img-product-package-bg-large" style={styles.pattern} />
              <Text caption lg color={Color.grey100} text="gift.text.transferTo" />
              <View style={styles.recipient}>
                <Image
                  source={
                    route.params?.data?.provider.icon ? { uri: route.params.data.provider.icon } : 'img-simcard-small'
                  }
                  resizeMode="contain"
                  style={styles.provider}
                />
                <Text lg bold translate={false} testID="TransferRecipient">
                  {phoneText(phone)}
                </Text>
              </View>
              <View style={styles.balance}>
                <Text caption lg color={Color.grey100} text="gift.text.yourBalance" />
                <Loaded form="figure" load={quota}>
                  <Amount currency bold value={balance} />
                </Loaded>
              </View>
            </View>
            <Text caption md color={Color.grey75} text="gift.text.descCreditTransfer" />
            <View style={styles.amounts}>
              {amounts.data
                ? amounts.data.map(credit => (
                    <CardCredit
                      key={credit.product_name}
                      isBlack
                      data={credit}
                      iconRight="kv-chevron-right"
                      isDisable={isTooMuch(credit.value, fees[credit.value] ?? 0)}
                      onPress={press}
                      onPressDisable={press}
                    />
                  ))
                : placeholders.map(place => <CardCredit key={place} data={{}} />)}
            </View>
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

const { xxs, xs, s, m } = METRICS.gutter;
const PROVIDER = moderateScale(28);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { gap: s, paddingHorizontal: m, paddingTop: xs },
  title: { lineHeight: moderateScale(24) },
  box: { gap: xs, padding: s, overflow: 'hidden', borderRadius: moderateScale(16), backgroundColor: Theme.light },
  pattern: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  recipient: { flexDirection: 'row', alignItems: 'center', gap: xs },
  provider: { width: PROVIDER, height: PROVIDER },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: xxs,
    paddingTop: xs,
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
  amounts: { gap: xs },
});
