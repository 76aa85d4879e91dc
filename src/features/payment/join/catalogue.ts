import { getCredits } from '@/features/catalogue/creditActions';
import { getPackages } from '@/features/catalogue/packageActions';
import { withRetries } from '@/features/catalogue/retries';
import { getTopping } from '@/features/catalogue/toppingActions';
import { FORCE_UPDATE, MAINTENANCE } from '@/utils/constants';

/** An order is made anew from the catalogue's records, which nobody has loaded on the way to a change of method. */
export const loadJoinCatalogue = () =>
  withRetries(async dispatch => {
    try {
      await Promise.all([dispatch(getTopping()), dispatch(getCredits()), dispatch(getPackages())]);
    } catch (failure) {
      if (failure !== MAINTENANCE && failure !== FORCE_UPDATE) throw failure;
    }
  });
