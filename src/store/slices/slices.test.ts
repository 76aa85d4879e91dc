import { aPackage, aTopping, localCampaign } from '@test/products';
import { sampleAddress, sampleGoodsLine } from '@test/orderSamples';
import { BYO_PACKAGE, PROMO_PACKAGE, RECOMMENDATION_PACKAGE } from '@/utils/constants';
import * as a from '@/indexes/actionIndex';
import type { PlainAction } from '../createSlice';
import { reducer } from '../reducer';
import type { RootState } from '../types';

type Case = [name: string, steps: PlainAction[], read: (state: RootState) => unknown, expected: unknown];

const start = reducer(undefined, { type: 'START' });
const after = (...steps: PlainAction[]) => steps.reduce(reducer, start);

function check(title: string, cases: Case[]) {
  describe(title, () =>
    it.each(cases)('%s', (_, steps, read, expected) => expect(read(after(...steps))).toEqual(expected)),
  );
}

const confirm = () => {};
const question = {
  isShow: true,
  title: 'Buy?',
  customImage: 'cart.png',
  onPressLeft: confirm,
  onPressRight: confirm,
  onPressClose: confirm,
  onPressLink: confirm,
  _renderer: () => null,
  footerView: () => null,
  alwaysShow: true,
  isHideLeftButton: true,
};

describe('popup', () => {
  it.each([
    ['one that shows', [a.setPopUp({ isShow: true, desc: 'Failed' })]],
    ['one that was only hidden', [a.setPopUp({ isShow: false }), a.setPopUp({ isShow: true })]],
    ['one it replaces by title alone', [a.setPopUp({ title: 'Failed', onPressRight: undefined })]],
  ])('takes the picture but no behaviour from %s', (_, steps) => {
    expect(after(a.setPopUp(question), ...steps).popup).toMatchObject({
      isShow: true,
      customImage: 'cart.png',
      onPressLeft: null,
      onPressRight: null,
      onPressClose: null,
      onPressLink: null,
      _renderer: null,
      footerView: null,
      alwaysShow: undefined,
      isHideLeftButton: undefined,
    });
  });

  it('keeps its behaviour when a request only amends it', () => {
    expect(after(a.setPopUp(question), a.setPopUp({ desc: 'Rp 10.000' })).popup).toMatchObject(question);
  });
});

check('HTTP-error popup', [
  [
    'drops the popup it replaces',
    [a.setPopUp(question), a.setPopUpErrorHTTP(503)],
    s => s.popup,
    { ...start.popup, isShow: true, httpErrorCode: 503 },
  ],
  [
    'is the generic popup without a status',
    [a.setPopUpErrorHTTP(undefined)],
    s => s.popup,
    after(a.setDefaultPopup()).popup,
  ],
  [
    'gives way to a request with its own title',
    [a.setPopUpErrorHTTP(429), a.setPopUp({ isShow: true, title: 'Sold out' })],
    s => s.popup.httpErrorCode,
    null,
  ],
  [
    'stays for a request without one',
    [a.setPopUpErrorHTTP(429), a.setPopUp({ isShow: true })],
    s => s.popup.httpErrorCode,
    429,
  ],
]);

const shownModal = ({ modal }: RootState) => modal.isShow && modal.content;

check('modal slot', [
  ['the end of loading hides the loading cover', [a.setLoading(true), a.setLoading(false)], shownModal, false],
  ['and the payment cover', [a.changeModalOVO(true), a.setLoading(false)], shownModal, false],
  [
    'but never a mission popup',
    [a.setLoading(true), a.setModalMission(true), a.setLoading(false)],
    shownModal,
    'PopupMission',
  ],
  ['which its own request hides', [a.setModalMission(true), a.setModalMission(false)], shownModal, false],
]);

it.each([
  ['a repeated toast', 'toast', a.showToast({ title: 'Copied' }), []],
  ['a toast hidden and shown again before a redraw', 'toast', a.showToast({ title: 'Copied' }), [a.hideToast()]],
  ['a repeated loading request', 'modal', a.setLoading(true), []],
] as const)('%s can be told from the one before', (_, name, request, between) => {
  expect(after(request, ...between, request)[name].requestId).not.toBe(after(request)[name].requestId);
});

