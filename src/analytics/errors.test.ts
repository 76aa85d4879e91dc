/*
 * Checks the two outlets for failures: the Firebase error event, with its name, defaults and
 * permitted details, and the Telegram log, with its switches and delivery. The first is read from
 * the recorder, the second from the mocked HTTP call.
 */
import { paramsOf, recorder, reportAs } from '@test/reports';
import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { exchange } from '@/libraries/http';
import { onErrorResponseAPI } from './errorEvent';
import { sendTelegramReport } from './errorLog';

jest.mock('@/libraries/http');

/**
 * Mixes what may be reported, status and error_code, with a token and a phone number that may not.
 */
const answer = { status: 0, error_code: 'E7', message: { token: 'secret' }, data: { phone: '62851' } };

beforeEach(() => reportAs('dev'));

describe('the error event', () => {
  test('is named for its step and platform, within 39 characters', () => {
    onErrorResponseAPI({});
    onErrorResponseAPI({ error_name: 'CIAM_login_err' });
    // With the platform added this is over the limit, and the cut removes the whole suffix.
    onErrorResponseAPI({ error_name: 'x'.repeat(45) });

    expect(recorder.eventNames()).toEqual(['errorAPI_android', 'CIAM_login_err_android', 'x'.repeat(39)]);
    expect(recorder.events()[0].params).toMatchObject({ url: '-', error: '-', deviceId: '-', os: 'android' });
  });

  // The error row is cut to 100 characters: 12 of JSON opening plus 88 of the message. An answer
  // keeps only its status and code, whether given as an object or as text. Once cut short, the
  // text no longer parses, and '{}' is reported instead of a fragment that could hold the token.
  test.each([
    ['a long text', 'x'.repeat(300), 'x'.repeat(300)],
    ['an error', new Error('x'.repeat(300)), `{"message":"${'x'.repeat(88)}`],
    ['an answer', answer, '{"status":0,"code":"E7"}'],
    ['an answer written as JSON', JSON.stringify(answer), '{"status":0,"code":"E7"}'],
    ['such a text cut short', JSON.stringify(answer).slice(0, 60), '{}'],
    ['a text with a tag', '[auth/failed] no', '[auth/failed] no'],
    ['an HTTP error', { message: 'no', response: { status: 401, data: answer } }, '{"status":401,"message":"no"}'],
  ])('carries what may be told of %s', (_, error, text) => {
    onErrorResponseAPI({ error });
    expect(paramsOf('firebase', 'errorAPI_android')).toMatchObject({ error: text });
  });
});

describe('the remote error log', () => {
  const bot = { URL_TELEGRAM: 'https://bot.example', TELEGRAM_BOT_TOKEN: '1:abc', TELEGRAM_CHAT_ID: '-5' };

  // Resetting the mock clears earlier calls as well as a rejecting answer. CONST and build are
  // changed in place and stay changed, so each test states its full configuration.
  function configure(isOff: boolean, settings: object) {
    jest.mocked(exchange).mockReset();
    Object.assign(CONST, { isDisableTokenNotificationLog: isOff });
    Object.assign(build, settings);
  }

  test.each([
    ['switched off', true, bot],
    ['without a token', false, { ...bot, TELEGRAM_BOT_TOKEN: '' }],
  ])('sends nothing %s', async (_, isOff, settings) => {
    configure(isOff, settings);
    await sendTelegramReport({ name: 'error API', msg: 'timeout' });
    expect(exchange).not.toHaveBeenCalled();
  });

  test('delivers a message whole, and resolves when it is lost', async () => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    configure(false, bot);
    // The request fails on purpose; the await on the next line would throw if the failure reached
    // the caller.
    jest.mocked(exchange).mockRejectedValue(new Error('Network Error'));
    await sendTelegramReport({ name: 'error API', msg: 'a & b #1' });

    // Parsing the address decodes the query, so the text can be compared as the chat would show
    // it.
    const url = new URL(jest.mocked(exchange).mock.calls[0][0].url);
    expect(url.pathname).toBe('/bot1:abc/sendMessage');
    expect(url.searchParams.get('chat_id')).toBe('-5');
    // The quotes around the message come from JSON.stringify, which is applied to plain text too.
    expect(url.searchParams.get('text')).toMatch(
      /^ENV: dev \| OS: android \| Version: [\d.]+\(\d+\) \| Date: .+ \| Tag: error API \| Message: "a & b #1"$/,
    );
  });
});
