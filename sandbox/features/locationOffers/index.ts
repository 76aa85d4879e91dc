/*
 * Answers the app's request for offers near a position, for newcomers choosing a package and for
 * subscribers renewing. Both entries run through offersAt, which turns the coordinates into a
 * city, remembers it for a known account, and picks the campaigns that city and shop allow. If any
 * are left, they are sent with their packages, toppings and rewards; otherwise the city's
 * promotions and events take their place. The banner settings go along in either case.
 */
import { keptFor, ok, refuse, type Call, type Feature, type World } from '../../kit';
import type { Product, Shop } from '../catalogue/types';
import { pairOf, planFields, quotaFields } from '../catalogue/wire';
import { rewardsOfCampaign } from '../loyalty/catalogue';
import { campaignPage } from '../campaigns';
import { mediaPicture } from '../media';
import { campaigns, cityAt, whereaboutsOf, type Campaign } from './campaigns';
import { promotionsAt } from './promotions';

/** Where the app may show its offer section: with offers (active), and without. */
export const offerBannersOf = keptFor((_: World) => ({
  active: { vodazo_package_update: '1', vodazo_package_topup: '1', vodazo_topping_topup: '1' },
  inactive: { roduz_package: '1', roduz_topping: '0', vodazo_package: '1', vodazo_topping: '1', updates: '0' },
}));

/**
 * The position counts within the campaign's toppings, from 1. Texts go out twice: in the caller's
 * language, and as a pair holding both.
 */
const toppingRecord = (call: Call, product: Product, index: number) => ({
  id: product.id,
  order: index + 1,
  image: mediaPicture(call, product.picture),
  price: String(product.price),
  validity: product.gives.days,
  is_unlimited: false,
  popup: null,
  title: call.inLanguage(...product.name),
  desc: call.inLanguage(...product.description),
  ...pairOf('title_', product.name),
  ...pairOf('description_', product.description),
  ...quotaFields(product.gives),
});

function campaignRecord(call: Call, campaign: Campaign) {
  // Each flag is ruled out only by the other shop's name, so a campaign without onlyIn gets both.
  // Campaign 62, only for 'renew', gets false here and true below.
  const isRoduz = campaign.onlyIn !== 'renew';
  const isVodazo = campaign.onlyIn !== 'join';
  const ofType = (type: Product['planType']) => campaign.products.filter(({ planType }) => planType === type);
  return {
    campaign_id: campaign.id,
    campaign_name: call.inLanguage(...campaign.name),
    campaign_description: call.inLanguage(...campaign.description),
    campaign_location: campaign.place,
    campaign_image: mediaPicture(call, campaign.picture),
    campaign_validity: campaign.days,
    campaign_is_roduz: isRoduz,
    campaign_is_vodazo: isVodazo,
    campaign_is_active: true,
    items: {
      packages: ofType('package').map((product, index) => ({
        ...planFields(call, product, index),
        is_roduz: isRoduz,
        is_vodazo: isVodazo,
        is_special_package: false,
        is_popup: false,
        popup: null,
      })),
      toppings: ofType('addon').map((product, index) => toppingRecord(call, product, index)),
      rewards: rewardsOfCampaign(call, campaign.id),
    },
  };
}

/**
 * The shop is fixed by the entry point, not read from the request.
 */
function offersAt(call: Call, shop: Shop) {
  const { lat, long } = call.body;
  // Coordinates sent as strings are refused too, since cityAt calculates with them.
  if (typeof lat !== 'number' || typeof long !== 'number') return refuse('lat and long are required');
  const city = cityAt(lat, long) ?? '';
  // A newcomer may have no account yet, so there is nowhere to keep the city. For an account it is
  // overwritten at each valid request, also when no city matches, so isOnOfferTo goes by the
  // latest position.
  if (call.account) whereaboutsOf(call.account).city = city;

  // A missing onlyIn falls back to the shop asked for and so passes. In Jakarta 'join' gets
  // campaigns 61 and 63, and 'renew' gets 61, 62 and 63.
  const here = campaigns.filter(campaign => campaign.city === city && (campaign.onlyIn ?? shop) === shop);
  const { active, inactive } = offerBannersOf(call.world);
  // The entry points sit beside the fields that ok() returns, not inside its argument.
  return {
    ...ok({
      city,
      is_lbo: here.length > 0,
      ...(here.length > 0
        ? { campaigns: here.map(campaign => campaignRecord(call, campaign)) }
        : promotionsAt(call, city, name => campaignPage(call, name))),
    }),
    entry_points: { active_banner: [active], inactive_banner: [inactive] },
  };
}

export const locationOffers: Feature = {
  // A newcomer chooses a package before logging in.
  open: { getLboCampaignRoduz: call => offersAt(call, 'join') },
  signedIn: { getLboCampaignVodazo: call => offersAt(call, 'renew') },
};
