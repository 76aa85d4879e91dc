/*
 * Reports referral events, and for inviting and sharing a code also a conversion.
 */
import { reportConversion, type Conversion } from '../attribution/conversions';
import { inProduction } from '../guards';
import { event, send } from './rows';

/**
 * The analytics event starts first, and the conversion does not wait for it. Returning the
 * conversion lets quietly wait for it and log a rejection.
 */
const referralStep = (name: string, conversion: Conversion) =>
  inProduction(() => {
    send(name, 'InviteFriends');
    return reportConversion(conversion);
  });

export const analyticReferral = {
  InviteFriends: referralStep('RF_InviteFriends', 'InviteFriends'),
  ShareReferralCode: referralStep('RF_ShareReferralCode', 'ShareReferralCode'),
  ShareReferralCodeQR: event('RF_ShareReferral_QR', 'RF_InviteFriendsQR'),
  RedeemAmpliro: event('RedeemAmpliro'),
};
