import { useState } from 'react';
import { ModalWebView, Text } from '@/components';
import { CONST } from '@/constantsIndex';
import type { TextKey } from '@/languages/types';
import { moderateScale, sheet } from '@/utils';

export function AuthMenuFooter({ color }: { color: string }) {
  const [address, setAddress] = useState('');
  const look = { caption: true, lg: true, color };
  const link = (text: TextKey, target: string) => (
    <Text {...look} bold underline role="link" text={text} onPress={() => setAddress(target)} />
  );

  return (
    <>
      <Text {...look} center translate={false} style={styles.line}>
        <Text {...look} text="authMenu.tnc.agreement1" />
        {link('authMenu.tnc.termsOfServices', CONST.url.termCondition)}
        <Text {...look} text="authMenu.tnc.agreement2" />
        {link('authMenu.tnc.privacyPolicy', CONST.url.privacyPolicy)}
        <Text {...look} text="productBeta" />
      </Text>
      <ModalWebView modalVisible={address !== ''} uri={address} onRequestClose={() => setAddress('')} />
    </>
  );
}

const styles = sheet({ line: { flexShrink: 0, lineHeight: moderateScale(18) } });
