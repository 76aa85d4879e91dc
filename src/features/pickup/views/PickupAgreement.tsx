import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  RadioButton,
  sheet,
  Text,
} from '@/components';
import type { PickupPoint } from '@/store/slices/pickup';
import { ALFATREX } from '@/utils/constants/orders';
import { leadDays } from '../outlets/rules';

interface Props {
  visible: boolean;
  outlet: PickupPoint;
  agree: boolean;
  onToggle: () => unknown;
  onSubmit: () => unknown;
  onCancel: () => unknown;
}

export function PickupAgreement({ visible, outlet, agree, onToggle, onSubmit, onCancel }: Props) {
  const chain = outlet.type === ALFATREX ? 'pickupAlfamart' : 'pickupIndomaret';
  const days = leadDays(outlet);
  return (
    <Overlay visible={visible} backdropColor={Color.transparentGrey} onRequestClose={onCancel}>
      <BottomSheet testID="PickupAgreement" style={styles.sheet}>
        <Text
          lg
          bold
          role="heading"
          text={`${chain}.popupAgreement.${days ? 'title' : 'titleSoon'}`}
          params={{ name: days }}
        />
        <View style={styles.row}>
          <View style={styles.controls}>
            <Pressable testID="AgreePickup" role="checkbox" onPress={() => onToggle()} style={styles.tick}>
              <RadioButton isSelected={agree} />
              <Text text={`${chain}.popupAgreement.desc`} />
            </Pressable>
            <Button
              small
              name="ContinueBtnAgrre"
              title="button.continue"
              disabled={!agree}
              onPress={() => onSubmit()}
            />
            <Button small transparent name="CancelAgreement" title="button.cancel" onPress={() => onCancel()} />
          </View>
          <Image source="img-girl-agreement" resizeMode="contain" style={styles.picture} />
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  sheet: { gap: METRICS.gutter.xs, paddingTop: METRICS.gutter.m, paddingHorizontal: METRICS.gutter.m },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: METRICS.gutter.s },
  controls: { flex: 1, gap: moderateScale(10) },
  tick: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: moderateScale(44) },
  picture: { width: moderateScale(115), height: moderateScale(120) },
});
