/*
 * Draws a white bordered card with a title, a description and a small button on one side and a
 * fixed square picture on the other. It keeps no state: texts arrive as translation keys, and the
 * busy flag and press handler belong to the caller, whose style is merged last and so wins over
 * the card's own.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, Color, FONTS, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

type Props = {
  title?: TextKey;
  description?: TextKey;
  titleButton?: TextKey;
  isBusy?: boolean;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/**
 * While isBusy is true the button is disabled and shows the waiting label, whatever titleButton
 * holds. An idle card without titleButton passes an empty title.
 */
export function CardZoze({ title, description, titleButton, isBusy, onPress, style }: Props) {
  return (
    <View testID="CardZoze" style={[styles.card, style]}>
      <View style={styles.words}>
        <Text bold text={title} />
        <Text caption md color={Color.grey75} text={description} />
        <Button
          small
          name="ZozeBtn"
          title={isBusy ? 'label.pleaseWait' : (titleButton ?? '')}
          disabled={isBusy}
          onPress={() => onPress?.()}
          style={styles.button}
          textStyle={styles.label}
        />
      </View>
      <Image source="img-coin-pabbl" resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

/**
 * The words take flex 1, so long text wraps in the width left beside the picture.
 */
const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    padding: s,
    paddingRight: xs,
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: s,
    backgroundColor: Color.white,
  },
  words: { flex: 1, gap: xxxs },
  button: { alignSelf: 'flex-start', height: moderateScale(32), marginTop: xs, paddingHorizontal: s },
  label: { fontSize: FONTS.size.XS },
  picture: { width: moderateScale(96), height: moderateScale(96) },
});
