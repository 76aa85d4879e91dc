import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { CONST } from '@/config/CONST';
import { key } from '@/config/key';
import { store } from '@/store/store';

type Value = string | number | null | undefined;

export type LiveChatPayload = {
  page?: string;
  action?: string;
  faqTitle?: string | null;
  tiketId?: Value;
  transactionId?: Value;
  transactionDate?: Value;
  transactionPrice?: Value;
  transactionIssue?: string | null;
  transactionPlanName?: string;
  transactionPlanType?: string;
  changeCardIssue?: string | null;
  changeCardStatus?: Value;
};

const PLAN_LIST_LIMIT = 400;
const SIGNED_ONLY = ['channel', 'email', 'msisdn', 'timestamp', 'username'];
const KEPT_WHEN_EMPTY = [...SIGNED_ONLY, 'entrypoint', 'userid'];

function planFields(code: string, { transactionPlanName, transactionPlanType }: LiveChatPayload) {
  const fit = [transactionPlanName, transactionPlanType].every(list => list && list.length < PLAN_LIST_LIMIT);
  return fit && ['1', '2'].includes(code)
    ? { 'kv-plan-name': transactionPlanName, 'kv-plan-type': transactionPlanType }
    : {};
}

function caseFields(code: string, payload: LiveChatPayload): Record<string, Value> {
  const { changeCardIssue, changeCardStatus, faqTitle } = payload;
  if (['12', '13'].includes(code) && changeCardIssue && changeCardStatus) {
    return { 'kv-change-card-issue': changeCardIssue, 'kv-change-card-status': changeCardStatus };
  }
  if (code === '3' && faqTitle) return { 'faq-title': faqTitle };

  const { tiketId, transactionId, transactionDate, transactionPrice, transactionIssue } = payload;
  const hasPrice = transactionPrice === 0 || transactionPrice;
  if (!(tiketId && transactionId && transactionDate && hasPrice && transactionIssue)) return {};
  return {
    'kv-transaction-id': transactionId,
    'kv-transaction-date': transactionDate,
    'kv-transaction-price': transactionPrice,
    'kv-transaction-issue': transactionIssue,
    ...planFields(code, payload),
  };
}

// The service reads values as they are, so only what would end or change one is escaped.
const inQuery = (name: string, value: string) =>
  value.replace(name.startsWith('kv-plan') ? /[%&#|]/g : /[%&#]/g, encodeURIComponent);

/** The signed address of the live chat for the present user. */
export function ChatBot(code: string, payload: LiveChatPayload | null) {
  const { email, id, phone, source, name: username } = store.getState().profile;
  const timestamp = Date.now();
  const given: Record<string, Value> = {
    action: payload?.action,
    channel: key.chatBotChannel,
    email,
    entrypoint: code,
    isloggedin: 1,
    'kv-ticket-id': payload?.tiketId || '',
    msisdn: phone,
    page: payload?.page,
    source,
    timestamp,
    userid: id ?? 0,
    username,
    ...caseFields(code, payload ?? {}),
  };
  const fields = Object.keys(given)
    .sort()
    .map(name => ({ name, value: String(given[name] ?? '') }))
    .filter(({ name, value }) => value || KEPT_WHEN_EMPTY.includes(name));

  const message = fields.map(({ value }) => value.toUpperCase()).join('|');
  const signature = bytesToHex(hmac(sha256, utf8ToBytes(key.chatBotKey), utf8ToBytes(message)));
  const query = fields
    .filter(({ name }) => !SIGNED_ONLY.includes(name))
    .map(({ name, value }) => `${name}=${inQuery(name, value)}`)
    .join('&');

  const page = `${CONST.url.chatBot}/${key.chatBotChannel}/widget-page/${timestamp}`;
  return `${page}?${query}&signature=${signature}`.replace(/\s+/g, '%20');
}
