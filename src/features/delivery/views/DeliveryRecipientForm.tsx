import { View } from 'react-native';
import { Text } from '@/components';
import { blockStyles, NameField, PhoneField, type RecipientProps } from './fields';
import { Panel } from './parts';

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
