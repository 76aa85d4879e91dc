import type { GalleryPlace, Places } from '../support/places';

const sample = (name: string, shows: string): GalleryPlace => ({
  gallery: 'paymentPages',
  shows,
  open: ({ page }) => page.getByTestId(`show-${name}`).click(),
});

const openedUp = (name: string): GalleryPlace => ({
  gallery: 'paymentPages',
  shows: 'PaymentDetail',
  async open({ page }) {
    await page.getByTestId(`show-${name}`).click();
    await page.getByTestId('DetailPaymentId').click();
    await page.getByTestId('PaymentDetail').scrollIntoViewIfNeeded();
  },
});

export const places: Places = {
  maintenance: {
    route: 'PAYMENTMAINTENANCE',
    params: { type: 'PAYMENT_INDOMARET_MAINTENANCE' },
    shows: 'PaymentFailed',
    silence: 'the order is for the payment page, which asks again',
  },
  virtualAccount: sample('virtualAccount', 'AccountNumber'),
  jenius: sample('jenius', 'AccountNumber'),
  outlet: sample('outlet', 'QrCode'),
  retailink: sample('retailink', 'QrCode'),
  alfamart: openedUp('alfamart'),
  indomaret: sample('indomaret', 'Barcode'),
  payAtBooth: sample('payAtBooth', 'QrCode'),
  dana: openedUp('dana'),
  subscribed: sample('subscribed', 'PaymentSuccessRenew'),
  joined: openedUp('joined'),
  boothNewSim: sample('boothNewSim', 'QrCode'),
  alfamartWaiting: sample('alfamartWaiting', 'PickupPlace'),
  alfamartReady: sample('alfamartReady', 'PickupCode'),
  indomaretWaiting: sample('indomaretWaiting', 'PickupPlace'),
  indomaretReady: sample('indomaretReady', 'PickupCode'),
  failed: sample('failed', 'PaymentFailed'),
  stillLoading: sample('stillLoading', 'PaymentLoading'),
};
