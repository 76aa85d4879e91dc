/*
 * Supplies the building blocks for rows of payment methods: the card, its picture and texts, the
 * balance, the description, the reload button and a veil. A caller puts a row styled with
 * `methodStyles` inside `MethodCard` and adds the overlays as siblings of that row. The measures
 * are shared, because the reload button is placed by the same padding and column widths as the
 * row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  RuntimeText,
  sheet,
  Skeleton,
  Text,
  type PictureSource,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

/** A text is a picture's key as the server or a list names it. */
export type MethodPicture = string | PictureSource;

/**
 * Two views, because the inner one clips its content to the rounded corners, and clipping on the
 * outer one could cut off the shadow. The border is there in both states and only changes colour,
 * so selecting a card does not shift its content.
 */
export function MethodCard({ isSelected, children }: { isSelected?: boolean; children: ReactNode }) {
  return (
    <View style={styles.shadow}>
      <View style={[styles.card, isSelected && styles.selected]}>{children}</View>
    </View>
  );
}

export function MethodPlaceholder() {
  return (
    <MethodCard>
      <View testID="PaymentPlaceholder" style={methodStyles.row}>
        <Image source="loading" resizeMode="contain" style={styles.logo} />
        <Skeleton width={moderateScale(140)} height={moderateScale(16)} style={styles.faint} />
      </View>
    </MethodCard>
  );
}

interface FaceProps {
  image?: MethodPicture;
  isContentIcon?: boolean;
  title?: string | null;
  /**
   * Set when `title` is a language key; otherwise the title is shown as it stands.
   */
  isTitleKey?: boolean;
  caption?: string | null;
  captionColor?: string;
}

/**
 * A string is wrapped as a picture's key, so a web address must arrive as a `uri` source already,
 * as `CardLinkPayment` does it. A missing image becomes null.
 */
export function MethodFace({ image, isContentIcon = false, title, isTitleKey, caption, captionColor }: FaceProps) {
  return (
    <>
      <Image
        source={typeof image === 'string' ? { key: image } : (image ?? null)}
        contentIcon={isContentIcon}
        resizeMode="contain"
        style={styles.logo}
      />
      <View style={styles.words}>
        <RuntimeText bold translate={!!isTitleKey} numberOfLines={1} text={title} />
        <Text translate={false} caption md color={captionColor ?? Color.grey75}>
          {caption}
        </Text>
      </View>
    </>
  );
}

interface BalanceProps {
  amount?: number | string | null;
  isLoading?: boolean;
  hasCaption?: boolean;
}

/**
 * Loading comes first and hides an older amount. Null and undefined draw nothing, while 0 is shown
 * as a balance.
 */
export function MethodBalance({ amount, isLoading, hasCaption }: BalanceProps) {
  if (isLoading) return <Skeleton width={moderateScale(50)} height={moderateScale(18)} style={styles.faint} />;
  if (amount === null || amount === undefined) return null;
  return (
    <View style={styles.balance}>
      <Number currency bold value={amount} textProps={{ md: false }} />
      {hasCaption && <Text caption sm color={Color.grey75} text="text.avaibleBalance" />}
    </View>
  );
}

/**
 * The order of the two replacements matters. `<p>A</p> <p>B</p>` first becomes `<p>A`, a line
 * break and `B</p>`, then loses the outer tags. Stripping the tags first would leave no boundary
 * to turn into a line break.
 */
export function MethodDescription({ description }: { description?: string | null }) {
  return (
    <View style={[styles.description, !description && styles.blank]}>
      <Text translate={false} caption md color={Color.grey100} style={styles.descriptionText}>
        {description?.replace(/<\/p>\s*<p>/g, '\n').replace(/<\/?p>/g, '')}
      </Text>
    </View>
  );
}

interface ReloadProps {
  /** The row ends with a mark, and leaves room before that. */
  isBesideMark?: boolean;
  disabled?: boolean;
  onPress?: () => unknown;
}

/** Lies over the end of its row: inside the row a screen reader would never reach it. */
export function ReloadButton({ isBesideMark, disabled, onPress }: ReloadProps) {
  const language = useLanguage();
  return (
    <Pressable
      name="ReloadBalance"
      accessibilityLabel={transformText('button.reload', language)}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.reload, isBesideMark && styles.besideMark]}
    >
      <Icon name="kv-reload" size={moderateScale(22)} color={Color.skyBlue125} />
    </Pressable>
  );
}

/**
 * Touches pass through it, so it only dims the row; the row has to be disabled separately.
 */
export const MaintenanceVeil = () => <View style={styles.veil} />;

const RADIUS = moderateScale(12);
const EDGE = moderateScale(14);
/**
 * Before scaling, the reload button is 25 + 2 × 14 = 53 wide at the right edge, so its icon sits
 * centred on the mark's column. Beside a mark it starts 14 + 25 = 39 from the edge and is 25 + 2 ×
 * 10 = 45 wide, which centres it on a column of the same width one gap further in.
 */
const MARK = moderateScale(25);
const GAP = moderateScale(10);

/**
 * `mark` has a fixed width, so the rest of the row stays in place when the column is empty.
 */
export const methodStyles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    minHeight: moderateScale(64),
    paddingHorizontal: EDGE,
    paddingVertical: moderateScale(10),
  },
  mark: { width: MARK, alignItems: 'center' },
});

const styles = sheet({
  shadow: { borderRadius: RADIUS, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  card: { overflow: 'hidden', borderRadius: RADIUS, borderWidth: 1, borderColor: Color.white },
  selected: { borderColor: Color.skyBlue100 },
  logo: { width: moderateScale(40), height: moderateScale(40) },
  faint: { opacity: 0.5 },
  words: { flex: 1, gap: 2 },
  balance: { alignItems: 'flex-end', gap: 2 },
  description: {
    paddingHorizontal: EDGE,
    paddingVertical: moderateScale(10),
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
  blank: { paddingVertical: 0 },
  descriptionText: { lineHeight: moderateScale(17) },
  reload: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: MARK + 2 * EDGE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  besideMark: { right: EDGE + MARK, width: MARK + 2 * GAP },
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.64)',
    pointerEvents: 'none',
  },
});
