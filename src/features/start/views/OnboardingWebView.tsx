/*
 * Shows one of two legal pages in a modal web view. The address is picked by page and then by
 * language, while visibility and closing stay with the parent.
 */
import { ModalWebView } from '@/components';
import type { Language } from '@/languages/types';
import type { OnboardingItem } from '@/store/slices/onboarding';

export type LegalPage = 'termsOfService' | 'privacyPolicy';

interface Props {
  content: LegalPage;
  dataUrl: OnboardingItem['links'];
  modalVisible: boolean;
  language: Language;
  onRequestCloseWebView: () => void;
}

export function OnboardingWebView({ content, dataUrl, modalVisible, language, onRequestCloseWebView }: Props) {
  const page = content === 'privacyPolicy' ? dataUrl.privacy : dataUrl.tnc;
  return <ModalWebView uri={page[language]} modalVisible={modalVisible} onRequestClose={onRequestCloseWebView} />;
}
