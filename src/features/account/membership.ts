import type { Bilingual } from '@/store/shapes';
import type { LoyaltyBenefit, LoyaltyProfile, LoyaltyTier, TierBenefit } from '@/store/slices/loyalty';

export type ServerLoyaltyProfile = {
  title?: { id?: string; en?: string } | null;
  level?: string | number;
  exp_lv?: number;
  kcoin?: number;
  kstamp?: number;
  max_poin?: number;
  max_level?: number;
  start_coin?: number;
  end_coin?: number;
  level_up_coin?: number;
  expired_poin?: string;
  bg_image?: string;
  image_coin?: string;
  image_level?: string;
  image_perkora?: string;
  bg_img_level_up?: string;
  bg_img_dashboard?: string;
  img_extra_kuota?: string | null;
  background_color?: string;
  bg_color_profile?: string;
  progress_bar_color?: string;
  benefit?: LoyaltyBenefit[] | null;
};

const transformBenefitProfile = (benefits: ServerLoyaltyProfile['benefit']) =>
  Object.fromEntries((Array.isArray(benefits) ? benefits : []).map(benefit => [benefit.type, benefit]));

export function transformLoyaltyProfile(data: ServerLoyaltyProfile): LoyaltyProfile;
export function transformLoyaltyProfile(data?: ServerLoyaltyProfile | null): LoyaltyProfile | null;
export function transformLoyaltyProfile(data?: ServerLoyaltyProfile | null): LoyaltyProfile | null {
  if (!data) return null;
  return {
    title: { id: data.title?.id, en: data.title?.en },
    level: parseInt(String(data.level), 10),
    exp: data.exp_lv,
    kcoin: data.kcoin,
    kStamp: data.kstamp,
    maxPoin: data.max_poin,
    maxLevel: data.max_level,
    startCoin: data.start_coin,
    endCoin: data.end_coin,
    levelUpCoin: data.level_up_coin,
    expiredPoin: data.expired_poin,
    bgImage: data.bg_image,
    imageCoin: data.image_coin,
    imageLevel: data.image_level,
    imagePerkora: data.image_perkora,
    bgImageLevelUp: data.bg_img_level_up,
    bgImgDashboard: data.bg_img_dashboard,
    imageExtraKuota: data.img_extra_kuota ?? '',
    backgroundColor: data.background_color,
    bgColorProfile: data.bg_color_profile,
    progressBarColor: data.progress_bar_color,
    benefit: transformBenefitProfile(data.benefit),
  };
}

export type ServerTier = {
  title?: Partial<Bilingual> | string | null;
  level: string | number;
  current_tier?: boolean;
  benefit?: TierBenefit[] | null;
} & Partial<
  Record<'desc' | 'image_fullcolor' | 'image_greyscale' | 'background_color' | 'progress_bar_color', string> &
    Record<'start_coin' | 'end_coin' | 'kcoin_next_level', number>
>;

const transformBenefitTier = (benefits: ServerTier['benefit']) =>
  (benefits ?? []).map(benefit => ({ ...benefit, desc: benefit.description }));

export const transformListTier = (tier: ServerTier): LoyaltyTier => ({
  // A level that the level table lacks keeps the server's plain text.
  title: typeof tier.title === 'string' ? { id: tier.title, en: tier.title } : (tier.title ?? {}),
  level: parseInt(String(tier.level), 10),
  desc: tier.desc,
  startCoin: tier.start_coin,
  endCoin: tier.end_coin,
  currentTier: tier.current_tier,
  kcoinNextLevel: tier.kcoin_next_level,
  imageFullcolor: tier.image_fullcolor,
  imageGreyscale: tier.image_greyscale,
  backgroundColor: tier.background_color,
  progressBarColor: tier.progress_bar_color,
  benefit: transformBenefitTier(tier.benefit),
});
