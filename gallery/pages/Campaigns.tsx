/*
 * Shows the discover feature's spare cards: the campaign banner, article cards, a news card and
 * the promotion list. The article and banner start as raw records and pass through the app's own
 * formatters when the module loads, while the promotions are written in the shape the list takes.
 * The current language picks the texts.
 */
import { METRICS, ScrollView } from '@/components';
import { transformerArticles } from '@/features/discover/articles/records';
import { formatCampaignBanner } from '@/features/discover/campaigns/records';
import { BannerCampaign } from '@/spare/discover/BannerCampaign';
import { CardDiscover } from '@/spare/discover/CardDiscover';
import { CardNews } from '@/spare/discover/CardNews';
import { CardVXQ } from '@/spare/discover/CardVXQ';
import { PromoList } from '@/spare/discover/PromoList';
import { useLanguage } from '@/store/hooks';
import { Specimen } from '../Specimen';

/**
 * 'package-payday' becomes '/media/package-payday.png'. The banner and the promotion use that path
 * as it is; the article puts '/..' in front.
 */
const picture = (name: string) => `/media/${name}.png`;

/**
 * The content has a heading, a paragraph with bold text and then a second short paragraph. That
 * last one matters: without it, a card that stops after the first paragraph would look the same as
 * one that shows everything.
 */
const [article] = transformerArticles([
  {
    id: '1',
    article_title_id: 'Sehari di Bandung, naik kereta',
    article_title_en: 'A day in Bandung, by train',
    article_content_id:
      '<h2>Sabtu</h2><p>Berangkat <strong>subuh</strong>, pulang malam, gak perlu hotel. Bandung cukup dekat untuk jadi rencana hari Sabtu.</p><p>Lagi</p>',
    article_content_en:
      '<h2>Saturday</h2><p>Leave at <strong>dawn</strong>, be back at night, no hotel needed. Bandung is close enough to be a plan for Saturday.</p><p>More</p>',
    cover_image: `/..${picture('article-train')}`,
    company_logo: `/..${picture('article-logo-trips')}`,
    company_name: 'Kaki Ringan',
  },
]);

const banner = formatCampaignBanner({
  name_id: 'Lagi seru di Kelvo',
  name_en: 'Happening at Kelvo',
  desc_id: 'Hadiah, film, dan lomba',
  desc_en: 'Prizes, films and contests',
  page_title_id: '',
  page_title_en: '',
  image: picture('campaign-family-small'),
  nav_title: '',
  content_color: '',
  analytic_event: '',
  background: '#FFF1D0',
});

/**
 * The part both promotions share. The first adds a type, quota, validity and price; the second has
 * a description instead, and its own backgroundColor wins because it comes after the spread.
 */
const promo = {
  title: 'Paket Gajian',
  expired: '31 Jan',
  image: picture('package-payday'),
  backgroundColor: '#0673ad',
};
/**
 * Styles the content of the horizontal scroller, so the padding moves with the cards and the gap
 * sets them apart.
 */
const row = { gap: METRICS.gutter.xs, padding: METRICS.gutter.xs };

export function Campaigns() {
  const lang = useLanguage();
  // The transformed title is a map by language. CardVXQ gets the whole record with lang, whereas
  // CardDiscover and CardNews take a title that is already chosen.
  const title = article.title[lang];
  return (
    <>
      <Specimen title="The campaigns' banner">
        <BannerCampaign lang={lang} banner={banner} />
      </Specimen>
      <Specimen bare title="An article in short, and one of an outside feed">
        <ScrollView horizontal contentContainerStyle={row}>
          <CardVXQ data={article} lang={lang} />
          <CardDiscover title={title} image={article.image} authorName="Questra" authorImage={article.logo} />
        </ScrollView>
      </Specimen>
      <Specimen title="With its first paragraph, and as plain news">
        <CardVXQ isLongStyles data={article} lang={lang} />
        <CardNews title={title} image={article.image} data={article} />
      </Specimen>
      <Specimen title="Promotions: a package, anything else">
        <PromoList
          data={[
            { ...promo, type: 'telco', quota: '25 GB', validity: 30, price: 60000 },
            { ...promo, desc: 'Kaus, tumbler, dan tote bag', backgroundColor: '#c2410c' },
          ]}
        />
      </Specimen>
    </>
  );
}
