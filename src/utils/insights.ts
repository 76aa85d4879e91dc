import { CONST } from '@/config/CONST';
import {
  ILP_GUEST_MODE,
  ILP_INCOMPLETE_NIKNOKK,
  ILP_LBP_BANNER,
  ILP_NEW_UPDATE,
  ILP_NONE,
  ILP_PACKAGE_PROMO,
  ILP_PENDING_PAYMENT,
  ILP_REFERRAL_BANNER,
  ILP_TOPPING_PROMO,
} from './constants';

interface InsightCard {
  type?: string;
  title?: string | Readonly<Record<string, string>>;
  destination?: string | false;
  planId?: string | number;
}

interface Circumstances {
  profile?: { isCompleteNikNokk?: unknown } | null;
  isLBPHide?: boolean;
  toppingPromo?: Readonly<Record<string, unknown>> | null;
  packagePromo?: Readonly<Record<string, object | undefined>> | null;
  isNewUpdateAvailable?: boolean;
}

function isHiddenMusic({ title = '', destination = '' }: InsightCard) {
  return (
    destination !== '' && !CONST.featureVisible.tunevo && /podcast|mixtape/i.test(JSON.stringify([title, destination]))
  );
}

function isShown(card: InsightCard, { profile, isLBPHide = true, toppingPromo, packagePromo }: Circumstances) {
  const { type, destination = '', planId = '' } = card;
  if (type === ILP_GUEST_MODE) return true;
  if (isHiddenMusic(card)) return false;

  switch (type) {
    case ILP_REFERRAL_BANNER:
    case ILP_PENDING_PAYMENT:
    case ILP_NONE:
    case ILP_NEW_UPDATE:
      return false;
    case ILP_LBP_BANNER:
      return !isLBPHide;
    case ILP_INCOMPLETE_NIKNOKK:
      return !profile?.isCompleteNikNokk;
    case ILP_PACKAGE_PROMO: {
      if (planId === '') return false;
      const promo = packagePromo?.[planId];
      return promo ? !('isBTL' in promo && promo.isBTL) : packagePromo === undefined;
    }
    case ILP_TOPPING_PROMO:
      return planId === '' ? destination !== '' : Boolean(toppingPromo?.[planId]);
    default:
      return destination !== '';
  }
}

export const filterInsightLatest = <Card extends InsightCard>({
  data,
  ...circumstances
}: Circumstances & { data?: readonly Card[] | null }) => (data ?? []).filter(card => isShown(card, circumstances));
