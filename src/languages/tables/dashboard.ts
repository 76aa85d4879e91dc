import type { TextTable } from '../entry';

export const dashboardTexts = {
  'lastUsageActivity.emptyState.title': {
    id: 'Ups, sepertinya kamu belum pernah melakukan panggilan atau SMS, nih…',
    en: "Oops, it looks like you've never made a call or SMS",
  },
  'lastUsageActivity.text.lastUpdate': { id: 'Terakhir Update: {date}', en: 'Last Updated: {date}' },
  'lastUsageActivity.content.callWithCredit': {
    id: '<p>Telfon selama <b>{duration}</b> di jam <b>{time}</b> ke nomor <b>{number}</b> pake pulsa sebanyak <b>{cost}</b> </p>',
    en: '<p>You called <b>{number}</b> for <b>{duration}</b> at <b>{time}</b> using <b>{cost}</b> of your phone credits',
  },
  'lastUsageActivity.content.callWithTopping': {
    id: '<p>Telfon selama <b>{duration}</b> di jam <b>{time}</b> ke nomor <b>{number}</b> pake kuota topping <b>{topping}</b></p>',
    en: '<p>You called <b>{number}</b> for <b>{duration}</b> at <b>{time}</b> using the <b>{topping}</b> topping</p>',
  },
  'lastUsageActivity.content.SMSWithPulsa': {
    id: '<p>SMS ke nomor <b>{number}</b> di jam <b>{time}</b> pake pulsa sebanyak <b>{cost}</b></p>',
    en: '<p>You sent a text to <b>{number}</b> at <b>{time}</b> using <b>{cost}</b> of your phone credits</p>',
  },
  'lastUsageActivity.content.SMSWithTopping': {
    id: '<p>SMS ke nomor <b>{number}</b> di jam <b>{time}</b> pake kuota topping <b>{topping}</b></p>',
    en: '<p>You sent a text to <b>{number}</b> at <b>{time}</b> using the <b>{topping}</b> topping</p>',
  },
} satisfies TextTable;
