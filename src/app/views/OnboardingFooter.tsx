/*
 * Draws the agreement sentence of the onboarding page, with links to the terms of service and the
 * privacy policy. A tap on a link hands its page key to onPressFooter, and the caller opens the
 * page.
 */
import { Text } from '@/components/controls/Text';
import type { TextKey } from '@/languages/types';
import { moderateScale, sheet, Theme } from '@/utils';
import type { LegalPage } from './OnboardingWebView';

export type FooterProps = { applicationName: string; onPressFooter: (page: LegalPage) => void };

const look = { caption: true, md: true, color: Theme.grey(75) };

export function OnboardingFooter({ applicationName, onPressFooter }: FooterProps) {
  const link = (text: TextKey, page: LegalPage) => (
    <Text {...look} underline role="link" text={text} onPress={() => onPressFooter(page)} />
  );

  // The pieces are nested in one outer text so that they wrap as a single paragraph. The outer one
  // is not translated, as each piece looks up its own key.
  return (
    <Text {...look} center translate={false} style={styles.run}>
      <Text {...look} text="footer.onboarding.agreement1" params={{ product: applicationName }} />
      {link('footer.onboarding.termsOfServices', 'termsOfService')}
      <Text {...look} text="footer.onboarding.agreement2" />
      {link('footer.onboarding.privacyPolicy', 'privacyPolicy')}
      <Text {...look} text="footer.onboarding.agreement3" />
      <Text {...look} text="productBeta" />
    </Text>
  );
}

const styles = sheet({ run: { flexShrink: 0, lineHeight: moderateScale(18) } });
