import { View } from 'react-native';
import {
  Color,
  FullPageModal,
  Loaded,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Text,
  type LoadState,
} from '@/components';
import { KNOWN } from './parts';
import { guideSteps } from './rules';

type Props = { data?: string; load?: LoadState; visible?: boolean; navigateBackHandler: () => void };

export function ModalTrackingGuide({ data = '', load = KNOWN, visible = false, navigateBackHandler }: Props) {
  return (
    <FullPageModal visible={visible} testID="TrackingGuide" onClose={navigateBackHandler}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text h2 role="heading" text="paymentConfirmation.success.pickupGuideSimCard" />
        <Loaded load={load}>
          {guideSteps(data).map((step, index) => (
            <View key={index} style={styles.step}>
              <View style={styles.number}>
                <Text bold translate={false}>
                  {index + 1}
                </Text>
              </View>
              <Text md translate={false} style={styles.text}>
                {step}
              </Text>
            </View>
          ))}
        </Loaded>
      </ScrollView>
    </FullPageModal>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { gap: gutter.m, paddingHorizontal: gutter.m, paddingBottom: gutter.m },
  step: { flexDirection: 'row', gap: gutter.s },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: gutter.l,
    height: gutter.l,
    borderRadius: gutter.s,
    backgroundColor: Color.skyBlue25,
  },
  text: { flex: 1, marginTop: gutter.xxxs, lineHeight: moderateScale(23) },
});
