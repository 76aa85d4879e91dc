import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
  Theme,
  type PictureKey,
} from '@/components';
import type { TextKey } from '@/languages/types';
import type { GuideType } from './form';

const four = [1, 2, 3, 4] as const;

const guides: Record<GuideType, { title: TextKey; good: PictureKey; bad: PictureKey; lines: TextKey[] }> = {
  KTP: {
    title: 'requestSimCard.activeUser.guideTakePictKTP',
    good: 'img-ktp-true',
    bad: 'img-ktp-false',
    lines: four.map(line => `requestSimCard.guideTakePhotoKTP.${line}` as const),
  },
  SELFIE: {
    title: 'requestSimCard.activeUser.guideTakeSelfie',
    good: 'img-selfie-true',
    bad: 'img-selfie-false',
    lines: four.map(line => `requestSimCard.guideTakePhotoSelfieKTP.${line}` as const),
  },
  SIM: {
    title: 'requestSimCard.activeUser.guideTakePictKTP',
    good: 'img-sim-true',
    bad: 'img-sim-false',
    lines: ['requestSimCard.guideTakePhotoSIM'],
  },
};

function Example({ picture, isGood }: { picture: PictureKey; isGood?: boolean }) {
  return (
    <View>
      <Image source={picture} imgWidth={moderateScale(140)} style={styles.example} />
      <View style={[styles.mark, { backgroundColor: isGood ? Theme.primary() : Color.lightRed }]}>
        <Icon name={isGood ? 'kv-check' : 'kv-close'} size={FONTS.size.S} color={Theme.light} />
      </View>
    </View>
  );
}

type Props = { visible: boolean; guideType: GuideType; onPress: () => void; onClose: () => void };

export function PhotoGuide({ visible, guideType, onPress, onClose }: Props) {
  const { title, good, bad, lines } = guides[guideType];
  return (
    <Overlay
      visible={visible}
      placement="bottom"
      testID="PhotoGuide"
      onRequestClose={onClose}
      onBackdropPress={onClose}
    >
      <BottomSheet>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Text lg bold center role="heading" text={title} />
          <View style={styles.examples}>
            <Example picture={good} isGood />
            <Example picture={bad} />
          </View>
          {lines.map((line, index) => (
            <View key={line} style={styles.line}>
              {lines.length > 1 && <Text translate={false} bold style={styles.number}>{`${index + 1}. `}</Text>}
              <Text color={Color.grey100} text={line} style={styles.words} />
            </View>
          ))}
        </ScrollView>
        <Button
          name={`TakePictBtn${guideType}`}
          title="requestSimCard.activeUser.takePict"
          onPress={onPress}
          style={styles.button}
        />
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;
const MARK = moderateScale(28);
const lineHeight = moderateScale(20);

const styles = sheet({
  content: { gap: gutter.xs, padding: gutter.m },
  examples: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: moderateScale(12),
    marginTop: gutter.xs,
    marginBottom: gutter.m,
  },
  example: { borderRadius: moderateScale(12) },
  mark: {
    position: 'absolute',
    bottom: -MARK / 2,
    alignSelf: 'center',
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: MARK / 2,
    borderColor: Theme.light,
  },
  line: { flexDirection: 'row' },
  number: { width: moderateScale(20), lineHeight },
  words: { flex: 1, lineHeight },
  button: { marginHorizontal: gutter.m },
});
