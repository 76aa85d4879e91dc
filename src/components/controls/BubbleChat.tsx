/*
 * Draws a one-line speech bubble with an optional coin before the text and a small tail below it.
 * The text is either a key to translate or wording to show as it is.
 */
import { View } from 'react-native';
import { Color, FONTS, moderateScale, sheet } from '@/components/theme';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { TextKey, TextParams } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { Image } from './Image';
import { Text } from './Text';

/**
 * The two halves tie the text's type to translate: by default only a known key compiles, and any
 * string needs translate set to false.
 */
type Props = ({ translate?: true; text?: TextKey } | { translate: false; text?: string }) & {
  params?: TextParams;
  /** True hides the coin. */
  isShowImage?: boolean;
};

export function BubbleChat({ text = '', translate = true, params, isShowImage = false }: Props) {
  const language = useLanguage();

  // The key is translated here, so Text is told not to translate the result again. An empty text
  // skips the lookup.
  return (
    <View style={styles.column}>
      <View style={styles.bubble}>
        {!isShowImage && <Image contentIcon source="kv-point" style={styles.coin} />}
        <Text translate={false} numberOfLines={1} color={Color.white} style={styles.text}>
          {translate && text ? transformRuntimeKey(text, language, params) : text}
        </Text>
      </View>
      <View style={styles.tail} />
    </View>
  );
}

/**
 * The tail is a box without size: its top border, between two transparent side borders, shows as a
 * triangle pointing down, 8 wide and 6 high before scaling. Its colour must match the bubble's.
 */
const styles = sheet({
  column: { alignItems: 'center' },
  bubble: {
    height: moderateScale(20),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: moderateScale(4),
    paddingRight: moderateScale(6),
    borderRadius: moderateScale(10),
    backgroundColor: Color.grey100,
  },
  coin: { width: moderateScale(15), height: moderateScale(15), marginRight: moderateScale(5) },
  text: { fontSize: FONTS.size.XXXS },
  tail: {
    width: 0,
    height: 0,
    borderTopWidth: moderateScale(6),
    borderLeftWidth: moderateScale(4),
    borderRightWidth: moderateScale(4),
    borderTopColor: Color.grey100,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
