import { useAppSelector, useLanguage } from '@/store/hooks';
import { LinkPaymentTabContent } from '../views/LinkPaymentTabContent';

function Leaflet({ subject }: { subject: 'intruction' | 'tnc' }) {
  const suffix = useLanguage() === 'en' ? 'En' : 'Id';
  const content = useAppSelector(state => state.ewallet.ewalletDetail?.[`${subject}${suffix}`]);
  return <LinkPaymentTabContent content={content} />;
}

export const WalletInstructions = () => <Leaflet subject="intruction" />;

export const WalletTerms = () => <Leaflet subject="tnc" />;
