import type { BeyondTelcoShortcut, InsightLatestItem, SettingPage, SettingSection } from '@/store/slices/dashboard';

export type ServerUpdateCard = {
  icon: string;
  desc: string | false;
  type: string;
  title: string;
  order: number | string;
  image: string;
  plan_id: number | string;
  category: string;
  full_image: string;
  font_color: string;
  destination: string | false;
  campaign_desc: string;
  analytic_event: string;
  campaign_banner: string;
  campaign_button: string;
  background_color: string;
  campaign_end_date: string;
  is_full_image_view: boolean | '';
};

type Pairs<Name extends string> = Record<`${Name}_${'en' | 'id'}`, string>;

export type ServerSection = Pairs<'action_title' | 'section_title' | 'section_desc' | 'carding_title'> & {
  id: string;
  is_show_action: boolean;
  is_show_section: boolean;
  section_order: number;
  section_route: string;
  section_name: string;
  section_prefix: string;
  content_sharing: string[];
};

export type ServerPage = Pairs<'page_title'> & {
  id: string;
  bg_color: string;
  banner_color: string;
  banner_img: string;
  page_name: string;
  page_prefix: string;
  section_orders?: ServerSection[] | null;
};

export type ServerShortcut = {
  label: string;
  label_icon: string;
  label_color: string;
  image: string;
  destination: string;
  order: number | string;
  title: string;
  desc: string;
  type: string;
  is_new?: boolean | null;
};

export function cardOrder({ order }: Pick<ServerUpdateCard, 'order'>) {
  const whole = parseInt(String(order), 10);
  return Number.isNaN(whole) ? undefined : whole;
}

export const formatDashboardInsightLatest = (card: ServerUpdateCard, position: number): InsightLatestItem => ({
  id: String(position),
  icon: card.icon,
  desc: card.desc,
  type: card.type,
  title: card.title,
  order: cardOrder(card),
  image: card.image,
  planId: card.plan_id,
  category: card.category,
  fullImage: card.full_image,
  fontColor: card.font_color,
  destination: card.destination,
  campaignDesc: card.campaign_desc,
  analyticEvent: card.analytic_event,
  campaignBanner: card.campaign_banner,
  campaignButton: card.campaign_button,
  backgroundColor: card.background_color,
  campaignEndDate: card.campaign_end_date,
  isFullImageView: card.is_full_image_view,
});

export const formatSettingSection = (sections?: ServerSection[] | null): SettingSection[] =>
  (sections ?? []).map(section => ({
    isShowAction: section.is_show_action,
    isShowSection: section.is_show_section,
    sectionOrder: section.section_order,
    sectionRoute: section.section_route,
    actionTitle: { en: section.action_title_en, id: section.action_title_id },
    sectionName: section.section_name,
    sectionPrefix: section.section_prefix,
    sectionTitle: { en: section.section_title_en, id: section.section_title_id },
    sectionDesc: { en: section.section_desc_en, id: section.section_desc_id },
    cardingTitle: { en: section.carding_title_en, id: section.carding_title_id },
    contentSharing: section.content_sharing,
  }));

export const formatSettingPage = (page: ServerPage): SettingPage => ({
  bgColor: page.bg_color,
  bannerColor: page.banner_color,
  bannerImage: { uri: page.banner_img },
  pageName: page.page_name,
  pagePrefix: page.page_prefix,
  title: { en: page.page_title_en, id: page.page_title_id },
  sections: formatSettingSection(page.section_orders),
});

export const formatBeyondTelcoShortcut = (shortcut: ServerShortcut): BeyondTelcoShortcut => ({
  label: shortcut.label,
  labelIcon: shortcut.label_icon,
  labelColor: shortcut.label_color,
  image: shortcut.image,
  // Keeps the link pending for the screen that it leads to.
  destination: `${shortcut.destination}&skipClear=1`,
  order: shortcut.order,
  title: shortcut.title,
  desc: shortcut.desc,
  type: shortcut.type,
  isNew: shortcut.is_new ?? false,
});
