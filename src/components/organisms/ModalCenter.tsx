/*
 * Shows a card in the centre of an `Overlay`, with a picture, a title and a description that
 * scroll above a fixed button. It keeps no state: the parent owns `visible` and has to change it
 * in answer to the callbacks.
 */
import { ScrollView, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';
import { RuntimeButton } from '@/components/controls/Button';
import { Image } from '@/components/controls/Image';
import { RuntimeText } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { Overlay } from './Overlay';

type Props = {
  /** An address, or a picture's key with `isLocalImage`. */
  img?: string;
  isLocalImage?: boolean;
  title?: string;
  /**
   * Null and undefined show as an empty text, while the number 0 shows as "0", because `??`
   * replaces just those two.
   */
  desc?: string | number | null;
  titleButton?: string;
  translateTitle?: boolean;
  translateDesc?: boolean;
  translateButton?: boolean;
  stylesImg?: StyleProp<ImageStyle>;
  stylesTitle?: StyleProp<TextStyle>;
  stylesDesc?: StyleProp<TextStyle>;
  visible?: boolean;
  /**
   * Pressing the button does no more than call this. The card stays open until the parent sets
   * `visible` to false.
   */
  onPressButton?: () => unknown;
  onRequestClose?: () => unknown;
};

export function ModalCenter(props: Props) {
  const { img, visible = false, titleButton = '' } = props;
  const { translateTitle = false, translateDesc = false, translateButton = false } = props;

  return (
    <Overlay
      visible={visible}
      placement="center"
      backdropColor={Color.darkTransparent25}
      onRequestClose={props.onRequestClose}
    >
      <View style={styles.card}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Image
            source={props.isLocalImage ? { key: img } : { uri: img }}
            resizeMode="contain"
            style={[styles.picture, props.stylesImg]}
          />
          <RuntimeText md bold center role="heading" translate={translateTitle} style={props.stylesTitle}>
            {props.title}
          </RuntimeText>
          <RuntimeText md center translate={translateDesc} style={[styles.description, props.stylesDesc]}>
            {String(props.desc ?? '')}
          </RuntimeText>
        </ScrollView>
        <RuntimeButton
          title={titleButton}
          translate={translateButton}
          onPress={() => props.onPressButton?.()}
          style={styles.button}
        />
      </View>
    </Overlay>
  );
}

const { gutter } = METRICS;

/**
 * The picture's negative side margin cancels the side padding of `content`, so the picture reaches
 * the card's edges while the words stay inset. Both use `gutter.s` and have to change together.
 * The card may shrink below its content on a low screen, and then the scroll view gives up the
 * height.
 */
const styles = sheet({
  card: {
    flexShrink: 1,
    minHeight: moderateScale(450),
    marginVertical: gutter.m,
    marginHorizontal: moderateScale(34),
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
  content: { paddingTop: gutter.s, paddingHorizontal: gutter.s },
  picture: { aspectRatio: 311 / 199, marginHorizontal: -gutter.s, marginBottom: moderateScale(35) },
  description: { marginTop: gutter.xs, lineHeight: moderateScale(23), color: Color.grey75 },
  button: { height: moderateScale(45), margin: gutter.m },
});
