import { useState } from 'react';
import { BottomSheet, Button, Color, FormInputText, Icon, METRICS, Overlay, sheet, Text } from '@/components';

type Props = {
  value?: string;
  visible?: boolean;
  onChangeText?: (text: string) => unknown;
  onPressSubmit?: () => unknown;
  hanlderOpenModal?: () => unknown;
};

function CodeForm({ value = '', onChangeText, onPressSubmit, hanlderOpenModal }: Props) {
  const [typed, setTyped] = useState(value);

  function edit(text: string) {
    setTyped(text);
    onChangeText?.(text);
  }

  return (
    <BottomSheet testID="OutletCodeSheet" style={styles.sheet}>
      <Icon
        name="kv-close"
        objectId="CloseOutletCode"
        size={24}
        onPress={() => hanlderOpenModal?.()}
        style={styles.close}
      />
      <Text lg bold role="heading" text="loyalty.adsora.modal.title" />
      <Text color={Color.grey75} text="loyalty.adsora.modal.subtitle" />
      <FormInputText
        testID="OutletCode"
        label="loyalty.adsora.modal.desc"
        autoCapitalize="none"
        autoCorrect={false}
        value={typed}
        onChangeText={edit}
        containerStyle={styles.field}
      />
      <Button
        name="SubmitOutletCode"
        title="loyalty.adsora.modal.button"
        disabled={!value}
        onPress={() => onPressSubmit?.()}
      />
    </BottomSheet>
  );
}

export function ModalInputMerchantCode({ visible = false, ...form }: Props) {
  return (
    <Overlay
      visible={visible}
      animation="fade"
      backdropColor={Color.transparentGrey}
      onRequestClose={form.hanlderOpenModal}
    >
      <CodeForm {...form} />
    </Overlay>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  sheet: { gap: xs, paddingTop: s, paddingHorizontal: m },
  close: { alignSelf: 'flex-end' },
  field: { marginVertical: s },
});
