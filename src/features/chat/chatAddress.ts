import { CONST } from '@/config/CONST';
import { key } from '@/config/key';
import { store } from '@/store/store';
import { signedAddress, type FieldValue } from './signedAddress';

export type LiveChatPayload = {
  page?: string;
  action?: string;
  faqTitle?: string | null;
  tiketId?: FieldValue;
  transactionId?: FieldValue;
  transactionDate?: FieldValue;
  transactionPrice?: FieldValue;
  transactionIssue?: string | null;
  transactionPlanName?: string;
  transactionPlanType?: string;
  changeCardIssue?: string | null;
  changeCardStatus?: FieldValue;
};

const PLAN_LIST_LIMIT = 400;

function planFields(code: string, { transactionPlanName, transactionPlanType }: LiveChatPayload) {
  const fit = [transactionPlanName, transactionPlanType].every(list => list && list.length < PLAN_LIST_LIMIT);
  return fit && ['1', '2'].includes(code)
    ? { 'kv-plan-name': transactionPlanName, 'kv-plan-type': transactionPlanType }
    : {};
}

function caseFields(code: string, payload: LiveChatPayload): Record<string, FieldValue> {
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

/** The signed address of the live chat for the present user. */
export function ChatBot(code: string, payload: LiveChatPayload | null) {
  const { email, id, phone, source, name: username } = store.getState().profile;
  return signedAddress({
    page: `${CONST.url.chatBot}/${key.chatBotChannel}/widget-page`,
    key: key.chatBotKey,
    open: {
      action: payload?.action,
      entrypoint: code,
      isloggedin: 1,
      'kv-ticket-id': payload?.tiketId || '',
      page: payload?.page,
      source,
      userid: id ?? 0,
      ...caseFields(code, payload ?? {}),
    },
    hidden: { channel: key.chatBotChannel, email, msisdn: phone, username },
  });
}