check('toast', [
  [
    'merges over one that shows',
    [a.showToast({ duration: 3000 }), a.showToast({ title: 'B' })],
    s => s.toast.duration,
    3000,
  ],
  [
    'starts afresh after a hide',
    [a.showToast({ duration: 3000 }), a.hideToast(), a.showToast({ title: 'B' })],
    s => s.toast.duration,
    500,
  ],
]);

const one = (price: number) => ({ data: { 7: true }, price });
const goods = { data: { 9: sampleGoodsLine(9) }, price: 80_000 };
const courier = { delivery: { address: sampleAddress, logistic: {} }, price: 12_000 };
const outlet = { id: 'A1' };

check('order', [
  [
    'a group writes its own price and keeps the others',
    [a.orderPackage(one(50)), a.orderCredit(one(10)), a.setBonusPrice(1)],
    s => s.order.draft.price,
    { bundle: 50, credits: 10, bonus: 1 },
  ],
  [
    'the cart prices `credit` under `credits`',
    [a.setOrderCreditToCart(one(10))],
    s => s.order.cart,
    { ...start.order.cart, credit: { 7: true }, price: { credits: 10 } },
  ],
  [
    'a whole draft replaces the prices',
    [a.orderAddOn(one(5)), a.setOrder({ price: { bundle: 0 } })],
    s => s.order.draft.price,
    { bundle: 0 },
  ],
  [
    'clearing the draft keeps the goods alone',
    [a.orderPackage(one(50)), a.orderNonTelco(goods), a.setOrder({ orderId: '1' }), a.clearOrderDraft()],
    s => s.order.draft,
    { ...start.order.draft, nontelco: goods.data, price: { nontelco: 80_000 } },
  ],
  [
    'clearing a cart without goods prices them 0',
    [a.setOrderBundleToCart(one(50)), a.clearCart()],
    s => s.order.cart,
    { ...start.order.cart, price: { nontelco: 0 } },
  ],
  [
    'an ended flash sale leaves cart and draft, with its prices',
    [
      a.orderAddOn(one(5)),
      a.setOrderPackageFS(one(30)),
      a.setOrderAddonFS(one(3)),
      a.setOrderBundleFSToCart(one(30)),
      a.setOrderAddonFSToCart(one(3)),
      a.clearOrderFS(),
    ],
    s => [s.order.draft, s.order.cart],
    [
      { ...start.order.draft, addon: { 7: true }, price: { addon: 5, bundleFS: 0, addonFS: 0 } },
      { ...start.order.cart, price: { bundleFS: 0, addonFS: 0 } },
    ],
  ],
  [
    'pickup drops the courier and its cost',
    [a.orderDelivery(courier), a.setOrderPickup(outlet)],
    s => s.order.draft,
    { ...start.order.draft, pickup: outlet, price: { logistic: 0 } },
  ],
  [
    'a courier drops the pickup',
    [a.setOrderPickup(outlet), a.orderDelivery(courier)],
    s => s.order.draft,
    { ...start.order.draft, delivery: courier.delivery, price: { logistic: 12_000 } },
  ],
  [
    'the payment is built up',
    [a.setOrderPayment({ type: 'va', vaNumber: '88' }), a.setOrderPayment({ type: '' })],
    s => s.order.draft.payment,
    { type: '', vaNumber: '88' },
  ],
  [
    'a cleared gift has no kind',
    [a.setPhoneGift('0851'), a.clearDetailGift()],
    s => s.order,
    { ...start.order, giftType: '' },
  ],
]);

const catalogue = a.setBundleData({
  1: aPackage({ isPromo: true }),
  2: aPackage({ isBYOP: true }),
  3: aPackage({ isRecommendation: true }),
});
const packageIds = (state: RootState) => Object.keys(state.products.bundleData).join();

