import { ok, type Account, type Feature, type SignedInCall } from '../../kit';
import { lineOf } from '../line/state';
import { mediaPicture } from '../media';
import { amountDue, namedOrder, type Order } from '../orders/state';
import { bankOf } from './bank';
import { categoryTitles, channelCodes, channelOf, findChannel, type ChannelCode } from './channels';
import { danaOf } from './linkedWallet';

const categories = Object.keys(categoryTitles) as (keyof typeof categoryTitles)[];

/** Whether the channel takes orders of this kind, whatever their amount. */
export function isOffered(account: Account, order: Order, code: ChannelCode) {
  if (code === 'pulsa') {
    const buysCredit = order.items.some(item => item.plan_type === 'credit') && !order.gift;
    return account.account_status === 'activated' && !buysCredit;
  }
  if (order.gift?.is_credit_transfer) return false;
  if (order.kind === 'autorenewal') return code === 'dana';
  return code !== 'offline' || /booth/i.test(order.record.shipping_type ?? '');
}

function balanceOf(account: Account, code: ChannelCode) {
  if (code === 'pulsa') return lineOf(account).credit;
  return code === 'dana' && danaOf(account).isLinked ? danaOf(account).balance : undefined;
}

function method(call: SignedInCall, order: Order, code: ChannelCode) {
  const { world, account, inLanguage } = call;
  const { name, category, about, minimum } = channelOf(code);
  const { maintenance, promo } = bankOf(world);
  const [caption_id, caption_en] = categoryTitles[category];
  const balance = balanceOf(account, code);
  return {
    type: code,
    payment_type: category,
    name: inLanguage(name, channelOf(code).englishName ?? name),
    image: mediaPicture(call, `pay-${code}`),
    description: `<p>${inLanguage(...about)}</p>`,
    short_description: '',
    url: call.addressOf('getPaymentUrl', code),
    order: channelCodes.indexOf(code) + 1,
    category: { name: category, caption_id, caption_en },
    category_order: categories.indexOf(category) + 1,
    is_maintenance: maintenance.includes(code),
    is_error: false,
    minimum_payment: minimum,
    is_promo: promo === code,
    ...(promo === code && { promo_text: 'Promo', promo_banner_color: '#c2530a' }),
    ...(category === 'va' && { group_name: 'va' }),
    ...(balance !== undefined && { balance, is_balance_sufficient: balance >= amountDue(order) }),
  };
}

function methodsFor(call: SignedInCall) {
  const order = namedOrder(call);
  return channelCodes
    .filter(code => isOffered(call.account, order, code) && channelOf(code).minimum <= amountDue(order))
    .map(code => method(call, order, code));
}

function list(call: SignedInCall) {
  const asked = call.query.payment_type;
  const offered = methodsFor(call).filter(({ type }) => !asked || type === asked);
  const groups = categories
    .map(category => ({
      category,
      title_id: categoryTitles[category][0],
      title_en: categoryTitles[category][1],
      payment: offered.filter(entry => entry.category.name === category),
    }))
    .filter(({ payment }) => payment.length > 0);
  if (call.headers.type === 'category') return ok(groups);

  const banks = groups.find(({ category }) => category === 'va');
  return ok({
    ...Object.fromEntries(offered.filter(entry => !entry.group_name).map(entry => [entry.type, entry])),
    ...(banks && {
      va: {
        group_icon: mediaPicture(call, 'pay-va'),
        group_title_id: banks.title_id,
        group_title_en: banks.title_en,
        data: banks.payment,
      },
    }),
  });
}

export const methods: Feature['signedIn'] = {
  getPaymentList: list,
  getPaymentListAutorenewal: list,

  getPaymentLast(call) {
    const { account } = call;
    const order = namedOrder(call);
    const last = danaOf(account).isPreferred ? 'dana' : findChannel(lineOf(account).history[0]?.method);
    return ok({
      last_payment: last && isOffered(account, order, last) ? method(call, order, last) : null,
      default_payment: methodsFor(call)[0] ?? null,
    });
  },
};
