/*
 * Checks the actions, values, user names and errors handed to the Dynatrace agent, and that
 * private fields are removed on the way. Calls go through the public dynatrace object in
 * production mode, and the recorder keeps what the agent would have received.
 */
import { recorder, reportAs, reportLines } from '@test/reports';
import { dynatrace } from '@/analytics/dynatrace';

/**
 * Picks the params of one kind of report in recorded order; flatMap drops the others by returning
 * an empty list for them.
 */
const reported = (kind: string) => recorder.all().flatMap(report => (report.kind === kind ? [report.params] : []));

beforeEach(() => reportAs('prod'));

test('a page stays open around the steps taken on it', () => {
  // The page's action stays open until leaveAction(), while the submit step enters and leaves by
  // itself. That is why the submit step's leave line comes before the page's.
  const page = dynatrace.userOpenPaymentPageRoduz();
  dynatrace.userSubmitPaymentRoduz({ payment: 'gopay' });
  page?.leaveAction();

  // Value lines are filtered out so that this list shows only the nesting; the values are compared
  // separately below.
  expect(reportLines().filter(line => !line.includes(' value '))).toEqual([
    'dynatrace event Payment roduz',
    'dynatrace event Submit payment roduz',
    'dynatrace leave Submit payment roduz',
    'dynatrace leave Payment roduz',
  ]);
  expect(reported('value')).toEqual([{ journey: 'roduz' }, { journey: 'roduz' }, { payment: 'gopay' }]);
});

// A profile without a phone gets the words 'no msisdn', and no profile at all gets a fixed name.
test.each([
  [{ name: 'Sari', email: 's@mail.example' }, 'Sari - (s@mail.example, no msisdn )'],
  [undefined, 'Unregistered User'],
])('names the user %j', (profile, name) => {
  dynatrace.setUser(profile);
  expect(reportLines()).toEqual([`dynatrace user ${name}`]);
});

// A code in the error is kept, as with 403. A readable message without a code gets 400, and an
// error with no readable message gets the fixed text and 500. The JSON row shows that only the
// message is taken from a written answer, not its token.
test.each([
  [{ message: 'denied', code: 403 }, 'denied', 403],
  [new Error('broken'), 'broken', 400],
  ['refused', 'refused', 400],
  ['{"message":"denied","data":{"token":"secret"}}', 'denied', 400],
  [{ message: { id: 'ditolak', token: 'secret' } }, 'error server when submit number', 500],
  [undefined, 'error server when submit number', 500],
])('reports the error %p', (error, message, code) => {
  dynatrace.userFailToSubmitSimDelivery(error);
  expect(reported('error')).toEqual([{ message, code }]);
});

// Every value that must stay out is the word 'private', so one search through all records covers
// each of the calls below.
test('neither a token nor a whole answer reaches the agent', () => {
  // A status of 0 is falsy but still has to reach the agent, as the last two expectations show.
  const answer = { status: 0, message: 'refused', data: { nik: 'private' } };
  dynatrace.userRedirectToPaymentConfirmation({
    profile: { name: 'Sari', bearerToken: 'private' },
    orderDetail: { payment: { access_token: 'private' } },
  });
  const draft = {
    phone: { sessionId: 'private' },
    payment: { url: 'https://pay.example/1?key=private', otp: 'private' },
  };
  // The draft goes in as JSON text, so it must be parsed to be stripped: sessionId and otp
  // disappear, and the payment url loses its query.
  dynatrace.userSubmitPayment({ payment: 'gopay', order_data: JSON.stringify(draft) });
  dynatrace.userFailPayment(answer);
  dynatrace.userRegistrationFailed({ ...answer, result_code: 12 });

  expect(JSON.stringify(recorder.all())).not.toContain('private');
  expect(reported('value')).toContainEqual({ 'profile detail': '{"name":"Sari"}' });
  expect(reported('value')).toContainEqual({ order_data: '{"phone":{},"payment":{"url":"https://pay.example/1"}}' });
  expect(reported('value')).toContainEqual({ error: '{"status":0,"message":"refused"}' });
  expect(reported('value')).toContainEqual({ error: '{"status":0,"code":12,"message":"refused"}' });
});
