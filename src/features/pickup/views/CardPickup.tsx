import { View } from 'react-native';
import {
  Badge,
  Button,
  Color,
  CustomHighlighText,
  FONTS,
  Image,
  METRICS,
  moderateScale,
  Panel,
  Pressable,
  scaledSize,
  sheet,
  Text,
  type ContentIconKey,
} from '@/components';
import type { PickupPoint } from '@/store/slices/pickup';
import { ALFATREX, INDOMARET, INDOMARET_POINT } from '@/utils/constants/orders';
import { printDistance } from '@/utils/places';
import { leadDays } from '../outlets/rules';

interface Props {
  locationData: PickupPoint;
  /** Words to highlight in the name and the address. */
  keyword?: string[];
  /** For display only. */
  withView?: boolean;
  onPress?: () => unknown;
}

const isIndomaret = ({ type }: PickupPoint) => type?.split('-')[0] === INDOMARET;

function logoOf(outlet: PickupPoint): ContentIconKey {
  if (isIndomaret(outlet)) return 'kv-indomaret';
  if (outlet.type === ALFATREX) return 'kv-alfamart';
  return outlet.type === 'mcash' ? 'kv-mcash' : 'kv-booth';
}

function Status({ outlet }: { outlet: PickupPoint }) {
  if (outlet.type === INDOMARET_POINT) return <Badge text="pickupIndomaret.readyStock" />;
  if (isIndomaret(outlet) || outlet.type === ALFATREX) {
    const text = isIndomaret(outlet) ? 'pickupIndomaret.readyToPickup' : 'pickupAlfamart.readyToPickup';
    return !!outlet.sla && <Badge isWarm text={text} params={{ name: leadDays(outlet) }} />;
  }
  return (outlet.open_status ?? true) ? <Badge text="pickup.text.open" /> : <Badge isWarm text="pickup.text.close" />;
}

export function CardPickup({ locationData: outlet, keyword = [], withView, onPress }: Props) {
  const distance = outlet.distance ? printDistance(outlet.distance) : '';
  return (
    <Panel testID={withView ? 'ShownOutlet' : `Outlet${outlet.id}`} style={styles.card}>
      <Pressable
        accessible={false}
        role="none"
        tabIndex={-1}
        hitSlop={0}
        disabled={withView}
        onPress={() => onPress?.()}
        style={styles.content}
      >
        <View style={styles.row}>
          <View style={styles.words}>
            {!!distance && (
              <View style={styles.distance}>
                <Image contentIcon source="kv-pin-kelvo" style={styles.pin} />
                <Text translate={false} bold color={Color.skyBlue125}>
                  {distance}
                </Text>
              </View>
            )}
            <CustomHighlighText
              numberOfLines={1}
              textToHighlight={outlet.name}
              searchWords={keyword}
              style={styles.name}
              highlightStyle={[styles.name, styles.found]}
            />
          </View>
          <Image contentIcon source={logoOf(outlet)} resizeMode="contain" style={styles.logo} />
        </View>
        <CustomHighlighText
          bold={false}
          textToHighlight={outlet.address?.trim()}
          searchWords={keyword}
          style={styles.small}
          highlightStyle={[styles.small, styles.found]}
        />
        <Text translate={false} style={styles.small}>
          {outlet.phone}
        </Text>
        <Status outlet={outlet} />
        <View style={styles.row}>
          <View style={styles.words}>
            <Text html translate={false} caption md bold>
              {outlet.open_at?.trim()}
            </Text>
          </View>
          {!withView && <Button small title="button.choose" onPress={() => onPress?.()} style={styles.choose} />}
        </View>
      </Pressable>
    </Panel>
  );
}

const styles = sheet({
  card: { borderRadius: moderateScale(16) },
  content: { gap: METRICS.gutter.xxs, padding: METRICS.gutter.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
  distance: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xxxs },
  pin: scaledSize(16),
  logo: scaledSize(40),
  name: { fontSize: FONTS.size.M },
  small: { fontSize: FONTS.size.XXS, lineHeight: moderateScale(17), color: Color.grey75 },
  found: { backgroundColor: Color.grey25, color: Color.black },
  choose: { width: moderateScale(100), height: moderateScale(40) },
});
