/*
 * Turns a slide as the server sends it into the shape that the store keeps. Null and missing texts
 * become empty ones, so readers need no null checks.
 */
import { CONST } from '@/config/CONST';
import type { Bilingual } from '@/store/shapes';
import type { OnboardingItem } from '@/store/slices/onboarding';

export type ServerSlide = Record<string, string | null | undefined>;

const both = (id?: string | null, en?: string | null): Bilingual => ({ id: id ?? '', en: en ?? '' });

/**
 * The path follows the language directly, so it must bring its own slash: "/terms" ends in
 * /id/terms and /en/terms. An empty path counts as none, and then both languages share one
 * address.
 */
const sitePage = (path: string | null | undefined, otherwise: string) =>
  path ? both(`${CONST.url.cms}/id${path}`, `${CONST.url.cms}/en${path}`) : both(otherwise, otherwise);

/** Without a link from the server, the legal pages are those that the app knows itself. */
export const linksOf = (slide: ServerSlide = {}): OnboardingItem['links'] => ({
  exchangeCodeUrl: slide.link_url_web ?? '',
  tnc: sitePage(slide.link_terms, CONST.url.termCondition),
  privacy: sitePage(slide.link_privacy, CONST.url.privacyPolicy),
});

/**
 * The order comes as text: "3" gives 3, and a missing or unreadable one gives 0, since NaN would
 * upset the sorting of the slides.
 */
export const transformSlide = (slide: ServerSlide): OnboardingItem => ({
  order: parseInt(slide.order ?? '', 10) || 0,
  image: `${CONST.url.cms}/${slide.field_image_intro ?? ''}`,
  images: both(slide.image_id, slide.image_en),
  bgColor: slide.background_color ?? '',
  title: both(slide.field_title, slide.field_title_en),
  desc: both(slide.body, slide.field_body_en),
  button: {
    userNew: both(slide.button_cta_id, slide.button_cta_en),
    userReturn: both(slide.button_return_user_id, slide.button_return_user_en),
    exchangeCode: both(slide.button_cta_web_id, slide.button_cta_web_en),
  },
  links: linksOf(slide),
});
