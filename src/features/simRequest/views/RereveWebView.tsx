import { useState } from 'react';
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

export function RereveWebView({ modalVisible = false, ...props }: Props) {
  return (
    <FullPageModal
      visible={modalVisible}
      testID="UnregTerms"
      title="navbar.unRegTnc"
      onClose={props.onRequestCloseWebView}
    >
      <Terms key={props.dataUrl} {...props} />
    </FullPageModal>
  );
}

/** Nobody approves what has not come: there is no way back from the unregistration. */
function Terms({ dataUrl = '', radioCheck = false, ...on }: Props) {
  const [hasLoaded, setLoaded] = useState(false);
  const canApprove = dataUrl !== '' && hasLoaded;

  return (
    <>
      <View style={styles.terms}>
        <WebViewKit source={{ uri: dataUrl }} onLoad={() => setLoaded(true)} onError={() => setLoaded(false)} />
      </View>
      <View style={styles.footer}>
        <Pressable
          testID="UnregApproval"
          disabled={!canApprove}
          onPress={() => on.toggleRadioCheck?.()}
          style={[styles.approval, !canApprove && styles.waiting]}
        >
          <RadioButton isSelected={radioCheck} />
          <Text text="label.tncApproval" />
        </Pressable>
        <Button title="button.unreg" disabled={!radioCheck} onPress={() => on.onSubmitUnreg?.()} />
        <Button transparent title="button.cancel" debounceDuration={0} onPress={() => on.onRequestCloseWebView?.()} />
      </View>
    </>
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
  waiting: { opacity: 0.4 },
});