check('catalogue', [
  ['clears the promo list', [catalogue, a.clearPackageList(PROMO_PACKAGE)], packageIds, '2,3'],
  ['clears the self-built package', [catalogue, a.clearPackageList(BYO_PACKAGE)], packageIds, '1,3'],
  [
    'clears recommendations, not the self-built package',
    [catalogue, a.clearPackageList(RECOMMENDATION_PACKAGE)],
    packageIds,
    '1,2',
  ],
  [
    'lays new values over the self-built package',
    [catalogue, a.setBYOPData({ planId: 2, data: { price: 9 } })],
    s => s.products.bundleData[2],
    aPackage({ isBYOP: true, price: 9 }),
  ],
  [
    'adds local offers, the later campaign winning',
    [
      catalogue,
      a.setLboDataToBundleData({
        packageList: [aPackage({ id: 4 })],
        toppingList: [1, 2].map(price => ({ ...localCampaign, data: { 8: aTopping({ price }) } })),
      }),
    ],
    s => [packageIds(s), s.products.addonData],
    ['1,2,3,4', { 8: aTopping({ price: 2 }) }],
  ],
  [
    'opens the sheet without the last handlers',
    [a.setProductDetail({ onPressPrimary: confirm }), a.setProductDetail({ type: 'nontelco' })],
    s => s.products.detail,
    { show: true, type: 'nontelco' },
  ],
]);

check('other slices', [
  [
    'a cleared profile keeps the language',
    [a.setLanguage('en'), a.setAuthToken('t'), a.clearProfile()],
    s => s.profile,
    { ...start.profile, languagePreference: 'en' },
  ],
  [
    'an unread count may be a text',
    [a.setNotificationTransaction({ totalUnreadNotification: '3' }), a.setHasUnreadNotification()],
    s => s.notification.isUnreadNotification,
    true,
  ],
  [
    'or missing',
    [a.setNotificationData({ totalUnreadNotification: undefined }), a.setHasUnreadNotification()],
    s => s.notification.isUnreadNotification,
    false,
  ],
  [
    'the update flags exclude each other',
    [a.setForceUpdateStatus(true), a.setOptionalUpdate(true)],
    s => s.setting.isForceUpdate,
    false,
  ],
  [
    'a closed binding prompt forgets its content',
    [
      a.setSocmedBinding({ isShowModal: true, onPress: confirm }),
      a.setSocmedBinding({ isShowModal: false, content: 'x' }),
    ],
    s => s.setting.socmedBinding,
    start.setting.socmedBinding,
  ],
  [
    'a closed chat forgets its address',
    [a.setLiveChatUri('u'), a.toggleChat(), a.toggleChat()],
    s => s.livechat,
    start.livechat,
  ],
  [
    'a true position ends the mocked mark',
    [a.setCurrentLocation({ city: 'Bogor', mocked: true }), a.setCurrentLocation({ mocked: false })],
    s => s.lbo.currentLocation,
    { city: 'Bogor', latitude: '', longitude: '', mocked: false },
  ],
  [
    'a balance makes its wallet entry',
    [a.setEwalletList({}), a.setDanaBalance(5)],
    s => s.ewallet.ewalletList,
    { dana: { balance: 5 } },
  ],
  [
    'a payload sets one loading flag',
    [a.setDashboardLoading('insightLatest', true)],
    s => s.dashboard.loading,
    { insightLatest: true, beyondTelcoShortcuts: false },
  ],
  [
    'pages are appended',
    [
      a.setRewardByCategory([a.transformItemValueReward({ package_id: 1 })]),
      a.setRewardByCategory([a.transformItemValueReward({ package_id: 2 })]),
    ],
    s => s.loyalty.rewardByCategory.map(reward => reward.packageId),
    [1, 2],
  ],
  [
    'only the named fields are copied',
    [{ type: 'SET_REFERRAL_HISTORY', value: { totalUsed: 2, lastPage: 9 } }],
    s => [s.referral.totalUsed, s.referral.lastPage],
    [2, 1],
  ],
  [
    'a like is taken back',
    [a.setDetailChapter({ is_like: true, total_like: 10 }), a.setLikeComic()],
    s => s.comic.chapter,
    { is_like: false, total_like: 9 },
  ],
  ['a first like counts from nothing', [a.setLikeComic()], s => s.comic.chapter, { is_like: true, total_like: 1 }],
]);
