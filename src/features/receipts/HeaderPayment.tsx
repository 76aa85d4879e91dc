/*
 * Draws the coloured top of an order page: a band with a title and an amount or failure line, a
 * badge across its lower edge, and sometimes a row that tells what comes next. `headerContent`
 * turns the facts into colours, pictures and text keys, which are then laid out here. A defined
 * `failure` takes the place of the amount, and without a `body` the lower row is left out.
 */
import { StyleSheet, View } from 'react-native';
import { Color, FONTS, Image, METRICS, moderateScale, sheet, StatusBarInk, Text, useInsets } from '@/components';
import { PAYMENT_SUCCESS } from '@/utils/constants/payment';
import { formatToRupiah } from '@/utils/numbers';
import { formatTime } from '@/utils/time';
import { headerContent, type HeaderBody, type HeaderFacts } from './headerContent';

type Props = HeaderFacts & {
  lang?: string;
  name?: string;
  expiredTime?: string | null;
  /** Leaves room for a bar that the page lays over the band. */
  isHaveNavBar?: boolean;
  /** Without its pictures, so that what follows is seen without scrolling. */
  isCompact?: boolean;
};

/**
 * A minimum, to which the status bar inset and any bar are added, so long titles can still stretch
 * the band.
 */
const BAND = moderateScale(145);
const BAR = moderateScale(50);
/**
 * Half of this is the band's bottom padding and half is the badge's negative top margin, so the
 * badge sits 55 scaled units inside the band and 55 below it. Changing one half alone would let
 * the badge cover the text.
 */
const BADGE = moderateScale(110);

/**
 * The defaults catch `undefined`, as when a profile has not been loaded: Indonesian wording and no
 * greeting.
 */
export function HeaderPayment({ lang = 'id', name = '', expiredTime, isHaveNavBar, isCompact, ...facts }: Props) {
  const { top } = useInsets();
  const { color, badge, title, failure, body } = headerContent(facts);
  // The band's colour reaches under the status bar, so the inset becomes padding inside the band
  // instead of space above it.
  const above = top + (isHaveNavBar ? BAR : 0);
  // A free SIM card is still to be collected; all else is there.
  const bringsSim = facts.status === PAYMENT_SUCCESS && !facts.isRenew && !facts.isMonthversary;
  // A total of 0 on a new SIM order gives false, and the "ready" text is shown in smaller type. A
  // renewal with a total of 0 gives true and still shows the formatted zero. A null total draws
  // neither, as the markup checks for it separately.
  const hasAmount = Boolean(Number(facts.totalAmount)) || !bringsSim;
  const readyText = lang === 'id' ? 'Siap Diambil!' : 'Ready to be Picked Up!';

  return (
    <View testID="HeaderPayment">
      <StatusBarInk color={Color.white} />
      <View
        style={[
          styles.band,
          isCompact ? styles.low : { minHeight: BAND + above },
          { backgroundColor: color, paddingTop: above },
        ]}
      >
        <Image source="img-bg-dots" style={[StyleSheet.absoluteFill, isCompact ? styles.low : styles.rounded]} />
        <View style={styles.lines}>
          <Text md center role="heading" color={Color.white} text={title} style={styles.title} />
          {failure === undefined && facts.totalAmount !== null && (
            <Text translate={false} center h1={hasAmount} h3={!hasAmount} color={Color.white}>
              {hasAmount ? formatToRupiah(facts.totalAmount) : readyText}
            </Text>
          )}
          {failure !== undefined && <Text lg bold center color={Color.white} text={failure} />}
        </View>
      </View>
      {!isCompact && (
        <View style={styles.badgeBox}>
          <Image source={badge} style={styles.badge} />
        </View>
      )}
      {body && (
        <Body
          {...body}
          isCompact={isCompact}
          name={name}
          deadline={formatTime(expiredTime, 'DD MMMM YYYY HH:mm', lang) || '-'}
        />
      )}
    </View>
  );
}

type BodyProps = HeaderBody & { name: string; deadline: string; isCompact?: boolean };

/**
 * Either the time to pay by or a greeting with a message, then the status line in both cases. The
 * greeting is skipped for an empty name, and the deadline arrives already formatted, with "-"
 * where no time could be written.
 */
function Body({ picture, message, label, word, ink, name, deadline, isCompact }: BodyProps) {
  return (
    <View style={styles.body}>
      {!isCompact && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      <View style={styles.words}>
        {message === 'deadline' ? (
          <>
            <Text caption lg text="paymentConfirmation.text.expiredWarning" />
            <Text translate={false} md bold>
              {deadline}
            </Text>
          </>
        ) : (
          <>
            {!!name && <Text numberOfLines={2} text="paymentConfirmation.text.greeting" params={{ name }} />}
            <Text bold text={message} style={styles.message} />
          </>
        )}
        <Text translate={false} caption md>
          <Text caption md color={Color.grey75} text={label} />
          <Text caption md bold color={ink} text={word} />
        </Text>
      </View>
    </View>
  );
}

/**
 * Shared by the band and the dotted picture that fills it, so that the picture's corners follow
 * the band's.
 */
const rounded = { borderBottomLeftRadius: moderateScale(60), borderBottomRightRadius: moderateScale(60) };

const styles = sheet({
  rounded,
  band: { ...rounded, ...METRICS.dynamicShadow(4), justifyContent: 'center', paddingBottom: BADGE / 2 },
  low: { paddingBottom: 0, borderBottomLeftRadius: moderateScale(28), borderBottomRightRadius: moderateScale(28) },
  lines: {
    gap: 2,
    paddingHorizontal: METRICS.gutter.m,
    paddingTop: METRICS.gutter.s,
    paddingBottom: METRICS.gutter.xs,
  },
  title: { fontFamily: FONTS.type.medium },
  // Android stacks by elevation, so the picture must be raised above the band.
  badgeBox: { marginTop: -BADGE / 2, alignSelf: 'center', elevation: 5, shadowColor: Color.transparent },
  badge: { width: BADGE, height: BADGE },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(20),
    paddingTop: METRICS.gutter.xs,
    paddingBottom: moderateScale(12),
    borderBottomWidth: 3,
    borderBottomColor: Color.grey15,
  },
  picture: { width: moderateScale(80), height: moderateScale(70) },
  words: { flex: 1, gap: moderateScale(3) },
  message: { lineHeight: moderateScale(19) },
});
