/*
 * Checks the signed address of the rating form by building the expected one independently and
 * comparing the whole text. The cases vary the login source, the e-mail and the ticket, which
 * decide the signed e-mail and whether a ticket part appears.
 */
import { createHmac } from 'node:crypto';
import { CONST } from '@/config/CONST';
import { key } from '@/config/key';
import { resetStore } from '@test/resetStore';
import { isFormAddress, RateQrvUrlCreator } from './ratingForm';

const signed = (message: string) => createHmac('sha256', key.ratingQRVKey).update(message).digest('hex');
/**
 * Stands in for a missing or unused e-mail. It is built from the profile's sub '+62811+1', which
 * loses only its leading plus.
 */
const placeholder = `62811+1@${CONST.placeholderMailDomain}`.toUpperCase();

test.each([
  ['google', 'dazu@example.com', 77, 'DAZU@EXAMPLE.COM'],
  ['mobile', 'dazu@example.com', 77, placeholder],
  ['google', '', undefined, placeholder],
])('the form is signed for a %s login with the e-mail "%s" and ticket %s', (source, email, ticketId, signedEmail) => {
  // The time enters both the path and the signed message, so it must stand still for the two to
  // match.
  jest.spyOn(Date, 'now').mockReturnValue(1700000000000);
  resetStore({ profile: { id: '123', phone: '620000000000', name: 'Dazu', sub: '+62811+1', source, email } });
  const ticket = ticketId ? { query: '&ticketid=77', message: '|77' } : { query: '', message: '' };
  const message = `${signedEmail}|LAPORAN PERMASALAHAN|1|620000000000${ticket.message}|1700000000000|123|DAZU`;

  const address = RateQrvUrlCreator(undefined, { ticketId });
  expect(address).toBe(
    `${CONST.url.ratingQRV}/1700000000000?entrypoint=Laporan%20Permasalahan&isloggedin=1${ticket.query}&userid=123` +
      `&signature=${signed(message)}`,
  );
  // Beginning with the same text is not enough: an address that continues with '.example' is
  // refused, as is undefined.
  expect([address, `${CONST.url.ratingQRV}.example/1`, undefined].map(isFormAddress)).toEqual([true, false, false]);
});
