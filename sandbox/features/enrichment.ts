import { internationalNumber, json, keptFor, ok, refuse, sealLogin, settings } from '../kit';
import type { Call, Feature, World } from '../kit';

/** What the mobile network sees of the phone. `phone` is empty while it is not on the operator's own network. */
export const networkOf = keptFor((_: World) => ({ phone: '', ipAddress: '203.0.113.7' }));

/** By hand, the SIM is the "?sim=" of the page that calls. */
const simOf = ({ world, headers }: Call) => networkOf(world).phone || /[?&]sim=(\d+)/.exec(headers.referer)?.[1];

export const enrichment: Feature = {
  open: {
    getEnrichment(call) {
      const phone = simOf(call);
      return { 'X-UE-IP': networkOf(call.world).ipAddress, ...(phone && { 'X-MSISDN': internationalNumber(phone) }) };
    },

    postEnrichment(call) {
      const { world, headers, body } = call;
      if (headers['x-special-login'] !== settings.HEADER_X_SPECIAL_LOGIN)
        return json(refuse('wrong X-Special-Login'), 403);
      if (body.option !== 'autologin') return refuse('unknown option');
      const phone = simOf(call);
      const account = phone && world.accounts.find(phone);
      if (!account) return refuse('the number does not exist', { response_code: '422' });
      return ok(sealLogin({ bearer_token: world.accounts.issueToken(account) }));
    },
  },
};
