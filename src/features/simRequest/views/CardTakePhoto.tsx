import { View } from 'react-native';
import { Button, Color, Icon, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { GuideType } from '../documents/form';
import { StepCard } from '../documents/StepCard';

const cards = {
  KTP: { step: '3', title: 'fotoKTP', note: 'noteTakePictKPT', name: 'KtpBtnId' },
  SELFIE: { step: '4', title: 'fotoSelfie', note: 'noteTakePictSelfie', name: 'SelfiBtnId' },
  SIM: { step: '5', title: 'photoSim', note: 'notePhotoSim', name: 'SimBtnId' },
} as const;

export function CardTakePhoto({ kind, uri, onPress }: { kind: GuideType; uri: string; onPress: () => void }) {
  const { step, title, note, name } = cards[kind];
  return (
    <StepCard step={step} title={`requestSimCard.activeUser.${title}`} isComplete={!!uri}>
      <View style={styles.row}>
        <View style={styles.frame}>
          {uri ? (
            <Image
              id={`Img${name}`}
              source={{ uri }}
              resizeMode={kind === 'SELFIE' ? 'contain' : 'cover'}
              style={styles.photo}
            />
          ) : (
            <Icon name="kv-upload" size={moderateScale(28)} color={Color.skyBlue125} />
          )}
        </View>
        <View style={styles.words}>
          <Text caption lg color={Color.grey75} text={`requestSimCard.activeUser.${note}`} />
          <Button small transparent name={name} title="requestSimCard.activeUser.takePict" onPress={onPress} />
        </View>
      </View>
    </StepCard>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.s },
  frame: {
    width: moderateScale(112),
    height: moderateScale(96),
    alignItems: 'center',
    justifyContent: 'center',
    padding: moderateScale(3),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: moderateScale(12),
    borderColor: Color.grey50,
    backgroundColor: Color.grey15,
  },
  photo: { width: '100%', height: '100%', borderRadius: moderateScale(9) },
  words: { flex: 1, gap: moderateScale(12) },
});
