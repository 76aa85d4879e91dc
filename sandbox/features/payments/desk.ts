import { html, nameOf, redirect, serverTime, type Feature, type World } from '../../kit';
import { shipmentCards } from '../shipments/desk';
import { simTicketCards } from '../simRequest/desk';
import { problemCards } from '../tickets/desk';
import {
  canAfford,
  cancel,
  chargesOf,
  findPayment,
  letExpire,
  pay,
  payerOf,
  waitingPayments,
  type Payment,
} from './bank';
import { channelOf, rupiah } from './channels';
import { partnerPage, row, standInNote } from './look';

const deeds = new Map([
  ['pay', pay],
  ['cancel', cancel],
  ['expire', letExpire],
]);

const waitingCard = (world: World, payment: Payment) =>
  html`<form class="card" method="post" action="/desk/${payment.code}">
    <p class="soft">${channelOf(payment.channel).name} · ${nameOf(payerOf(world, payment))}</p>
    <p class="amount">${rupiah(payment.amount)}</p>
    ${row('Order', payment.orderId)} ${row('Code', payment.code)}
    ${row('Until', `${serverTime(payment.expiresAt)} WIB`)}
    ${canAfford(world, payment) ? html`<button name="deed" value="pay">Pay</button>` : ''}
    <div class="pair">
      <button name="deed" value="cancel" class="quiet">Decline</button>
      <button name="deed" value="expire" class="quiet">Expire</button>
    </div>
  </form>`;

const nothingWaits = html`<div class="card centred">
  <h2>Nothing is waiting</h2>
  <p class="soft">Payments, parcels, SIM requests and reports from the app show up here.</p>
</div>`;

export const desk: Feature['pages'] = {
  '/desk'({ world }) {
    const waiting = [
      ...waitingPayments(world)
        .map(payment => waitingCard(world, payment))
        .reverse(),
      ...shipmentCards(world),
      ...simTicketCards(world),
      ...problemCards(world),
    ];
    const charges = chargesOf(world).map(({ orderId, channel, amount }) =>
      row(`${channelOf(channel).name} · ${orderId}`, rupiah(amount)),
    );
    return partnerPage(
      { name: 'Service desk', colour: '#1d2340' },
      html`<main>
          ${waiting.length > 0 ? waiting : nothingWaits}
          ${
            charges.length > 0
              ? html`<div class="card">
                  <h2>Money taken</h2>
                  ${charges.reverse()}
                </div>`
              : ''
          }
        </main>
        ${standInNote(true)}
        <script>
          setInterval(async () => {
            const fresh = new DOMParser().parseFromString(await (await fetch('/desk')).text(), 'text/html');
            const [shown, latest] = [document, fresh].map(each => each.querySelector('main'));
            if (shown.innerHTML !== latest.innerHTML) shown.replaceWith(latest);
          }, 1000);
        </script>`,
    );
  },

  'POST /desk/:code'({ world, params, body }) {
    const payment = findPayment(world, params.code);
    if (payment) deeds.get(String(body.deed))?.(world, payment);
    return redirect('/desk');
  },
};
