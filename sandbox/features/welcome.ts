/*
 * Supplies the slides of the welcome screen. Each answer joins a slide's own texts and picture
 * with the buttons and links that are the same on all of them.
 */
import { ok, settings, type Feature } from '../kit';
import { mediaPicture } from './media';

/**
 * Shown in this order. The field names go out unchanged: the Indonesian ones have no suffix, the
 * English ones end in _en.
 */
const slides = [
  {
    picture: 'welcome-number',
    field_title: 'Nomor baru, cara kamu',
    field_title_en: 'Your number, your way',
    body: 'Pilih sendiri nomor favoritmu, lalu racik paket yang pas buat kamu.',
    field_body_en: 'Pick a number you love, then build the package that fits you.',
  },
  {
    picture: 'welcome-delivery',
    field_title: 'SIM diantar ke rumah',
    field_title_en: 'Delivered to your door',
    body: 'Gak perlu antre. Tunggu di rumah, atau ambil di minimarket terdekat.',
    field_body_en: 'No queues. Wait for your SIM at home, or pick it up at a store nearby.',
  },
  {
    picture: 'welcome-rewards',
    field_title: 'Lebih dari kuota',
    field_title_en: 'More than just data',
    body: 'Dengar musik, main game, dan tukar poinmu dengan hadiah seru.',
    field_body_en: 'Listen to music, play games and swap your points for great rewards.',
  },
];

/**
 * Spread last into each slide, so a field added here would replace a slide's own field of the same
 * name.
 */
const onEverySlide = {
  button_cta_id: 'Beli SIM Kelvo',
  button_cta_en: 'Get a Kelvo SIM',
  button_return_user_id: 'Masuk',
  button_return_user_en: 'Log In',
  button_cta_web_id: '',
  button_cta_web_en: '',
  link_url_web: '',
  link_terms: `/${settings.ENDPOINT_TERM_CONDITION}`,
  link_privacy: `/${settings.ENDPOINT_PRIVACY_POLICY}`,
};

export const welcome: Feature = {
  open: {
    // Takes picture out of the rest so that the internal name isn't sent; it becomes the same
    // image address for both languages. The order is text counted from 1, so the slides get "1",
    // "2" and "3".
    getOnboardingData: call =>
      ok(
        slides.map(({ picture, ...texts }, index) => ({
          order: String(index + 1),
          image_id: mediaPicture(call, picture),
          image_en: mediaPicture(call, picture),
          ...texts,
          ...onEverySlide,
        })),
      ),
  },
};
