/*
 * Groups the name and phone fields under a checkout heading; both get the full props, and values
 * and changes stay with the owner.
 */
import { View } from 'react-native';
import { Panel, Text } from '@/components';
import { blockStyles, NameField, PhoneField, type RecipientProps } from './fields';

export function DeliveryRecipientForm(props: RecipientProps) {
  return (
    <View style={blockStyles.block}>
      <Text lg bold role="heading" text="title.checkOut.recipientInfo" />
      <Panel style={blockStyles.card}>
        <NameField {...props} />
        <PhoneField {...props} />
      </Panel>
    </View>
  );
}
