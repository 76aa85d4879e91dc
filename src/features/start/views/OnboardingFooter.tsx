import { moderateScale, sheet, Text, Theme } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import type { LegalPage } from './OnboardingWebView';

export type FooterProps = { applicationName: string; language: Language; onPressFooter: (page: LegalPage) => void };

const look = { caption: true, md: true, color: Theme.grey(75) };

export function OnboardingFooter({ applicationName, language, onPressFooter }: FooterProps) {
  // A link that is split over two lines reads as two, and is harder to hit.
  const link = (key: TextKey, page: LegalPage) => (
    <Text {...look} underline role="link" translate={false} onPress={() => onPressFooter(page)}>
      {transformText(key, language).replaceAll(' ', '\u00a0')}
    </Text>
  );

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
