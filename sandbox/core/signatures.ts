import { createCipheriv, createDecipheriv, createHash, createHmac, randomBytes } from 'node:crypto';
import type { OperationName } from '../../src/api/endpoints';
import { Refusal, refuse } from './replies';
import { settings, type SettingKey } from './settings';
import { keptFor } from './state';
import type { Received, World } from './types';

// The server's own lists and arithmetic, apart from the app's on purpose: a slip in either is then refused.
const signed: { [Name in OperationName]?: SettingKey } = {
  getOTP: 'ENDPOINT_CIAM_OTP',
  sendOTP: 'ENDPOINT_CIAM_SUBMIT_OTP',
  postEnrichment: 'ENDPOINT_ENRICHMENT_LOGIN',
  getLoyaltyProfile: 'ENDPOINT_LOYALTY_PROFILE',
  getPhoneNumberData: 'ENDPOINT_PHONE_NUMBER',
  customNumber: 'ENDPOINT_CUSTOMNUMBER_CUSTOMISE',
  getLboCampaignRoduz: 'ENDPOINT_LBO_RODUZ',
};

const signedAndSealed: typeof signed = {
  createOrder: 'ENDPOINT_ORDER_V2',
  postCreateOrderPickup: 'ENDPOINT_ORDER_PICKUP_V2',
  postGiftOrder: 'ENDPOINT_GIFT_ORDER',
  postOrderRequestGift: 'ENDPOINT_GIFT_ORDER',
  createOrderNewSIM: 'ENDPOINT_REQUESTNEWSIMCARD_ORDER_DELIVER_V2',
  createOrderNewSIMPickUp: 'ENDPOINT_REQUESTNEWSIMCARD_ORDER_PICKUP_V2',
  createOrderNewSIMActiveUser: 'ENDPOINT_REQUESTNEWSIMCARD_ACTIVE_USER_V2',
  createOrderNewSIMPickUpActiveUser: 'ENDPOINT_REQUESTNEWSIMCARD_ACTIVE_USER_V2',
  registrationSim: 'ENDPOINT_REGISTRATION_SIM',
  updateNikNokk: 'ENDPOINT_UPDATE_NIK_NOKK',
  unRegistrationSim: 'ENDPOINT_REREVE',
  referralRedeem: 'ENDPOINT_REFERRAL_REDEEM',
  redeemReward: 'ENDPOINT_LOYALTY_REDEEM_REWARD',
  getLboCampaignVodazo: 'ENDPOINT_LBO_VODAZO',
};

type Formula = Record<'sin' | 'cos' | 'tan' | 'sec', string>;

const NONCE_LENGTH = 12;
const TAG_LENGTH = 16;

const unusedFormulasOf = keptFor((_: World) => new Set<Formula>());
const hmac = (key: string, text: string) => createHmac('sha256', key).update(text).digest('hex');
const keyFrom = (text: string) => createHash('sha256').update(text).digest();
const refusal = (message: string) => new Refusal(refuse(message, { error_code: 'invalid_signature' }));

export function issueFormula(world: World): Formula {
  const random = () => randomBytes(16).toString('hex');
  const formula = { sin: random(), cos: random(), tan: random(), sec: random() };
  unusedFormulasOf(world).add(formula);
  return formula;
}

function openBody({ tan, sec }: Formula, { headers, body }: Received): Received['body'] {
  const { data, ...unsealed } = body;
  if (typeof data !== 'string' || Object.keys(unsealed).length > 0) throw refusal('the body is not sealed');
  if (headers['x-signature'] !== hmac(tan, data)) throw refusal('wrong signature of the body');
  try {
    const bytes = Buffer.from(data, 'hex');
    const cipher = createDecipheriv('aes-256-gcm', keyFrom(`${tan}:${sec}`), bytes.subarray(0, NONCE_LENGTH));
    cipher.setAuthTag(bytes.subarray(-TAG_LENGTH));
    const plain = Buffer.concat([cipher.update(bytes.subarray(NONCE_LENGTH, -TAG_LENGTH)), cipher.final()]);
    return JSON.parse(plain.toString());
  } catch {
    throw refusal('the body does not open');
  }
}

/** Answers the body as its sender wrote it, or refuses. A formula signs one call. */
export function verifiedBody(world: World, operation: OperationName, request: Received) {
  const { headers, path } = request;
  const key = signed[operation] ?? signedAndSealed[operation];
  if (headers['x-auth-hmac'] && !key) throw refusal('this operation is not signed');
  if (headers['x-signature'] && !signedAndSealed[operation]) throw refusal('this operation is not sealed');
  if (!key) return request.body;

  const exam = operation === 'customNumber' ? `${settings[key]}/${path}` : settings[key];
  const unused = unusedFormulasOf(world);
  const formula = [...unused].find(
    ({ sin, cos, sec }) =>
      headers['x-auth-hmac'] === hmac(`${sin}:${cos}:${sec}`, `${exam}\n${headers['x-timestamp']}`),
  );
  if (!formula) throw refusal('wrong signature');
  unused.delete(formula);
  return signedAndSealed[operation] ? openBody(formula, request) : request.body;
}

/** The `data` of a login by network header, which the app opens with `extractLogin`. */
export function sealLogin(record: { bearer_token: string | null }) {
  const stamp = String(Date.now());
  const nonce = randomBytes(NONCE_LENGTH);
  const cipher = createCipheriv('aes-256-gcm', keyFrom(`${settings.LOGIN_SEAL_KEY}:${stamp}`), nonce);
  const sealed = Buffer.concat([nonce, cipher.update(JSON.stringify(record)), cipher.final(), cipher.getAuthTag()]);
  return { stamp, token: sealed.toString('hex') };
}
