import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  Overlay,
  ScrollView,
  sheet,
  Text,
  useWindowInsets,
  VerticalAnimator,
  type LoadState,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { ToppingCountry } from '@/store/catalogueRecords';

type Props = {
  visible?: boolean;
  load: LoadState;
  toppingCountry?: ToppingCountry[];
  onPressRegion?: (title: string, desc: string) => unknown;
  onClose?: () => unknown;
};

export function ModalAddOnRegion({ visible = false, load, toppingCountry = [], onPressRegion, onClose }: Props) {
  const { bottom } = useWindowInsets();
  return (
    <Overlay visible={visible} placement="fill" testID="DestinationPicker" onRequestClose={onClose}>
      <View style={styles.page}>
        <NavBar white title="navbar.selectToping" onPressLeft={onClose} />
        <ScrollView bounces={false} style={styles.ground} contentContainerStyle={styles.content}>
          <View style={styles.band}>
            <Text bold role="heading" color={Color.white} style={styles.title} text="navbar.destination" />
          </View>
          <View style={[styles.list, { paddingBottom: bottom + m }]}>
            <Loaded load={load} empty="catalogue.nothingOnSale">
              <View style={styles.countries}>
                {toppingCountry.map(({ title, desc, image }, position) => (
                  <VerticalAnimator key={position} order={5 + 4 * position}>
                    <Card name={title} onPress={() => onPressRegion?.(title, desc)} contentStyle={styles.country}>
                      <Image source={{ uri: image }} resizeMode="contain" style={styles.flag} />
                      <Text translate={false} md bold numberOfLines={1} style={styles.name}>
                        {title}
                      </Text>
                      <Icon name="kv-arrow-right" size={FONTS.size.XL} color={Color.skyBlue125} />
                    </Card>
                  </VerticalAnimator>
                ))}
              </View>
            </Loaded>
          </View>
        </ScrollView>
      </View>
    </Overlay>
  );
}

const { s, m } = METRICS.gutter;
const FLAG = moderateScale(40);
const OVERLAP = moderateScale(30);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.skyBlue100, pointerEvents: 'auto' },
  ground: { backgroundColor: Color.grey15 },
  content: { flexGrow: 1 },
  band: { paddingTop: moderateScale(40), paddingHorizontal: m, backgroundColor: Color.skyBlue100 },
  list: { padding: m },
  // The cards reach up into the band.
  countries: { gap: s, marginTop: -m - OVERLAP },
  title: { marginBottom: s + OVERLAP, fontSize: moderateScale(24), lineHeight: moderateScale(34) },
  country: { flexDirection: 'row', alignItems: 'center', gap: s, minHeight: moderateScale(80), padding: s },
  flag: { width: FLAG, height: FLAG, borderRadius: FLAG / 2 },
  name: { flex: 1 },
});
