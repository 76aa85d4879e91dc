import { View } from 'react-native';
import { Color, FONTS, moderateScale, Ribbon, sheet, Text } from '@/components';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { PackageTag } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';

type Tag = Partial<PackageTag>;

/** The server's own words, or the key of a text. */
export const ribbonTitle = ({ title, translate }: Tag, language: Language) =>
  translate && title ? transformRuntimeKey(title, language) : title;

/** In the top right corner of a `Card`. */
export function CornerTags({ tags = [] }: { tags?: readonly (Tag | null | undefined)[] }) {
  const language = useLanguage();
  const shown = tags.filter(tag => tag?.title);
  if (shown.length === 0) return null;
  return (
    <View style={styles.tags}>
      {shown.map((tag, place) => (
        <Ribbon
          key={place}
          isV2
          isFirst={place === 0}
          isLast={place === shown.length - 1}
          titleRibbon={tag && ribbonTitle(tag, language)}
          colorRibbon={tag?.color || Color.freshOrange100}
        />
      ))}
    </View>
  );
}

const FLAG_LETTERS = 16;

type FlagProps = { ribbon?: Tag | null; isLarge?: boolean };

/** At the top of a `Card`'s left edge. Its notch is cut out, so it suits any ground. */
export function CornerFlag({ ribbon, isLarge }: FlagProps) {
  if (!ribbon?.title || !ribbon.color) return null;
  const { title, color } = ribbon;
  const half = moderateScale(isLarge ? 10 : 8);
  const tail = { borderTopWidth: half, borderBottomWidth: half, borderTopColor: color, borderBottomColor: color };

  return (
    <View style={[styles.flag, { top: half, minWidth: moderateScale(isLarge ? 124 : 95) }]}>
      <View style={[styles.cloth, { backgroundColor: color }]}>
        <Text
          translate={false}
          bold
          color={Color.white}
          style={{ fontSize: isLarge ? FONTS.size.XXS : FONTS.size.XXXXS }}
        >
          {[...title].slice(0, FLAG_LETTERS).join('')}
        </Text>
      </View>
      <View style={[styles.tail, tail]} />
    </View>
  );
}

const styles = sheet({
  tags: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  flag: { position: 'absolute', left: 0, flexDirection: 'row' },
  cloth: { flexGrow: 1, justifyContent: 'center', paddingLeft: moderateScale(16), paddingRight: moderateScale(6) },
  tail: { marginLeft: -0.5, borderRightWidth: moderateScale(7), borderRightColor: 'transparent' },
});
