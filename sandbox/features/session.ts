/*
 * Issues a formula for the world, and logs a caller out by revoking their token.
 */
import { issueFormula, ok, type Feature } from '../kit';

export const session: Feature = {
  open: {
    getMathFormula: ({ world }) => ok(issueFormula(world)),
  },
  signedIn: {
    reqLogout({ world, token }) {
      world.accounts.revokeToken(token);
      return ok();
    },
  },
};
