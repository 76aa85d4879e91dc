/*
 * Draws a titled list of picture-and-text rows, or nothing at all when there are no rows. The
 * title is a language key, while each description goes through translation only if its own item
 * asks for it. Descriptions double as React keys, so two items of one list must not share the same
 * text.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, RuntimeText, sheet, Text, type PictureSource } from '@/components';
import type { TextKey } from '@/languages/types';

export type FeatureItem = { img: PictureSource; description: string; translate: boolean };

type Props = {
  title: TextKey;
  infoItems?: FeatureItem[];
  isShowContentBackground?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function FeatureList({ title, infoItems = [], isShowContentBackground, style }: Props) {
  // An omitted list defaults to an empty one and ends here as well, so the heading never stands
  // over an empty panel.
  if (infoItems.length === 0) return null;
  return (
    <View style={[styles.section, style]}>
      <Text md bold role="heading" text={title} />
      <View style={[styles.rows, isShowContentBackground && styles.panel]}>
        {infoItems.map(({ img, description, translate }) => (
          <View key={description} style={styles.row}>
            <Image source={img} resizeMode="contain" style={styles.picture} />
            <RuntimeText translate={translate} text={description} style={styles.text} />
          </View>
        ))}
      </View>
    </View>
  );
}

const { s } = METRICS.gutter;
const PICTURE = moderateScale(56);

const styles = sheet({
  section: { gap: moderateScale(12) },
  rows: { gap: s },
  panel: { padding: s, borderRadius: moderateScale(16), backgroundColor: Color.white, ...METRICS.shadow },
  row: { flexDirection: 'row', alignItems: 'center', gap: s },
  picture: { width: PICTURE, height: PICTURE },
  text: { flex: 1, lineHeight: moderateScale(20) },
});
