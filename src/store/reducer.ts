import { combineReducers } from 'redux';
import { build } from '@/config/build';
import { CLEAR_PERSONAL_DATA, LOGOUT, SWITCH_USER, type PlainAction } from './createSlice';
import { BEGIN_ERRAND, inViewOf, TAKE_UP_ERRAND, withNewErrand } from './errandRecords';
import { deepFreeze } from './freeze';
import activation from './slices/activation';
import analytic from './slices/analytic';
import api from './slices/api';
import auth from './slices/auth';
import autorenewal from './slices/autorenewal';
import campaign from './slices/campaign';
import comic from './slices/comic';
import contact from './slices/contact';
import dashboard from './slices/dashboard';
import deeplink from './slices/deeplink';
import ewallet from './slices/ewallet';
import faq from './slices/faq';
import feedback from './slices/feedback';
import flashsale from './slices/flashsale';
import game from './slices/game';
import gifting from './slices/gifting';
import insight from './slices/insight';
import kelvospace from './slices/kelvospace';
import kstamp from './slices/kstamp';
import lastusage from './slices/lastusage';
import lbo from './slices/lbo';
import livechat from './slices/livechat';
import location from './slices/location';
import logistic from './slices/logistic';
import loyalty from './slices/loyalty';
import mixtape from './slices/mixtape';
import modal from './slices/modal';
import movie from './slices/movie';
import network from './slices/network';
import news from './slices/news';
import nontelco from './slices/nontelco';
import notification from './slices/notification';
import onboarding from './slices/onboarding';
import order from './slices/order';
import payment from './slices/payment';
import paymentChanges from './slices/paymentChanges';
import phone from './slices/phone';
import pickup from './slices/pickup';
import planRemaining from './slices/planRemaining';
import podcast from './slices/podcast';
import popup from './slices/popup';
import products from './slices/products';
import profile from './slices/profile';
import rating from './slices/rating';
import referral from './slices/referral';
import rereve from './slices/rereve';
import setting from './slices/setting';
import simcard from './slices/simcard';
import skeleton from './slices/skeleton';
import speedtest from './slices/speedtest';
import survey from './slices/survey';
import ticket from './slices/ticket';
import toast from './slices/toast';
import transaction from './slices/transaction';
import video from './slices/video';
import voucher from './slices/voucher';

const sliceReducers = {
  api: api.reducer,
  faq: faq.reducer,
  lbo: lbo.reducer,
  auth: auth.reducer,
  game: game.reducer,
  news: news.reducer,
  order: order.reducer,
  comic: comic.reducer,
  modal: modal.reducer,
  toast: toast.reducer,
  movie: movie.reducer,
  popup: popup.reducer,
  phone: phone.reducer,
  video: video.reducer,
  survey: survey.reducer,
  pickup: pickup.reducer,
  rating: rating.reducer,
  ticket: ticket.reducer,
  rereve: rereve.reducer,
  kstamp: kstamp.reducer,
  ewallet: ewallet.reducer,
  insight: insight.reducer,
  payment: payment.reducer,
  setting: setting.reducer,
  contact: contact.reducer,
  gifting: gifting.reducer,
  loyalty: loyalty.reducer,
  profile: profile.reducer,
  voucher: voucher.reducer,
  simcard: simcard.reducer,
  podcast: podcast.reducer,
  mixtape: mixtape.reducer,
  network: network.reducer,
  campaign: campaign.reducer,
  deeplink: deeplink.reducer,
  products: products.reducer,
  location: location.reducer,
  logistic: logistic.reducer,
  feedback: feedback.reducer,
  livechat: livechat.reducer,
  analytic: analytic.reducer,
  referral: referral.reducer,
  skeleton: skeleton.reducer,
  kelvospace: kelvospace.reducer,
  dashboard: dashboard.reducer,
  flashsale: flashsale.reducer,
  lastusage: lastusage.reducer,
  speedtest: speedtest.reducer,
  activation: activation.reducer,
  onboarding: onboarding.reducer,
  autorenewal: autorenewal.reducer,
  transaction: transaction.reducer,
  notification: notification.reducer,
  planRemaining: planRemaining.reducer,
  paymentChanges: paymentChanges.reducer,
  nontelco: nontelco.reducer,
};

type State = { [Key in keyof typeof sliceReducers]: ReturnType<(typeof sliceReducers)[Key]> };

const combined = combineReducers(sliceReducers);

function withoutUser(state: State): State {
  const { auth, setting, deeplink } = state;
  const emptied = combined(combined(state, { type: LOGOUT }), { type: CLEAR_PERSONAL_DATA });
  return { ...emptied, auth, setting, deeplink };
}

// The local build counts too: the journeys run against it.
const isGuarded = __DEV__ || build.ENVIRONMENT === 'LOCAL';

function reduceInView(state: State, action: PlainAction): State {
  if (action.type === SWITCH_USER) return withoutUser(state);
  if (action.type === BEGIN_ERRAND) return withNewErrand(action.value as number, state);
  if (action.type === TAKE_UP_ERRAND) return inViewOf(action.value as number, state);
  return combined(state, action);
}

function reduceFor(errand: number, state: State, action: PlainAction): State {
  const next = reduceInView(inViewOf(errand, state), action);
  const changesView = action.type === BEGIN_ERRAND || action.type === TAKE_UP_ERRAND;
  return changesView ? next : inViewOf(state.payment.errands.inView, next);
}

export function reducer(state: State | undefined, action: PlainAction): State {
  const next = state
    ? reduceFor(action.errand ?? state.payment.errands.inView, state, action)
    : combined(state, action);
  return isGuarded ? deepFreeze(next) : next;
}
