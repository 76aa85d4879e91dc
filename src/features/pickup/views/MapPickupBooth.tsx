import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  Button,
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Panel,
  sheet,
  useHasFocus,
  useInsets,
  useTimeout,
  useTransition,
} from '@/components';
import { StreetMap } from '@/libraries';
import type { PickupPoint } from '@/store/slices/pickup';
import { directionToMaps } from '@/utils/location';
import { isPreorder, positionOf } from '../outlets/rules';
import { CardPickup } from './CardPickup';
import { PickupAgreement } from './PickupAgreement';

interface Props {
  /** The panel slides in over its parent while there is one. */
  selectedItem?: PickupPoint;
  /** Offers directions in place of an order. */
  isPaymentConfirmation?: boolean;
  onSubmit: () => unknown;
  onClose: () => unknown;
}

const SLIDE = 200;
const SPAN = { latitudeDelta: 0.03, longitudeDelta: 0.03 };
const LEAST_ZOOM = 16;

export function MapPickupBooth({ selectedItem, isPaymentConfirmation, onSubmit, onClose }: Props) {
  const { width } = useWindowDimensions();
  const hasFocus = useHasFocus();
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  const slide = useTransition(!selectedItem, { duration: SLIDE, useNativeDriver: true });
  const [agree, setAgree] = useState(false);
  const [showAgreement, setShowAgreement] = useState(false);

  // Kept for as long as the panel slides out.
  const [outlet, setOutlet] = useState(selectedItem);
  if (selectedItem && selectedItem !== outlet) setOutlet(selectedItem);
  if (!outlet) return null;

  const position = positionOf(outlet);
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  const pin = <Image contentIcon source="kv-pin-kelvo" style={styles.pin} />;

  function submit() {
    setShowAgreement(false);
    onSubmit();
  }

  return (
    <View style={[StyleSheet.absoluteFill, styles.window, !selectedItem && styles.untouchable]}>
      {!selectedItem && <AfterSlide onEnd={() => setOutlet(undefined)} />}
      <Animated.View testID="OutletMap" style={[styles.panel, { transform: [{ translateX }] }]}>
        <View style={styles.map}>
          {position && (
            <StreetMap
              region={{ ...position, ...SPAN }}
              minZoom={LEAST_ZOOM}
              markers={[{ id: 'outlet', ...position, view: pin }]}
            />
          )}
          <NavBar
            onPressRight={onClose}
            customIconRight={
              <Panel style={styles.close}>
                <Icon name="kv-close" />
              </Panel>
            }
          />
        </View>
        <LinearGradient
          colors={['rgba(240, 242, 249, 0)', Color.grey15]}
          locations={[0, 0.3]}
          style={[styles.foot, { paddingBottom }]}
        >
          <CardPickup withView locationData={outlet} />
          {isPaymentConfirmation ? (
            <Button
              name="DirectionBtnPckp"
              title="button.direction"
              disabled={!position}
              onPress={() => position && directionToMaps(`${position.latitude},${position.longitude}`)}
            />
          ) : (
            <Button
              name="ContinueBtnPckp"
              title="button.continue"
              disabled={!selectedItem}
              onPress={() => hasFocus && (isPreorder(outlet) ? setShowAgreement(true) : onSubmit())}
            />
          )}
        </LinearGradient>
      </Animated.View>
      <PickupAgreement
        visible={showAgreement && !!selectedItem}
        outlet={outlet}
        agree={agree}
        onToggle={() => setAgree(!agree)}
        onSubmit={submit}
        onCancel={() => setShowAgreement(false)}
      />
    </View>
  );
}

function AfterSlide({ onEnd }: { onEnd: () => void }) {
  useTimeout(onEnd, SLIDE);
  return null;
}

const styles = sheet({
  window: { overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  panel: { flex: 1, backgroundColor: Color.grey15 },
  // The map ends a little under the card, so that the marker stands in the middle of what is seen.
  map: { flex: 1, marginBottom: -moderateScale(80) },
  pin: { width: moderateScale(40), height: moderateScale(40) },
  close: { padding: moderateScale(9), borderRadius: moderateScale(20) },
  foot: { gap: moderateScale(12), paddingHorizontal: METRICS.gutter.s },
});
