/*
 * Small building blocks from which reward pages are put together: picture, heading, labelled
 * facts, rules, loading bars and prose. They hold no state and draw only what they are given,
 * leaving out optional pieces that are missing. Two helpers settle the wording first, choosing the
 * language and formatting days.
 */
import type { ReactNode } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { CircleText, Color, Image, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import { Description } from '@/features/catalogue/detail/Description';
import type { Language, TextKey } from '@/languages/types';
import type { Bilingual } from '@/store/shapes';
import { formatDay } from '@/utils/time';
import { CoinPrice } from '../views/CoinPrice';

/**
 * Either plain words that serve both languages, or a pair in which a language may be missing.
 */
export type Words = string | Partial<Bilingual> | null;

/**
 * A plain string is returned whatever the language. Null, undefined or a pair without this
 * language gives '', with no fallback to the other one.
 */
export const wordsIn = (language: Language, words?: Words) =>
  typeof words === 'string' ? words : (words?.[language] ?? '');

/**
 * Falls back to '-' for a missing time and also when formatting yields an empty text, so the
 * result is never empty.
 */
export const dayOrDash = (time: string | null | undefined, language: Language, format = 'DD MMMM YYYY') =>
  (time && formatDay(time, format, language)) || '-';

type PictureProps = {
  image?: string | null;
  isGrey?: boolean;
  /** Stands in a disc over the grey picture. */
  note?: TextKey | '';
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Without an image only the grey frame and the children remain. The note needs an image, isGrey
 * and a text at once. Each !! turns '' into false, since a bare string must not stand directly
 * inside a View.
 */
export function RewardPicture({ image, isGrey, note, style, children }: PictureProps) {
  return (
    <View style={[styles.frame, style]}>
      {!!image && <Image source={{ uri: image }} grayscale={isGrey} style={styles.fill} />}
      {!!image && isGrey && !!note && <CircleText title={note} size={moderateScale(96)} fontSize={11} />}
      {children}
    </View>
  );
}

type HeadingProps = { kind?: string | null; title: string; price?: { amount?: string | number; former?: number } };

/**
 * The price shares the title's row, so it is not drawn when the title is empty.
 */
export function RewardHeading({ kind, title, price }: HeadingProps) {
  return (
    <View style={styles.heading}>
      {!!kind && (
        <Text translate={false} caption lg color={Color.grey75}>
          {kind}
        </Text>
      )}
      {!!title && (
        <View style={styles.row}>
          <Text testID="RewardTitle" role="heading" translate={false} lg bold style={styles.wide}>
            {title}
          </Text>
          {price && <CoinPrice {...price} coinSize={18} />}
        </View>
      )}
    </View>
  );
}

/**
 * The label is a key to translate, whereas the value is shown as it comes. Callers must format it
 * to a string first.
 */
export function RewardFact({ label, children }: { label: TextKey; children: string }) {
  return (
    <View style={styles.row}>
      <Text color={Color.grey75} text={label} />
      <Text translate={false} bold style={styles.value}>
        {children}
      </Text>
    </View>
  );
}

export const Rule = () => <View style={styles.rule} />;

export const RewardFacts = ({ children }: { children: ReactNode }) => <View style={styles.facts}>{children}</View>;

/** One bar for each width. */
export function WaitingLines({ widths }: { widths: DimensionValue[] }) {
  // Widths may repeat, so the position serves as key.
  return (
    <RewardFacts>
      {widths.map((width, at) => (
        <Skeleton key={at} width={width} height={moderateScale(18)} />
      ))}
    </RewardFacts>
  );
}

/**
 * isWhole is handed on as isWithoutExpandable; minLines and the space for the read-more control
 * are fixed here for all callers.
 */
export function RewardProse({ title, html, isWhole }: { title: TextKey; html: string; isWhole?: boolean }) {
  return (
    <View>
      <Text md bold role="heading" text={title} style={styles.proseTitle} />
      <Description
        isWhite
        minLines={5}
        bottomSpace={0}
        bottomSpaceReadMore={8}
        isWithoutExpandable={isWhole}
        wrapperStyle={styles.prose}
      >
        {html}
      </Description>
    </View>
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;

/**
 * frame clips the picture, which fills it completely, so the size and corners come from the style
 * the caller passes. wide lets a long title wrap in the space the price leaves over.
 */
const styles = sheet({
  frame: { overflow: 'hidden', backgroundColor: Color.grey25 },
  fill: { width: '100%', height: '100%' },
  heading: { gap: xxxs },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: s },
  wide: { flex: 1 },
  value: { textAlign: 'right' },
  rule: { height: 1, backgroundColor: Color.grey25 },
  facts: { gap: moderateScale(12), paddingHorizontal: m, paddingVertical: s },
  proseTitle: { marginTop: s, marginHorizontal: m },
  prose: { paddingTop: xs, paddingBottom: xxxs },
});
