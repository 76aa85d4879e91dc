import type { EwalletState } from '@/store/slices/ewallet';
import { PAYMENT_DANA } from '@/utils/constants';

type TextField = 'name' | 'prefix' | 'url' | 'payment_url' | 'icon' | `field_lp_${'tnc' | 'how_to'}_${'en' | 'id'}`;

export type ServerWallet = Partial<Record<TextField, string> & Record<'preferred' | 'verified', boolean | number>> & {
  order?: number;
};

/** A wallet keeps its prefix in the case in which the server wrote it. */
export const isDana = (prefix?: string) => prefix?.toLowerCase() === PAYMENT_DANA;

export const ewalletListItemTransformer = (entry: ServerWallet = {}): EwalletState => ({
  name: entry.name,
  prefix: entry.prefix,
  preferred: Boolean(entry.preferred),
  verified: Boolean(entry.verified),
  url: entry.url,
  paymentUrl: entry.payment_url,
  order: entry.order,
  icon: entry.icon,
  tncEn: entry.field_lp_tnc_en,
  tncId: entry.field_lp_tnc_id,
  intructionEn: entry.field_lp_how_to_en,
  intructionId: entry.field_lp_how_to_id,
});
