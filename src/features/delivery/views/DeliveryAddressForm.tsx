/*
 * Groups the street and area fields under a checkout heading; both get the full props, and values
 * and changes stay with the owner.
 */
import { View } from 'react-native';
import { Panel, Text } from '@/components';
import { blockStyles, StreetField, AreaField, type AddressProps } from './fields';

export function DeliveryAddressForm(props: AddressProps) {
  return (
    <View style={blockStyles.block}>
      <Text lg bold role="heading" text="title.checkOut.inputAddress" />
      <Panel style={blockStyles.card}>
        <StreetField {...props} />
        <AreaField {...props} />
      </Panel>
    </View>
  );
}
