import { html, pathOf, redirect, type Feature, type PageCall } from '../../kit';
import { canAfford, cancel, findPayment, pay, waitingPayments, type Payment } from './bank';
import { channelOf, rupiah, type ChannelCode } from './channels';
import { partnerPage, row, standInNote } from './look';

type Caller = Pick<PageCall, 'world' | 'origin'>;

const words = {
  id: {
    payTo: 'Bayar ke Kelvo',
    order: 'Pesanan',
    card: 'Kartu',
    pay: 'Bayar',
    cancel: 'Batal',
    back: 'Kembali ke Kelvo',
    short: 'Saldomu tidak cukup.',
    paid: 'Pembayaran berhasil',
    cancelled: 'Pembayaran dibatalkan',
    expired: 'Waktu bayar sudah habis',
  },
  en: {
    payTo: 'Pay to Kelvo',
    order: 'Order',
    card: 'Card',
    pay: 'Pay',
    cancel: 'Cancel',
    back: 'Back to Kelvo',
    short: 'Your balance is too low.',
    paid: 'Payment complete',
    cancelled: 'Payment cancelled',
    expired: 'The time to pay is up',
  },
};

// The app's web view reads the outcome from these words, wherever in an address they stand.
const outcomeWords = { paid: 'success', cancelled: 'cancel', expired: 'timeout' };

const appsByScheme: Record<string, ChannelCode> = {
  gojek: 'gopay',
  shopeeid: 'shopeepay',
  linkaja: 'linkaja',
  danaid: 'dana',
  danaidsandbox: 'dana',
  jenius: 'jenius',
};

export const checkoutAddress = ({ origin }: Pick<Caller, 'origin'>, { code }: Payment) =>
  `${origin}/apps/checkout/${code}`;

const returnLink = ({ channel, trxId }: Payment) =>
  `kelvo://payment/${channel}${channel === 'shopeepay' ? `?payment_trxid=${trxId}` : ''}`;

const wordsFor = ({ isEnglish }: Payment) => words[isEnglish ? 'en' : 'id'];

function partnerOf({ channel, isEnglish }: Payment) {
  const { name, englishName = name, colour } = channelOf(channel);
  return { name: isEnglish ? englishName : name, colour };
}

export function checkoutPage(call: Caller, payment: Payment) {
  const say = wordsFor(payment);
  const isAffordable = canAfford(call.world, payment);
  return partnerPage(
    partnerOf(payment),
    html`<form method="post" action="${checkoutAddress(call, payment)}">
      <div class="card">
        <p class="soft">${say.payTo}</p>
        <p class="amount">${rupiah(payment.amount)}</p>
        ${row(say.order, payment.orderId)} ${payment.channel === 'cc' ? row(say.card, '•••• •••• •••• 0851') : ''}
      </div>
      ${isAffordable ? html`<button name="choice" value="pay">${say.pay}</button>` : html`<p class="centred">${say.short}</p>`}
      <button name="choice" value="cancel" class="quiet">${say.cancel}</button>
      ${standInNote(payment.isEnglish)}
    </form>`,
  );
}

function outcomePage(payment: Payment, state: keyof typeof outcomeWords) {
  const say = wordsFor(payment);
  return partnerPage(
    partnerOf(payment),
    html`<div class="card centred">
        <div class="sign ${state}" aria-hidden="true">${state === 'paid' ? '✓' : '×'}</div>
        <h2>${say[state]}</h2>
        <p class="soft">${rupiah(payment.amount)}</p>
      </div>
      ${
        payment.channel === 'cc'
          ? ''
          : html`<a id="back" class="button" href="${returnLink(payment)}">${say.back}</a>
              <script>
                // A frame cannot follow the app's link, so it tells the page around it.
                const back = document.getElementById('back');
                const goBack = event => {
                  event?.preventDefault();
                  parent.postMessage({ kelvoReturn: back.href }, '*');
                };
                if (parent !== window) {
                  back.onclick = goBack;
                  setTimeout(goBack, 700);
                }
              </script>`
      }`,
  );
}

const notice = (partner: { name: string; colour: string }, id: string, en: string) =>
  partnerPage(
    partner,
    html`<div class="card centred">
        <h2>${id}</h2>
        <p class="soft">${en}</p>
      </div>
      ${standInNote(false)}`,
  );

const anybody = { name: 'Kelvo', colour: '#1d2340' };
const unknownPayment = () => notice(anybody, 'Pembayaran tidak ditemukan', 'There is no such payment');

function whereItStands(call: Caller, payment: Payment) {
  if (payment.state === 'waiting') return checkoutPage(call, payment);
  return redirect(`/apps/payment/${payment.channel}/${outcomeWords[payment.state]}/${payment.code}`);
}

export const checkoutPages: Feature['pages'] = {
  '/apps/checkout/:code'(call) {
    const payment = findPayment(call.world, call.params.code);
    return payment ? whereItStands(call, payment) : unknownPayment();
  },

  'POST /apps/checkout/:code'(call) {
    const { world, params, body } = call;
    const payment = findPayment(world, params.code);
    if (!payment) return unknownPayment();
    if (body.choice !== 'pay') cancel(world, payment);
    else if (canAfford(world, payment)) pay(world, payment);
    return whereItStands(call, payment);
  },

  '/apps/payment/:channel/:outcome/:code'({ world, params }) {
    const payment = findPayment(world, params.code);
    return payment && payment.state !== 'waiting' ? outcomePage(payment, payment.state) : unknownPayment();
  },

  /** An app that is opened by its own link shows the request that waits in it. */
  '/apps/:scheme'(call) {
    if (!Object.hasOwn(appsByScheme, call.params.scheme)) return unknownPayment();
    const code = appsByScheme[call.params.scheme];
    const payment = waitingPayments(call.world).findLast(({ channel }) => channel === code);
    return payment ? checkoutPage(call, payment) : notice(channelOf(code), 'Belum ada tagihan', 'Nothing to pay');
  },

  [`${pathOf('URL_WEBSITE')}/stores/:app`]: ({ params }: PageCall) =>
    notice({ ...anybody, name: params.app }, 'Di sini kamu mengunduh aplikasinya', 'This is where you get the app'),
};
