/*
 * Supplies the frame of a product page and its parts, which callers reach as properties of the one
 * exported component. Banner, header and body go inside the scrolling frame in that order, since
 * the header is pulled up over the banner's lower edge. The button is laid over the page as its
 * sibling, and the body keeps space free at its end for it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  RuntimeText,
  ScrollView,
  sheet,
  Text,
  useInsets,
  type PictureSource,
} from '@/components';
import type { TextKey } from '@/languages/types';

/**
 * `label` is always a language key, while `value` is shown as it is unless `translate` is set.
 */
type Row = { label: TextKey; value: string; translate?: boolean };

/** The frame of one product's page. Its `Button` stands beside it, not in it, so that it stays in view. */
export function PackageDetail({ children }: { children: ReactNode }) {
  // The content container grows to at least the height of the screen, which lets the body's white
  // ground reach the bottom on a short page.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  );
}

function Banner({ imageSrc = 'img-empty-usage' }: { imageSrc?: PictureSource }) {
  return (
    <View style={styles.banner}>
      <Image source={imageSrc} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

type HeaderProps = { titleLabel?: TextKey; title?: string; details?: Row[] };

/**
 * Row labels serve as React keys, so each label may occur once in `details`.
 */
function Header({
  titleLabel = 'autorenewal.packageDetail.label.packageType',
  title = 'Title',
  details = [],
}: HeaderProps) {
  return (
    <View style={styles.header}>
      <Text caption lg color={Color.grey75} text={titleLabel} />
      <Text translate={false} lg bold role="heading" testID="SubscribedItem">
        {title}
      </Text>
      <View style={styles.rule} />
      {details.map(({ label, value, translate = false }) => (
        <View key={label} style={styles.row}>
          <Text color={Color.grey75} text={label} />
          <RuntimeText bold translate={translate} text={value} />
        </View>
      ))}
    </View>
  );
}

function Body({ children }: { children?: ReactNode }) {
  return <View style={styles.body}>{children}</View>;
}

function FixedButton(props: ComponentProps<typeof Button>) {
  // Adds the device's bottom inset to the normal gap, so the button stays above a home indicator:
  // an inset of 34 gives 34 plus the small gutter.
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return (
    <LinearGradient
      colors={[Color.transparent, Color.grey15]}
      locations={[0, 0.4]}
      style={[styles.footer, { paddingBottom }]}
    >
      <Button {...props} />
    </LinearGradient>
  );
}

// Attached as properties so that a page imports one name and writes its parts as
// PackageDetail.Header and so on.
PackageDetail.Banner = Banner;
PackageDetail.Header = Header;
PackageDetail.Body = Body;
PackageDetail.Button = FixedButton;

const { xs, s, m } = METRICS.gutter;
/**
 * Used in three places that must agree: the header's corners, its negative top margin, and the
 * space under the banner's picture that keeps the header from covering it.
 */
const RADIUS = moderateScale(20);

const styles = sheet({
  page: { flexGrow: 1 },
  banner: { height: moderateScale(200), backgroundColor: Color.skyBlue100 },
  picture: { flex: 1, marginTop: xs, marginBottom: RADIUS + s },
  header: {
    gap: xs,
    marginTop: -RADIUS,
    padding: m,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.white,
    ...METRICS.shadow,
  },
  rule: { height: 1, marginVertical: xs, backgroundColor: Color.grey25 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: s },
  body: {
    flexGrow: 1,
    marginTop: xs,
    padding: m,
    paddingBottom: moderateScale(120),
    backgroundColor: Color.white,
  },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: m, paddingHorizontal: m },
});
