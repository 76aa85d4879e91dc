import { keptFor, ok, type Account, type Feature } from '../kit';

/** 1 no request, 2 waiting for the code, 3 in review, 4 approved, 5 rejected, 6 with the courier, 7 ready for pickup. */
export const simRequestOf = keptFor((_: Account) => ({ status: 1 }));

export const simRequest: Feature = {
  signedIn: { checkStatusChangeSIM: ({ account }) => ok({}, { status_code: simRequestOf(account).status }) },
};
