import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  height,
  Html,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  Theme,
  useInsets,
} from '@/components';
import { useLanguage } from '@/store/hooks';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { formatDay } from '@/utils/time';

interface Props {
  testID: string;
  /** Without one only the bar is drawn. */
  voucher: PaymentVoucher | null;
  isBusy: boolean;
  onPressBack: () => void;
  onPressUse: (voucher: PaymentVoucher) => unknown;
}

/** A voucher in full, with the button that uses it. */
export function VoucherPage({ testID, voucher, isBusy, onPressBack, onPressUse }: Props) {
  const { bottom: clearance } = useInsets();
  return (
    <View testID={testID} style={styles.screen}>
      <NavBar white title="navbar.detailReward" onPressLeft={onPressBack} style={styles.bar} />
      {voucher && (
        <>
          <Details voucher={voucher} />
          <LinearGradient
            colors={['rgba(255, 255, 255, 0)', Color.white]}
            locations={[0, 0.3]}
            style={[styles.footer, { paddingBottom: gutter.s + clearance }]}
          >
            <Button name="UseVoucher" title="button.useReward" disabled={isBusy} onPress={() => onPressUse(voucher)} />
          </LinearGradient>
        </>
      )}
    </View>
  );
}

function Details({ voucher }: { voucher: PaymentVoucher }) {
  const language = useLanguage();
  const { image, category, title, expired_date } = voucher;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.band}>{!!image && <Image source={{ uri: image }} style={styles.picture} />}</View>
      <View style={styles.head}>
        <Text translate={false} caption lg color={Color.grey75}>
          {category || '-'}
        </Text>
        <Text translate={false} lg bold role="heading">
          {title || '-'}
        </Text>
        <View style={styles.validity}>
          <Text color={Color.grey75} text="text.validUntil" />
          <Text translate={false} bold>
            {expired_date ? formatDay(expired_date, 'DD MMMM YYYY', language) : '-'}
          </Text>
        </View>
      </View>
      <View style={styles.body}>
        <Text md bold text="text.desc" />
        <Html selectable html={voucher[`desc_${language}`]} baseStyle={styles.prose} classesStyles={classes} />
      </View>
    </ScrollView>
  );
}

const { gutter } = METRICS;
const CURVE = moderateScale(15);

const regular = { fontFamily: FONTS.type.regular };
const classes = { italic: regular, 'bold-italic': regular };

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.white },
  bar: { backgroundColor: Theme.primary() },
  content: { paddingBottom: moderateScale(130) },
  band: { height: 0.3 * height, backgroundColor: Color.grey25 },
  picture: { width: '100%', height: '100%' },
  head: {
    gap: gutter.xxs,
    marginTop: -CURVE,
    paddingHorizontal: gutter.m,
    paddingTop: moderateScale(20),
    borderTopLeftRadius: CURVE,
    borderTopRightRadius: CURVE,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(3),
  },
  validity: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: gutter.xs,
    paddingVertical: moderateScale(14),
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
  body: { padding: gutter.m },
  prose: { color: Color.grey100, lineHeight: moderateScale(20) },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingHorizontal: gutter.m, paddingTop: gutter.m },
});
