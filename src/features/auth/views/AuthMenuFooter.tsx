/*
 * Shows a line of agreement text with two tappable links, and a web view for the page behind them.
 * One piece of state joins the two: a tap on a link stores its address, which opens the web view,
 * and a request to close empties the address again.
 */
import { useState } from 'react';
import { ModalWebView, moderateScale, sheet, Text } from '@/components';
import { CONST } from '@/config/CONST';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';

export function AuthMenuFooter({ color }: { color: string }) {
  const language = useLanguage();
  // The empty string means closed. There is no separate visibility flag, so a link must pass a
  // non-empty target to open anything.
  const [address, setAddress] = useState('');
  const look = { caption: true, lg: true, color };
  const say = (key: TextKey) => transformText(key, language);
  // Split over two lines, a link reads as two.
  const link = (key: TextKey, target: string) => (
    <Text {...look} bold underline role="link" translate={false} onPress={() => setAddress(target)}>
      {say(key).trim().replaceAll(' ', '\u00a0')}
    </Text>
  );

  return (
    <>
      <Text {...look} center translate={false} style={styles.line}>
        {say('authMenu.tnc.agreement1')}
        {link('authMenu.tnc.termsOfServices', CONST.url.termCondition)}
        {say('authMenu.tnc.agreement2')}
        {link('authMenu.tnc.privacyPolicy', CONST.url.privacyPolicy)} {say('productBeta')}
      </Text>
      <ModalWebView modalVisible={address !== ''} uri={address} onRequestClose={() => setAddress('')} />
    </>
  );
}

const styles = sheet({
  line: { flexShrink: 0, alignSelf: 'center', maxWidth: moderateScale(300), lineHeight: moderateScale(18) },
});
