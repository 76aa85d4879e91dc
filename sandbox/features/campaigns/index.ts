/*
 * Serves the campaign cards, the dashboard banner and the web pages behind them. Cards are built
 * on each request from a per-world copy of the campaign data, and a destination that names a page
 * is turned into a full address. The same site prefix and language codes build both those
 * addresses and the page routes, so a link made here matches a route registered here.
 */
import type { ServerCampaign, ServerCampaignBanner } from '../../../src/features/discover/campaigns/records';
import { html, keptFor, ok, page, pathOf, type Call, type Feature, type World } from '../../kit';
import type { Words } from '../catalogue/types';
import { pairOf } from '../catalogue/wire';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import { campaignPages, campaigns } from './campaigns';

/**
 * A path without the origin: routes use it as it is, while links put the call's origin in front.
 */
const site = `${pathOf('URL_WEBSITE')}/campaigns`;
/**
 * Stands in for a missing description, so that both language fields are still sent, as empty
 * strings.
 */
const nothing: Words = ['', ''];

/**
 * Each campaign is copied so that changing, say, daysLeft in one world leaves the shared list and
 * other worlds alone. The copy is shallow: the text pairs inside are still shared, so replace them
 * instead of editing them in place.
 */
export const campaignsOf = keptFor((_: World) => campaigns.map(campaign => ({ ...campaign })));

/**
 * The language is fixed in the address when the link is made. For 'lomba-foto' and an English call
 * the path ends in /en/lomba-foto.
 */
export const campaignPage = (call: Call, name: string) =>
  `${call.origin}${site}/${call.inLanguage('id', 'en')}/${name}`;

/**
 * Checks own keys only, so a destination that happens to match an inherited name such as
 * 'toString' is not taken for a page.
 */
const addressOf = (call: Call, destination: string) =>
  Object.hasOwn(campaignPages, destination) ? campaignPage(call, destination) : destination;

/**
 * The language is an index into the text pairs: 0 for Indonesian, 1 for English.
 */
const pageIn = (language: 0 | 1, { title, lines }: (typeof campaignPages)[string]) =>
  page(
    title[language],
    html`<ul>
      ${lines.map(line => html`<li>${line[language]}</li>`)}
    </ul>`,
  );

/**
 * The lists require a signed-in account, while the pages are registered outside signedIn, one
 * route per page and language. Four pages give eight routes.
 */
export const marketing: Feature = {
  signedIn: {
    // The subtitle is sent a second time as the summary. The order is a string counted from 1, and
    // the end date is worked out anew for each request, so it keeps moving ahead until daysLeft is
    // changed.
    getCampaignList: call =>
      ok(
        campaignsOf(call.world).map((campaign, index): ServerCampaign => ({
          ...pairOf('name_', campaign.name),
          ...pairOf('subtitle_', campaign.subtitle),
          ...pairOf('summary_', campaign.subtitle),
          ...pairOf('button_', campaign.button),
          ...pairOf('desc_', campaign.description ?? nothing),
          order: String(index + 1),
          end_date: new Date(Date.now() + campaign.daysLeft * DAY).toISOString(),
          image_large: mediaPicture(call, `campaign-${campaign.picture}`),
          image_thumbnail: mediaPicture(call, `campaign-${campaign.picture}-small`),
          destination: addressOf(call, campaign.destination),
          page_nav_title: call.inLanguage(...campaign.name),
          campaign_type: campaign.kind,
          content_color: '',
          background_color: campaign.background,
          analytic_event: campaign.key,
        })),
      ),
    getCampaignBannerDashboard: call =>
      ok([
        {
          ...pairOf('name_', ['Lagi seru di Kelvo', 'Happening at Kelvo']),
          ...pairOf('desc_', ['Hadiah, film, dan lomba', 'Prizes, films and contests']),
          ...pairOf('page_title_', ['Ikutan, yuk!', 'Join in']),
          image: mediaPicture(call, 'campaign-family-small'),
          nav_title: 'Kelvo Campaign',
          content_color: '',
          analytic_event: 'Campaign_Banner',
          background: '#FFF1D0',
        } satisfies ServerCampaignBanner,
      ]),
  },
  pages: Object.fromEntries(
    Object.entries(campaignPages).flatMap(([name, content]) => [
      [`${site}/id/${name}`, () => pageIn(0, content)],
      [`${site}/en/${name}`, () => pageIn(1, content)],
    ]),
  ),
};
