import { logFailure } from '@/components';
import { setReferral } from '@/store/slices/referral';
import { store } from '@/store/store';
import { hasPaidForSim } from '@/utils/orderStatus';
import { clearClaimedReferral, setClaimedReferral } from '@/utils/storage';

/** Has the phone remember the claimed bonus for as long as the store does. */
export function keepClaim() {
  let kept = store.getState().referral.claimedCode;
  return store.subscribe(() => {
    const { referral, profile } = store.getState();
    const { claimedCode } = referral;
    // A bonus is for the first order.
    if (claimedCode && hasPaidForSim(profile)) {
      return void store.dispatch(setReferral({ claimedCode: '' }));
    }
    if (claimedCode === kept) return;
    kept = claimedCode;
    (kept ? setClaimedReferral(kept) : clearClaimedReferral()).catch(logFailure);
  });
}
