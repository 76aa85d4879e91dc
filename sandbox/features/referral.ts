/*
 * Serves the texts and pictures of the referral programme, checks a referral code and takes one
 * off an order. The content and the code check are open to callers who are not signed in, while
 * removing a code needs an account's order. The check uses two of the same texts to name the
 * bonus.
 */
import { ok, pathOf, refuse, type Feature } from '../kit';
import { mediaPicture } from './media';
import { namedOrder } from './orders/state';

/**
 * The keys are the field names of the answer, with _id for Indonesian and _en for English.
 * {packageName} goes out unfilled.
 */
const texts = {
  share_message_id: 'Yuk pakai Kelvo! Daftar lewat link ini dan dapat bonus 5 GB: ',
  share_message_en: 'Come and join Kelvo! Sign up with this link and get 5 GB extra: ',
  referral_code_title_id: 'Ajak teman, dapat kuota',
  referral_code_title_en: 'Invite a friend, get data',
  referral_code_desc_id: 'Kalian berdua dapat 5 GB begitu SIM temanmu aktif.',
  referral_code_desc_en: "You both get 5 GB once your friend's SIM is active.",
  refee_headline_id: 'Temanmu ngajak kamu ke Kelvo',
  refee_headline_en: 'A friend invites you to Kelvo',
  refee_subheadline_id: 'Pesan SIM pertamamu dan dapat bonus 5 GB.',
  refee_subheadline_en: 'Order your first SIM and get 5 GB extra.',
  referral_expired_title_id: 'Bonus {packageName} sudah berakhir',
  referral_expired_title_en: 'The {packageName} bonus has ended',
  referral_expired_desc_id: 'Tenang, masih banyak paket seru buat kamu.',
  referral_expired_desc_en: 'There are still plenty of great packages for you.',
  gimmick_message_id: 'Bonus 5 GB',
  gimmick_message_en: '5 GB bonus',
};

export const referral: Feature = {
  signedIn: {
    getRemoveReferral(call) {
      const order = namedOrder(call);
      // Once an order is no longer open, its referral code stays.
      if (!order.referralCode || order.state !== 'open') return refuse('no referral can be removed from this order');
      // Code and bonus are cleared together, so the order does not keep a bonus amount without the
      // code it came from.
      Object.assign(order, { referralCode: null, bonusAmount: 0 });
      return ok();
    },
  },
  open: {
    getReferralContent: call =>
      ok({
        ...texts,
        is_expired: '0',
        share_url: `${call.origin}${pathOf('URL_WEBSITE')}/deeplink?code=`,
        referral_onboarding_image: mediaPicture(call, 'welcome-rewards'),
        refee_image_mobile: mediaPicture(call, 'welcome-rewards'),
        referral_expired_image_mobile: mediaPicture(call, 'welcome-number'),
      }),

    // The code is tested for being present first; a missing one would otherwise match an account
    // that has no referral code either.
    referralCheckCode: ({ world, body }) =>
      body.referral_code && world.accounts.all.some(account => account.referral_code === body.referral_code)
        ? ok({ benefit_type: '0', name_id: texts.gimmick_message_id, name_en: texts.gimmick_message_en, price: 0 })
        : refuse('referral code is invalid'),
  },
};
