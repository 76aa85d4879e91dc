import { internationalNumber, json, keptFor, ok, refuse, sealLogin, settings, type Feature, type World } from '../kit';

/** What the mobile network sees of the phone. `phone` is empty while it is not on the operator's own network. */
export const networkOf = keptFor((_: World) => ({ phone: '', ipAddress: '203.0.113.7' }));

export const enrichment: Feature = {
  open: {
    getEnrichment({ world }) {
      const { phone, ipAddress } = networkOf(world);
      return { 'X-UE-IP': ipAddress, ...(phone && { 'X-MSISDN': internationalNumber(phone) }) };
    },

    postEnrichment({ world, headers, body }) {
      if (headers['x-special-login'] !== settings.HEADER_X_SPECIAL_LOGIN)
        return json(refuse('wrong X-Special-Login'), 403);
      if (body.option !== 'autologin') return refuse('unknown option');
      const { phone } = networkOf(world);
      const account = phone && world.accounts.find(phone);
      if (!account) return refuse('the number does not exist', { response_code: '422' });
      return ok(sealLogin({ bearer_token: world.accounts.issueToken(account) }));
    },
  },
};
