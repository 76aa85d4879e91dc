/*
 * Tells the user, in a bottom sheet, how many coins an item calls for and which purchase would
 * bring them. shortfallOf turns the balance into a verdict and two amounts, and the sheet puts
 * them into words and colours. While the balance is unknown, the verdict, its icon and the
 * purchase are left out and the rule stands alone. The sheet never hides itself: the caller does
 * that through isVisible.
 */
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import type { Language } from '@/languages/types';
import { formatToRupiah } from '@/utils/numbers';
import { shortfallOf } from '../rules';
import { CloseRow, InlineCoin, Mark } from './parts';

type Props = {
  isVisible: boolean;
  /** Null while it is unknown: then the sheet tells the rule alone. */
  kCoinBalance: number | null;
  lang: Language;
  /**
   * Closes the sheet. The cross, the lower button and the overlay's own close request all end
   * here.
   */
  onPress: () => unknown;
  /**
   * Called from an arrow function, so the press event does not reach the caller as an argument.
   */
  navigationToVodazo: () => unknown;
};

/**
 * Two halves for each language: the needed coins go between them and the purchase after the
 * second. They are split because the icon and the bold amounts cannot sit inside one string.
 */
const advice = {
  id: ['Untuk dapat menukarkan item ini kamu harus memiliki ', ' yang bisa kamu dapatkan dengan bertransaksi minimal '],
  en: ['To be able to exchange this item you must have ', ' which you can get with a minimal transaction '],
};

export function PopUpInsufficient({ isVisible, kCoinBalance, lang, onPress, navigationToVodazo }: Props) {
  // Compared with null and not tested for truth, since 0 is a known balance and must show the
  // verdict.
  const isUnknown = kCoinBalance === null;
  const { isShort, needed, purchase } = shortfallOf(kCoinBalance ?? 0);
  // A balance of 40 reads "40 kCoin" in the status box, and null reads "-" in a box without
  // verdict or colour. The advice then ends with a full stop right after the needed coins. The
  // buttons stand outside the ScrollView, so they stay in view however long the text is.
  return (
    <Overlay
      visible={isVisible}
      testID="ShortfallSheet"
      animation="fade"
      backdropColor={Color.darkTransparent75}
      onRequestClose={onPress}
    >
      <BottomSheet>
        <CloseRow name="ShortfallCloseIcon" onPress={onPress} />
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Image source="img-handed-kcoin" resizeMode="contain" style={styles.picture} />
          <Text lg bold center role="heading" text="kStamp.PopUpInsufficient.title" />
          <View style={[styles.status, !isUnknown && (isShort ? styles.short : styles.enough)]}>
            {!isUnknown && <Mark name={isShort ? 'kv-warning' : 'kv-success'} size={24} />}
            <View style={styles.words}>
              {!isUnknown && (
                <Text
                  caption
                  lg
                  bold
                  text={isShort ? 'kStamp.PopUpInsufficient.termsInsufficient' : 'kStamp.PopUpInsufficient.terms'}
                />
              )}
              <Text translate={false} caption md color={Color.grey75}>
                {'Total kCoin: '}
                <InlineCoin />
                <Text translate={false} caption md bold color={isShort && !isUnknown ? Color.red : Color.grey75}>
                  {isUnknown ? ' -' : ` ${kCoinBalance} kCoin`}
                </Text>
              </Text>
            </View>
          </View>
          <Text translate={false} center color={Color.grey75} style={styles.advice}>
            {advice[lang][0]}
            <InlineCoin />
            <Text translate={false} bold color={Color.grey100}>
              {` ${needed} kCoin`}
            </Text>
            {isUnknown ? (
              '.'
            ) : (
              <>
                {` ${advice[lang][1]}`}
                <Text translate={false} bold color={Color.grey100}>
                  {formatToRupiah(purchase)}
                </Text>
              </>
            )}
          </Text>
        </ScrollView>
        <View style={styles.buttons}>
          <Button
            name="ShortfallBuyBtn"
            title="kStamp.PopUpInsufficient.buttonBuy"
            onPress={() => navigationToVodazo()}
            style={styles.button}
          />
          <Button
            transparent
            name="ShortfallCloseBtn"
            title="kStamp.PopUpInsufficient.buttonClose"
            onPress={() => onPress()}
            style={styles.button}
          />
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const { xxxs, xs, s } = METRICS.gutter;
/**
 * One measure for the spacing of the content and for the padding and corners of the status box.
 */
const gap = moderateScale(12);

/**
 * short and enough come after status in the style array, so their border colour replaces its grey.
 */
const styles = sheet({
  content: { gap, paddingHorizontal: s },
  picture: { alignSelf: 'center', width: moderateScale(140), height: moderateScale(120) },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    padding: gap,
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: gap,
  },
  short: { borderColor: Color.sunnyYellow100, backgroundColor: Color.sunnyYellow25 },
  enough: { borderColor: Color.limeGreen50, backgroundColor: Color.limeGreen25 },
  words: { flex: 1, gap: xxxs },
  advice: { lineHeight: moderateScale(21) },
  buttons: { gap: xs, paddingTop: s, paddingHorizontal: s },
  button: { height: moderateScale(48) },
});
