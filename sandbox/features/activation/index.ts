/*
 * Answers the calls with which a signed-in account registers a SIM or a legacy line, completes its
 * identity and checks its location. A registration that passes doesn't switch the line on: it sets
 * a time in the activation state, and `activateIfDue` does the rest once that time has come.
 * Legacy lines take two calls, the first of which stores a verdict that the second one tells.
 * Failures are returned as refusals, or thrown as `Refusal` by the helpers that several handlers
 * share.
 */
import {
  internationalNumber,
  json,
  ok,
  Refusal,
  refuse,
  serverTime,
  settings,
  type Feature,
  type SignedInCall,
} from '../../kit';
import { campaigns, cityAt } from '../locationOffers/campaigns';
import { activateIfDue, activationOf, paidJoinOrder, scheduleActivation } from './state';

/**
 * Sixteen digits sent as a JSON number fail too, since only strings pass.
 */
const isSixteenDigits = (value: unknown) => typeof value === 'string' && /^\d{16}$/.test(value);

const refused = (code: string, besides: object = {}) =>
  refuse('registration failed', { result_code: code, ...besides });

/** The civil registry's verdict. A NIK that begins with 9999 is refused with the code that it ends on. */
function registryCode({ nik, nokk }: SignedInCall['body']) {
  // The format is checked before the verdict is read; undefined means that the registry has no
  // objection.
  if (!isSixteenDigits(nik)) return '300001';
  if (!isSixteenDigits(nokk) || nik === nokk) return '30002';
  // 9999000000000036 gives "36": the zeros after 9999 are skipped, so a code can't begin with one.
  // If only zeros follow, the last is kept and the code is "0".
  return /^99990*(\d+)$/.exec(String(nik))?.[1];
}

/**
 * Throws instead of returning, so a handler calls it as a plain statement before it changes
 * anything.
 */
function checkLegacyCaller({ headers, body, account }: SignedInCall) {
  if (headers['x-api-key'] !== settings.HEADER_X_API_KEY) throw new Refusal(json(refuse('wrong x-api-key'), 403));
  if (body.service_id !== account.phone) throw new Refusal(refused('ERRLG005'));
}

/**
 * The number derives from the account, so asking again shows the same ticket, though its creation
 * time moves along, an hour before each request.
 */
const openTicket = ({ account, inLanguage }: SignedInCall) => ({
  ticket_id: 880_000 + account.id,
  status: 'Open',
  display_status: 'In Progress',
  subject: 'Activation',
  ticket_subject: inLanguage('Aktivasi SIM Card', 'SIM card activation'),
  ticket_description: inLanguage(
    'Nomor belum aktif setelah registrasi.',
    'The number is not active after registration.',
  ),
  category_name: inLanguage('Aktivasi', 'Activation'),
  category_type: 'Complaint',
  customer_name: account.name,
  msisdn: account.phone,
  create_date: serverTime(Date.now() - 3_600_000),
  update_date: '-',
  orders_data: null,
});

/**
 * Tests the type, not the truth of the value, because 0 is a valid coordinate.
 */
function cityOf({ body: { lat, long } }: SignedInCall) {
  if (typeof lat !== 'number' || typeof long !== 'number') throw new Refusal(refuse('lat and long are required'));
  return cityAt(lat, long);
}

export const activation: Feature = {
  signedIn: {
    // The account changes only after every check has passed. Registering again while activation is
    // pending is allowed and doesn't postpone it, as `scheduleActivation` keeps a time that is
    // already set.
    registrationSim({ world, account, body }) {
      const order = paidJoinOrder(account);
      const isAwaited = account.account_status === 'paid' || account.account_status === 'pending_activation';
      if (!isAwaited || !order || order.bssOrderId !== body.order_id) return refused('20002');

      const { serial_number: serial, dummy_number: number } = body;
      if (serial && !isSixteenDigits(serial)) return refused('0007');
      // Both numbers are brought into one form before they are compared. A number other than the
      // order's needs a serial number with it; a missing one counts as no difference.
      const isOtherSim =
        number && internationalNumber(String(number)) !== internationalNumber(order.record.msisdn ?? '');
      if (isOtherSim && !serial) return refused('043');
      const code = registryCode(body);
      if (code) return refused(code);

      account.account_status = 'pending_activation';
      scheduleActivation(world, account);
      return ok();
    },

    registrationRoduzLegacySim(call) {
      const { account, body } = call;
      checkLegacyCaller(call);
      if (!account.account_status.startsWith('legacy_')) return refused('20002');
      const code = registryCode(body);
      // Codes of one or two digits wait for the second call, longer ones are refused here. A NIK
      // ending on 36 after zeros passes now and is stored as ERRLG036; a malformed one gets 300001
      // and stops at once.
      if (code && code.length > 2) return refused(code);

      // Null wipes an earlier verdict, so registering again with another NIK can succeed.
      activationOf(account).legacyRefusal = code ? `ERRLG${code.padStart(3, '0')}` : null;
      account.account_status = 'legacy_paid';
      return ok();
    },

    reRegistrationRoduzLegacySim(call) {
      const { world, account } = call;
      checkLegacyCaller(call);
      // Has to come before the status is read: the app learns by repeating this call that the line
      // is on, and without this step the status would stay 'legacy_paid'.
      activateIfDue(world, account);
      if (account.account_status === 'activated') return ok();
      if (account.account_status !== 'legacy_paid') return refused('ERRLG021');
      const code = activationOf(account).legacyRefusal;
      if (code) return refused(code, code === 'ERRLG036' ? { data: openTicket(call) } : {});

      scheduleActivation(world, account);
      return ok();
    },

    // An account that isn't activated gets 300010 before its numbers are looked at.
    updateNikNokk({ account, body }) {
      const code = account.account_status === 'activated' ? registryCode(body) : '300010';
      if (code) return refuse('update failed', { code });
      account.is_complete_niknokk = true;
      return ok();
    },

    lboLocation: call =>
      ok({ location_name: `${cityOf(call) ?? call.inLanguage('Luar kota', 'Out of town')}, Indonesia` }),

    // Being in the wrong city is an answer with a false status, not a refusal. An order without a
    // campaign is refused before the coordinates are checked.
    lboValidate(call) {
      const bought = paidJoinOrder(call.account)?.items.map(item => String(item.plan_id)) ?? [];
      const campaign = campaigns.find(({ products }) => products.some(({ id }) => bought.includes(id)));
      if (!campaign) return refuse('the order is not bound to a location');
      return ok({ status: cityOf(call) === campaign.city, package_location: `${campaign.place}, Indonesia` });
    },
  },
};
