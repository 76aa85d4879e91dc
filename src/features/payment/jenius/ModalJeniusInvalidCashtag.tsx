import { BottomSheet, Button, Color, FONTS, Image, METRICS, moderateScale, Overlay, sheet, Text } from '@/components';

type Props = { visible?: boolean; onPressButton: () => void };

export function ModalJeniusInvalidCashtag({ visible = false, onPressButton }: Props) {
  return (
    <Overlay visible={visible} backdropColor={Color.darkTransparent75} onRequestClose={onPressButton}>
      <BottomSheet testID="JeniusInvalidCashtag" style={styles.sheet}>
        <Image source="imgJeniusCashtagInvalid" resizeMode="contain" style={styles.picture} />
        <Text h3 center role="heading" text="title.payment.jeniusCashtagInvalidTitle" />
        <Text center color={Color.grey100} text="title.payment.jeniusCashtagInvalidDesc" style={styles.words} />
        <Button title="button.okay" onPress={() => onPressButton()} style={styles.button} />
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  sheet: { gap: METRICS.gutter.xs, paddingTop: METRICS.gutter.m, paddingHorizontal: METRICS.gutter.m },
  picture: { alignSelf: 'center', width: moderateScale(160), height: moderateScale(140) },
  words: { lineHeight: FONTS.size.XL },
  button: { marginTop: METRICS.gutter.s },
});
