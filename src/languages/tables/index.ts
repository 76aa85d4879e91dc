import { authTexts } from './auth';
import { autorenewalTexts } from './autorenewal';
import { buttonTexts } from './button';
import { catalogueTexts } from './catalogue';
import { dashboardTexts } from './dashboard';
import { entertainmentTexts } from './entertainment';
import { giftTexts } from './gift';
import { helpTexts } from './help';
import { historyTexts } from './history';
import { joinTexts } from './join';
import { loyaltyTexts } from './loyalty';
import { paymentTexts } from './payment';
import { pickupTexts } from './pickup';
import { popupTexts } from './popup';
import { profileTexts } from './profile';
import { promotionsTexts } from './promotions';
import { sharedTexts } from './shared';
import { simCardTexts } from './simCard';
import { stampsTexts } from './stamps';
import { textTexts } from './text';
import { titleTexts } from './title';

/** The wording listed in ../brandWording.jsonl is fixed by the brand and stays as it is, slips included. */
export const texts = {
  ...authTexts,
  ...autorenewalTexts,
  ...buttonTexts,
  ...catalogueTexts,
  ...dashboardTexts,
  ...entertainmentTexts,
  ...giftTexts,
  ...helpTexts,
  ...historyTexts,
  ...joinTexts,
  ...loyaltyTexts,
  ...paymentTexts,
  ...pickupTexts,
  ...popupTexts,
  ...profileTexts,
  ...promotionsTexts,
  ...sharedTexts,
  ...simCardTexts,
  ...stampsTexts,
  ...textTexts,
  ...titleTexts,
};
