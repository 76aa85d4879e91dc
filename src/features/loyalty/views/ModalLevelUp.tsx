/*
 * Shows a dialog about the member's level, with a title over a coloured or pictured head, the
 * badge and a description. The caller supplies the text keys and the values filled into them, so
 * the same layout serves several kinds of message. Both buttons report the kind back to the
 * caller, who is also in charge of closing the dialog.
 */
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Overlay, ScrollView, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';
import { LevelGround } from './LevelGround';

/**
 * Kind is inferred from typeModal, so the callbacks receive the caller's own union of kinds rather
 * than a plain string.
 */
type Props<Kind> = {
  modalVisible?: boolean;
  typeModal: Kind;
  /**
   * Both texts are translation keys. The title is given only the period; the description gets
   * level, coin, period and year.
   */
  content?: { title?: TextKey; desc?: TextKey };
  /** The half year that has ended, and its year. */
  date?: string;
  year?: string | number;
  levelName?: string;
  kcoin?: string | number;
  imagePerkora?: string;
  bgImageLevelUp?: string;
  onPressOkey?: (kind: Kind) => unknown;
  onPressSeeBenefit?: (kind: Kind) => unknown;
};

export function ModalLevelUp<Kind extends string>(props: Props<Kind>) {
  // The empty defaults keep undefined out of the sentences when a value isn't there.
  const { modalVisible = false, typeModal, content, date = '', year = '', levelName = '', kcoin = '' } = props;
  // Also answers the overlay's close request, so the Android back button counts as pressing the
  // confirm button.
  const confirm = () => props.onPressOkey?.(typeModal);

  // The buttons sit outside the scroll view, so they stay in reach when a long description
  // scrolls. An empty imagePerkora falls back to the level 0 badge.
  return (
    <Overlay
      visible={modalVisible}
      placement="center"
      animation="none"
      backdropColor={Color.transparentGrey70}
      label={levelName}
      testID="ModalLevelUp"
      onRequestClose={confirm}
    >
      <View style={styles.card}>
        <ScrollView bounces={false}>
          <LevelGround picture={props.bgImageLevelUp} style={styles.head}>
            <Text h3 center role="heading" color={Color.white} params={{ period: date }} text={content?.title} />
          </LevelGround>
          <Image source={{ key: props.imagePerkora || 'img-perkora-lv0' }} resizeMode="contain" style={styles.badge} />
          <View style={styles.body}>
            <Text translate={false} h2 center>
              {levelName}
            </Text>
            <Text
              center
              color={Color.grey75}
              params={{ level: levelName, coin: kcoin, period: date, year }}
              text={content?.desc}
              style={styles.desc}
            />
          </View>
        </ScrollView>
        <View style={styles.buttons}>
          <Button name="PerkoraOkeBtn" title="perkora.button.oke" onPress={confirm} style={styles.button} />
          <Button
            transparent
            name="PerkoraBenefitBtn"
            title="perkora.button.seeBenefit"
            onPress={() => props.onPressSeeBenefit?.(typeModal)}
            style={styles.button}
          />
        </View>
      </View>
    </Overlay>
  );
}

const { xs, s, m } = METRICS.gutter;
/**
 * The badge overlaps the head by 70 percent of this size: at 128 that is 89.6, with 38.4 hanging
 * below.
 */
const BADGE = moderateScale(128);

/**
 * The head's bottom padding equals the badge's negative margin, which centres the title in the
 * space the badge leaves free. Change both together. The card may shrink, so on a low screen its
 * content scrolls.
 */
const styles = sheet({
  card: { flexShrink: 1, margin: m, overflow: 'hidden', borderRadius: s, backgroundColor: Color.white },
  head: { height: moderateScale(200), justifyContent: 'center', paddingHorizontal: m, paddingBottom: BADGE * 0.7 },
  badge: { alignSelf: 'center', width: BADGE, height: BADGE, marginTop: -BADGE * 0.7 },
  body: { gap: xs, paddingTop: xs, paddingHorizontal: m },
  desc: { lineHeight: moderateScale(21) },
  buttons: { gap: xs, padding: m, paddingTop: s },
  button: { height: moderateScale(46) },
});
