/*
 * Builds the answer with the wording, pictures and link of the referral programme. The texts are
 * written as pairs of languages and spread out once, when the module loads, into the separate
 * fields that the app receives. referralContent then adds what depends on the request or the
 * world, such as the addresses and whether the programme has ended.
 */
import { ok, pathOf, type Call } from '../../kit';
import type { Words } from '../catalogue/types';
import { mediaPicture } from '../media';
import { BONUS_GB, bonusName, programmeOf } from './state';

/**
 * With BONUS_GB at 5 this reads '5 GB'. The texts below take the amount from here or from
 * bonusName, so a change of the constant reaches them together.
 */
const bonus = `${BONUS_GB} GB`;

/**
 * Each pair holds Indonesian first and English second; swapping them would put the words under the
 * wrong language, as the position alone decides. {packageName} is sent as it stands and not filled
 * in here.
 */
const texts: Record<string, Words> = {
  share_message: [
    `Yuk pakai Kelvo! Daftar lewat link ini dan dapat bonus ${bonus}:`,
    `Come and join Kelvo! Sign up with this link and get ${bonus} extra:`,
  ],
  referral_code_title: bonusName,
  referral_code_desc: [
    `Kalian berdua dapat ${bonus} begitu SIM temanmu aktif.`,
    `You both get ${bonus} once your friend's SIM is active.`,
  ],
  refee_headline: ['Temanmu ngajak kamu ke Kelvo', 'A friend invites you to Kelvo'],
  refee_subheadline: [`Pesan SIM pertamamu dan dapat bonus ${bonus}.`, `Order your first SIM and get ${bonus} extra.`],
  referral_expired_title: ['Yah, {packageName} sudah berakhir', 'Sorry, the {packageName} has ended'],
  referral_expired_desc: [
    'Tenang, masih banyak paket seru buat kamu.',
    'There are still plenty of great packages for you.',
  ],
  gimmick_message: bonusName,
  popup_title: [`Bonus ${bonus} udah nunggu`, `Your ${bonus} bonus is waiting`],
  popup_message: [
    'Pilih paketmu dulu. Bonusnya masuk ke Reward Saya begitu SIM kamu aktif.',
    'Pick your package first. The bonus arrives in My Rewards once your SIM is active.',
  ],
  footer_roduz_text: ['Bonus dari temanmu:', 'A bonus from your friend:'],
  insight_headline: [`Ajak teman, kalian berdua dapat ${bonus}`, `Invite a friend and you both get ${bonus}`],
  redeem_title: ['{packageName} siap ditukar', '{packageName} is ready'],
  redeem_description: [
    'Makasih udah bareng Kelvo. Masa aktif kuotanya mulai begitu kamu tukar.',
    'Thanks for being with Kelvo. The data runs from the moment you redeem it.',
  ],
  redeem_popup_title: ['Tukar bonus sekarang?', 'Redeem your bonus now?'],
  redeem_popup_description: ['Kamu bakal dapat: {packageName}.', 'You will get: {packageName}.'],
  redeem_success_title: ['Yeay, bonusmu udah aktif!', 'Yay, your bonus is active!'],
  redeem_success_description: ['{packageName} udah masuk ke nomor kamu.', '{packageName} is now on your number.'],
};

/**
 * One entry becomes two fields: popup_title turns into popup_title_id and popup_title_en. A new
 * text therefore needs just its stem and its pair above.
 */
const inBothLanguages = Object.entries(texts).flatMap(([stem, [id, en]]) => [
  [`${stem}_id`, id],
  [`${stem}_en`, en],
]);

/**
 * The state of the programme is read on each call, so ending it shows in the next answer without a
 * restart. It goes out as the text '1' or '0', not as a boolean. The share link stops after
 * 'code=' and carries no code itself.
 */
export const referralContent = (call: Call) =>
  ok({
    ...Object.fromEntries(inBothLanguages),
    is_expired: programmeOf(call.world).hasEnded ? '1' : '0',
    share_url: `${call.origin}${pathOf('URL_WEBSITE')}/deeplink?code=`,
    referral_quota_value: bonus,
    refee_image_mobile: mediaPicture(call, 'welcome-rewards'),
    popup_image_mobile_v2: mediaPicture(call, 'welcome-rewards'),
    referral_expired_image_mobile: mediaPicture(call, 'welcome-number'),
    redeem_image_mobile: mediaPicture(call, 'welcome-rewards'),
    redeem_success_image_mobile: mediaPicture(call, 'welcome-rewards'),
  });
