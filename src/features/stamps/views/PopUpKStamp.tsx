/*
 * Asks for consent in a bottom sheet before an item is traded for stamps. PopUpKStamp opens the
 * overlay while it has an item and mounts Confirmation in it, which weighs the balance and the
 * coins and enables the trade button when the terms are ticked and nothing is short. The tick, the
 * item and the balances all belong to the caller: presses go out through callbacks and the result
 * comes back as props.
 */
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Checkbox,
  Color,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  ScrollView,
  sheet,
  Text,
  Theme,
} from '@/components';
import type { Language } from '@/languages/types';
import type { KstampMerchandise } from '@/store/slices/kstamp';
import { numberWithSeparator } from '@/utils/numbers';
import { lacksCoins } from '../rules';
import { CloseRow, ItemPicture, Mark, Stock } from './parts';
import { TermsKStamp } from './TermsKStamp';

type Props = {
  lang: Language;
  /** Until it is known the server alone decides. */
  kStampBalance?: number;
  /**
   * Goes to lacksCoins together with kCoinConfig; null is passed on as it is.
   */
  kCoin: number | null;
  kCoinConfig: number;
  /**
   * Left out, it counts as not ticked, and the trade button stays disabled.
   */
  valueTnC?: boolean;
  /**
   * Called without the new value, so the caller has to flip its own.
   */
  setValueTnC: () => unknown;
  onPress: () => unknown;
  /**
   * Gets the item on show. Nothing here closes the sheet afterwards; the caller does so by taking
   * the item away.
   */
  onTradePress: (item: KstampMerchandise) => unknown;
  /**
   * For the line beside the checkbox. Pressing that line opens the terms and leaves the tick
   * alone.
   */
  navigationToWebTerms: () => unknown;
  /**
   * For the notice about missing coins, which appears just while there are too few.
   */
  setTerms: () => unknown;
};

/**
 * Split so that the second half can be bold and underlined; the whole line is one link.
 */
const agreement = {
  id: ['Saya mengerti dan menyetujui ', 'syarat & ketentuan'],
  en: ['I understand and agree to the ', 'terms & condition'],
};

function Confirmation({ item, lang, kStampBalance, valueTnC = false, ...props }: Props & { item: KstampMerchandise }) {
  // An unknown balance does not count as short: it shows "-", nothing turns red and the button is
  // not held back by it. With a price of 8, a balance of 7 is short and 8 is enough.
  const lacksStamps = kStampBalance !== undefined && kStampBalance < item.redeemAmount;
  // A second condition, apart from the stamps: too few coins disable the button as well, and put
  // the notice at the top.
  const isShort = lacksCoins(props.kCoin, props.kCoinConfig);
  const price = numberWithSeparator(item.redeemAmount);

  // Price, balance and consent are in the footer outside the ScrollView, so they stay visible
  // while a long description scrolls. The flame appears at exactly 1 left, and zeroAsNumber makes
  // an empty stock read as a number instead of as sold.
  return (
    <BottomSheet>
      <CloseRow name="TradeCloseBtn" onPress={props.onPress} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text lg bold role="heading" text="kStamp.PopUpKstamp.title" />
        {isShort && <TermsKStamp type="insufficient" onPressTerms={props.setTerms} />}
        <View style={styles.item}>
          <ItemPicture item={item} size={moderateScale(120)} />
          <View style={styles.facts}>
            <Text translate={false} bold numberOfLines={2}>
              {item.merchandiseName[lang]}
            </Text>
            <View style={styles.row}>
              <Mark name="kv-stamp" />
              <Text translate={false} md bold>
                {price}
              </Text>
            </View>
            <Stock item={item} isBurning={item.availableStock === 1} zeroAsNumber />
          </View>
        </View>
        <View style={styles.description}>
          <Text bold text="kStamp.PopUpKstamp.desc" />
          <Text translate={false} color={Color.grey75} style={styles.paragraph}>
            {item.description[lang]}
          </Text>
        </View>
      </ScrollView>

      <View style={styles.footer}>
        <View style={styles.agreement}>
          <Pressable name="TradeTermsBox" spoken="userConsent.sticky.button" onPress={() => props.setValueTnC()}>
            <Checkbox isChecked={valueTnC} />
          </Pressable>
          <Pressable
            testID="TradeTermsLink"
            hitSlop={0}
            onPress={() => props.navigationToWebTerms()}
            style={styles.wide}
          >
            <Text translate={false} caption lg>
              {agreement[lang][0]}
              <Text translate={false} caption lg bold underline>
                {agreement[lang][1]}
              </Text>
            </Text>
          </Pressable>
        </View>
        <View style={styles.row}>
          <View style={styles.wide}>
            <View style={styles.row}>
              <Mark name="kv-stamp" size={24} />
              <Text translate={false} h3 color={lacksStamps ? Color.red : Theme.dark}>
                {price}
              </Text>
            </View>
            <Text translate={false} caption md color={lacksStamps ? Color.red : Color.grey75}>
              <Text caption md color={lacksStamps ? Color.red : Color.grey75} text="kStamp.PopUpKstamp.balance" />
              {kStampBalance === undefined ? '-' : numberWithSeparator(kStampBalance)}
            </Text>
          </View>
          <Button
            name="TradeConfirmBtn"
            title="kStamp.buttonTrade"
            disabled={!valueTnC || lacksStamps || isShort}
            onPress={() => props.onTradePress(item)}
            style={styles.button}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/** Shown while it has an item. */
export function PopUpKStamp({ item, ...props }: Props & { item?: KstampMerchandise }) {
  // The item is tested twice: once to give the overlay a plain boolean, and once so that
  // Confirmation, which reads the item straight away, is never rendered without one.
  return (
    <Overlay
      visible={Boolean(item)}
      testID="TradeSheet"
      animation="fade"
      backdropColor={Color.darkTransparent75}
      onRequestClose={props.onPress}
    >
      {item && <Confirmation item={item} {...props} />}
    </Overlay>
  );
}

const { xxxs, xxs, xs, s } = METRICS.gutter;
/**
 * as const keeps the literal types, which the style types require once this is spread.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = sheet({
  content: { gap: s, padding: s, paddingTop: xxxs },
  item: { ...row, gap: moderateScale(12) },
  facts: { flex: 1, gap: xs },
  row: { ...row, gap: xxs },
  wide: { flex: 1, gap: 2 },
  description: { gap: xxxs },
  paragraph: { lineHeight: moderateScale(20) },
  footer: { gap: s, marginHorizontal: s, paddingTop: s, borderTopWidth: 1, borderTopColor: Color.grey25 },
  agreement: { ...row, gap: moderateScale(12) },
  button: { width: moderateScale(136), height: moderateScale(48) },
});
