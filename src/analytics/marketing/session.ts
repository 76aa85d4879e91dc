/*
 * Reports login and logout and ends the Insider session.
 */
import { inProduction } from '../guards';
import { tag, tagged } from './rows';
import { marketing } from './service';

export const insiderSession = {
  loginUser: tagged('login'),
  logoutUser: inProduction(() => {
    // Tagged before the session ends, while the user is still logged in.
    tag('logout');
    marketing()?.logout();
  }),
};
