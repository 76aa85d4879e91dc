/*
 * Lays out the recipient and address fields on one profile card, using the same inputs as the
 * checkout forms. Each field gets the full props and picks out what it needs, so the owner keeps
 * the values and the handlers.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Image, moderateScale, Panel, sheet, Text, type ContentIconKey } from '@/components';
import {
  AreaField,
  blockStyles,
  NameField,
  PhoneField,
  StreetField,
  type AddressProps,
  type RecipientProps,
} from './fields';

export function ProfileAddressForm(props: RecipientProps & AddressProps) {
  return (
    <Panel style={blockStyles.card}>
      <Text lg bold role="heading" text="text.receiver" />
      <Row icon="kv-user">
        <NameField {...props} />
      </Row>
      <Row>
        <PhoneField {...props} />
      </Row>
      <Row icon="kv-package">
        <AreaField {...props} />
      </Row>
      <Row>
        <StreetField {...props} />
      </Row>
    </Panel>
  );
}

/**
 * The margin is drawn even without an icon, so all fields start at the same left edge. An icon
 * therefore heads a pair: name and phone, then area and street.
 */
function Row({ icon, children }: { icon?: ContentIconKey; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.margin}>{icon && <Image contentIcon source={icon} style={styles.icon} />}</View>
      <View style={styles.field}>{children}</View>
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row' },
  margin: { width: moderateScale(30), paddingTop: moderateScale(18) },
  icon: { width: moderateScale(20), height: moderateScale(20) },
  field: { flex: 1 },
});
