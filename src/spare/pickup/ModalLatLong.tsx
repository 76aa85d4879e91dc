/*
 * Shows the coordinates of a map point in a bottom sheet, with a button to copy them. Visibility
 * belongs to the parent: a tap on the backdrop and the overlay's own close request both end in
 * `onRequestClose`, and the sheet stays until `visible` changes.
 */
import { View } from 'react-native';
import { BottomSheet, Color, FONTS, Icon, METRICS, Overlay, Pressable, sheet, Text } from '@/components';
import type { MapPoint } from '@/libraries';

interface Props {
  visible: boolean;
  region: MapPoint;
  /**
   * Without a location the heading is filled in with an empty district.
   */
  currentLocation?: { district: string };
  onPressCopy: (latlong: string) => unknown;
  onRequestClose: () => unknown;
}

export function ModalLatLong({ visible, region, currentLocation, onPressCopy, onRequestClose }: Props) {
  // One string serves both display and copying, so they can't differ: -6.2 and 106.8 give
  // `-6.2,106.8`.
  const latlong = `${region.latitude},${region.longitude}`;
  return (
    <Overlay
      visible={visible}
      backdropColor={Color.transparentGrey}
      onBackdropPress={onRequestClose}
      onRequestClose={onRequestClose}
    >
      <BottomSheet testID="LatLong" style={styles.sheet}>
        <Text lg bold role="heading" text="pickup.location" params={{ location: currentLocation?.district ?? '' }} />
        <Text caption lg color={Color.grey75} text="pickup.latlong" />
        <View style={styles.row}>
          <Text md selectable translate={false}>
            {latlong}
          </Text>
          <Pressable name="CopyLatLong" onPress={() => onPressCopy(latlong)}>
            <Icon name="kv-copy" size={FONTS.size.XXL} color={Color.skyBlue125} />
          </Pressable>
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  sheet: { gap: METRICS.gutter.xs, paddingTop: METRICS.gutter.m, paddingHorizontal: METRICS.gutter.m },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
