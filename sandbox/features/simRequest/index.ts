/*
 * Takes an account through replacing its SIM card: the papers, a code tied to the email, the
 * ticket, and finally the serial number of the new card. The steps share one request object for
 * each account, and requestAt refuses a call that comes at the wrong status. Approval and
 * rejection happen at the desk, and payment for the card is what moves an approved request on.
 * Rejection leads back to the start through a reset.
 */
import { ok, Refusal, refuse, serverTime, type Account, type Feature, type SignedInCall } from '../../kit';
import { oneTimeCodes } from '../../oneTimeCodes';
import { deskPages } from './desk';
import { endRequest, noRequest, simRequestOf, Status, ticketNumberOf } from './state';

/**
 * Seconds. The code store and the countdown both use it, so they must change together.
 */
const CODE_LIFETIME = 180;
const MAX_TICKETS = 3;

const codes = oneTimeCodes({
  purpose: 'SIM replacement',
  lifetime: CODE_LIFETIME,
  resendWait: 30,
  maxRequests: 3,
  requestLock: 3600,
  maxWrong: 3,
  wrongLock: 900,
});

/**
 * The keys are the outcomes that can be refused, so a new outcome needs an entry here before
 * refuseCode accepts it.
 */
const errorCodes = { wrong: '3004', expired: '3006', tooManyWrong: '6000', tooManyRequests: '6001', tooSoon: '30600' };

/**
 * The wait is rounded up to whole minutes: 61 seconds are reported as 2.
 */
const refuseCode = (outcome: keyof typeof errorCodes, wait: number) =>
  refuse(outcome, { error_code: errorCodes[outcome], block_remaining: Math.ceil(wait / 60) });

/**
 * Throws instead of returning a refusal, so callers can use the request without checking it. The
 * account itself must be activated too.
 */
function requestAt(account: Account, ...statuses: number[]) {
  const request = simRequestOf(account);
  if (account.account_status !== 'activated' || !statuses.includes(request.status)) {
    throw new Refusal(refuse('the request is not at this step'));
  }
  return request;
}

function statusData({ account, inLanguage }: SignedInCall) {
  const { status, codeExpiresAt, filedAt, comment } = simRequestOf(account);
  // The countdown never goes below 0, which is also what it shows before a code has been sent, as
  // codeExpiresAt starts at 0. With 1500 milliseconds left it says 1.
  if (status === Status.awaitsCode) {
    return {
      countdown: Math.max(Math.floor((codeExpiresAt - Date.now()) / 1000), 0),
      description: inLanguage('Menunggu kode verifikasi', 'Waiting for the code'),
    };
  }
  // Outside these two steps there is nothing to tell, except the comment on a rejected request.
  if (status !== Status.inReview) return status === Status.rejected ? { comment } : {};
  const ticket_data = {
    id: ticketNumberOf(account),
    desc: inLanguage('Dokumen sedang diperiksa.', 'The documents are being checked.'),
    status: 'Open',
    ticket_subject: inLanguage('Ganti SIM Card', 'SIM card replacement'),
    customer_name: account.name,
    msisdn: account.phone,
    create_date: serverTime(filedAt),
    update_date: '-',
    orders_data: null,
  };
  return { status: 'In Progress', ticket_data };
}

export const simRequest: Feature = {
  signedIn: {
    checkStatusChangeSIM: call => ok(statusData(call), { status_code: simRequestOf(call.account).status }),

    requestSIMCard({ account, body, files }) {
      // Papers may be sent again while a code is awaited. They replace the earlier ones and clear
      // the confirmation, so a fresh code check is needed.
      const request = requestAt(account, Status.none, Status.awaitsCode);
      const [nik, reason] = [String(body.id_card_number), String(body.reason)];
      if (!/^\d{16}$/.test(nik)) return refuse('id_card_number is not valid');
      // An account without an email stops here, because the code steps below use that address.
      if (!account.email || body.email !== account.email) return refuse("email is not the account's");
      if (!['lost_sim', 'broken_sim'].includes(reason)) return refuse('reason is not valid');
      const photos = [
        'id_card_image',
        'id_card_selfie_image',
        ...(reason === 'broken_sim' ? ['broken_sim_image'] : []),
      ];
      // A broken card needs three photos, a lost one two. An empty file counts as missing.
      const missing = photos.find(name => files[name]?.type !== 'image/jpeg' || files[name].content.length === 0);
      if (missing) return refuse(`${missing} is missing`);

      // The full NIK goes no further than this: its last four digits are kept, and the photos only
      // as a number.
      const papers = { nikEnd: nik.slice(-4), reason, photos: photos.length };
      Object.assign(request, { status: Status.awaitsCode, isConfirmed: false, papers });
      return ok();
    },

    requestOTPSIMCard({ world, account }) {
      const request = requestAt(account, Status.awaitsCode);
      const { outcome, wait } = codes.send(world, String(account.email));
      if (outcome !== 'sent') return refuseCode(outcome, wait);
      // Set after the refusals, so a failed send leaves the running countdown alone.
      request.codeExpiresAt = Date.now() + CODE_LIFETIME * 1000;
      return ok();
    },

    requestSIMSubmitOTP({ world, account, headers }) {
      const request = requestAt(account, Status.awaitsCode);
      const { outcome, wait } = codes.check(world, String(account.email), headers.token);
      if (outcome !== 'right') return refuseCode(outcome, wait);
      // The status stays the same; isConfirmed is what lets the ticket through.
      Object.assign(request, { isConfirmed: true, codeExpiresAt: 0 });
      return ok();
    },

    submitTicketSIMCard({ account }) {
      const request = requestAt(account, Status.awaitsCode);
      if (!request.isConfirmed) return refuse('the documents are not confirmed', { error_code: 'CSERR004' });
      // Three tickets pass and a fourth is refused. Rejection doesn't lower the count; activating
      // a card does.
      if (request.tickets >= MAX_TICKETS) return refuse('too many requests', { error_code: 'CSERR005' });
      Object.assign(request, {
        status: Status.inReview,
        isConfirmed: false,
        filedAt: Date.now(),
        tickets: request.tickets + 1,
      });
      return ok();
    },

    postResetStatusNewSIMFail({ account }) {
      requestAt(account, Status.rejected);
      // endRequest files the old request among the tickets before it applies the new status, so
      // the rejection and its comment stay on record there.
      endRequest(account, { status: Status.none });
      return ok();
    },

    postReactivationNewSim({ account, body }) {
      requestAt(account, Status.withCourier, Status.atOutlet);
      // 89 and fourteen more digits, sixteen in all.
      if (!/^89\d{14}$/.test(String(body.serial_number))) {
        return refuse('serial number is not valid', { data: { Response: { result_code: '0007' } } });
      }
      // A fresh request brings the ticket count back to 0 and remembers the newest order id.
      // Without that id, the card order already paid for would move the next approved request on
      // at once.
      endRequest(account, noRequest(account));
      Object.assign(account, { is_order_request_sim: false, is_request_sim_success: false });
      return ok();
    },
  },
  pages: deskPages,
};
