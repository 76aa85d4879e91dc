import { View } from 'react-native';
import { Button, Color, FullPageModal, METRICS, Pressable, RadioButton, sheet, Text, WebViewKit } from '@/components';

type Props = {
  dataUrl?: string;
  radioCheck?: boolean;
  modalVisible?: boolean;
  onSubmitUnreg?: () => void;
  toggleRadioCheck?: () => void;
  onRequestCloseWebView?: () => void;
};

export function RereveWebView({ dataUrl = '', radioCheck = false, modalVisible = false, ...on }: Props) {
  return (
    <FullPageModal
      visible={modalVisible}
      testID="UnregTerms"
      title="navbar.unRegTnc"
      onClose={on.onRequestCloseWebView}
    >
      <View style={styles.terms}>
        <WebViewKit key={dataUrl} source={{ uri: dataUrl }} />
      </View>
      <View style={styles.footer}>
        <Pressable testID="UnregApproval" onPress={() => on.toggleRadioCheck?.()} style={styles.approval}>
          <RadioButton isSelected={radioCheck} />
          <Text text="label.tncApproval" />
        </Pressable>
        <Button title="button.unreg" disabled={!radioCheck} onPress={() => on.onSubmitUnreg?.()} />
        <Button transparent title="button.cancel" debounceDuration={0} onPress={() => on.onRequestCloseWebView?.()} />
      </View>
    </FullPageModal>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  terms: { flex: 1 },
  footer: {
    gap: gutter.xs,
    paddingVertical: gutter.s,
    paddingHorizontal: gutter.m,
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
  approval: { flexDirection: 'row', alignItems: 'center', gap: gutter.s, marginBottom: gutter.xs },
});
