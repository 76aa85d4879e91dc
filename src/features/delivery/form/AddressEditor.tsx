import { useEffectEvent, useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';
import { Button, METRICS, sheet, useInsets, useScreenCalls } from '@/components';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setLocDelivery } from '@/store/slices/location';
import { ButtonDeliveryMap } from '../views/ButtonDeliveryMap';
import { ProfileAddressForm } from '../views/ProfileAddressForm';
import { SHORTEST_PHONE } from './checks';
import { FormFrame } from './FormFrame';
import type { SavedDeliveryAddress } from './routeParams';
import { addressToSave, areaText, isTakenOver, locationOf, pinText, recipientOf } from './savedAddress';
import { openMap } from './steps';
import { useRecipientForm } from './useRecipientForm';

interface Props {
  navigation: ScreenNavigation;
  incoming: Partial<SavedDeliveryAddress>;
  isListLost: boolean;
  onSave?: (address: SavedDeliveryAddress) => unknown;
}

export function AddressEditor({ navigation, incoming, isListLost, onSave }: Props) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const { bottom: clearance } = useInsets();
  const location = useAppSelector(state => state.location.delivery);
  const catalogue = useAppSelector(state => state.logistic.data);
  const { recipient, blockProps } = useRecipientForm(recipientOf(incoming));

  const takeOver = useEffectEvent(() => isTakenOver(incoming) && dispatch(setLocDelivery(locationOf(incoming))));
  useLayoutEffect(() => void takeOver(), []);

  const address = addressToSave(recipient, location, incoming);

  return (
    <FormFrame
      title="navbar.fillAddress"
      onBack={() => navigation.goBack()}
      footer={
        <Button
          name="SaveAddress"
          title="button.save"
          disabled={!address.name || address.phone.length < SHORTEST_PHONE || !address.address || !address.zipCode}
          onPress={() => navigation.isFocused() && onSave?.(address)}
          style={[styles.save, { marginBottom: clearance + METRICS.gutter.s }]}
        />
      }
    >
      <ProfileAddressForm
        {...blockProps}
        zipCodeLocation={areaText(location)}
        reqSearchZipCode={() => navigation.isFocused() && navigation.push('SEARCHADDRESS')}
      />
      <ButtonDeliveryMap
        isChangeProfileAddress
        latlong={address.latlong}
        zipCode={address.zipCode}
        deliveryLoc={{ address: pinText(address) }}
        logisticData={catalogue}
        isListLost={isListLost}
        onPress={() => {
          Keyboard.dismiss();
          calls.ask(openMap({ isChangeProfileAddress: true }));
        }}
      />
    </FormFrame>
  );
}

const styles = sheet({ save: { marginTop: METRICS.gutter.xs, marginHorizontal: METRICS.gutter.s } });
