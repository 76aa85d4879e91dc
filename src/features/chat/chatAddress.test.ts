import { createHmac } from 'node:crypto';
import { CONST } from '@/config/CONST';
import { key } from '@/config/key';
import { resetStore } from '@test/resetStore';
import { ChatBot, type LiveChatPayload } from './chatAddress';

const signed = (message: string) => createHmac('sha256', key.chatBotKey).update(message).digest('hex');

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(1700000000000);
  resetStore({ profile: { email: '', id: '123', phone: '620000000000', source: 'google', name: 'Dazu' } });
});

test('the address names the page in the clear and the user only in its signature', () => {
  expect(ChatBot('3', { page: 'FAQDETAIL', faqTitle: 'Cek kuota' })).toBe(
    `${CONST.url.chatBot}/local/widget-page/1700000000000` +
      '?entrypoint=3&faq-title=Cek%20kuota&isloggedin=1&page=FAQDETAIL&source=google&userid=123' +
      `&signature=${signed('LOCAL||3|CEK KUOTA|1|620000000000|FAQDETAIL|GOOGLE|1700000000000|123|DAZU')}`,
  );
});

test('a comment over several lines is signed as the address shows it', () => {
  const address = ChatBot('13', { changeCardStatus: 5, changeCardIssue: 'Foto buram.\n\nKirim  lagi' });
  const message = 'LOCAL||13|1|FOTO BURAM. KIRIM LAGI|5|620000000000|GOOGLE|1700000000000|123|DAZU';
  expect(address).toContain('kv-change-card-issue=Foto%20buram.%20Kirim%20lagi&');
  expect(address).toContain(`&signature=${signed(message)}`);
});

const purchase = {
  tiketId: '-',
  transactionId: 'INV1',
  transactionDate: '1 Des',
  transactionPrice: 0,
  transactionIssue: 'gagal',
  transactionPlanName: 'A|B',
  transactionPlanType: 'package|topping',
};
const purchaseFields = {
  'kv-ticket-id': '-',
  'kv-transaction-date': '1 Des',
  'kv-transaction-id': 'INV1',
  'kv-transaction-issue': 'gagal',
  'kv-transaction-price': '0',
};

test.each<[string, LiveChatPayload | null, Record<string, string>]>([
  ['4', null, {}],
  ['1', purchase, { ...purchaseFields, 'kv-plan-name': 'A|B', 'kv-plan-type': 'package|topping' }],
  ['1', { ...purchase, transactionPlanName: 'A'.repeat(400) }, purchaseFields],
  ['5', purchase, purchaseFields],
  ['3', { ...purchase, faqTitle: '50% & userid=1 #2' }, { 'faq-title': '50% & userid=1 #2', 'kv-ticket-id': '-' }],
  ['12', { changeCardStatus: '3' }, {}],
  [
    '13',
    { changeCardStatus: '5', changeCardIssue: 'buram' },
    { 'kv-change-card-issue': 'buram', 'kv-change-card-status': '5' },
  ],
])('entry %s carries only its own case (%#)', (code, payload, fields) => {
  expect(Object.fromEntries(new URL(ChatBot(code, payload)).searchParams)).toEqual({
    entrypoint: code,
    isloggedin: '1',
    source: 'google',
    userid: '123',
    signature: expect.any(String),
    ...fields,
  });
});
