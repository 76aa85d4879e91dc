/*
 * Wires the catalogue's request names to the functions that answer them, grouped by who may ask.
 * Several names share one function and differ only in the arguments fixed here, such as the
 * package list or the gift flag. The pages redirect picture addresses on the web site to the
 * address mediaPicture gives, one for each distinct name.
 */
import { ok, pathOf, redirect, type Call, type Feature } from '../../kit';
import { mediaPicture } from '../media';
import { saleItems } from './flashSale';
import { goodsList } from './goodsAnswers';
import { ownPackage, packageList, priceOfCombination, sliderSteps } from './packageAnswers';
import { packages } from './packages';
import { credits } from './products';
import { campaignList, reminders, setReminder } from './saleAnswers';
import { categoryList, countryList, saveFavourites, suggestionList, toppingList } from './toppingAnswers';
import { toppings } from './toppings';
import { planFields, quotaFields } from './wire';

/**
 * The name is the bare amount, such as '25000', which is what findProduct compares when credit is
 * bought again with plan id 0.
 */
const creditList = () => ok(credits.map(({ id, price }) => ({ id, product_name: String(price), value: price })));

/**
 * The index runs on across the three joined lists instead of restarting for each.
 */
const everything = (call: Call) =>
  ok(
    [...packages, ...toppings, ...saleItems].map((product, index) => ({
      ...planFields(call, product, index),
      ...quotaFields(product.gives),
    })),
  );

// The app's built-in records for guests take their pictures from the web site.
const onTheSite = new Set([...[...packages, ...toppings].map(product => product.picture), 'topping-off']);

export const catalogue: Feature = {
  // A newcomer chooses a package before logging in.
  open: {
    // No shop is given, so packageList derives it from the call's path.
    getPredefinedpackages: call => packageList(call, 'predefined'),
    getPromoPackages: call => packageList(call, 'promo'),
    getByoPackages: ownPackage,
    getDataBuildPackage: sliderSteps,
    queryCustomPackage: priceOfCombination,
    getAddonData: toppingList,
    getToppingCategory: categoryList,
    getToppingCategoryV1: categoryList,
    getToppingCountry: countryList,
    getToppingRecommendation: suggestionList,
    getCreditsData: creditList,
    getCatalogProduct: everything,
    getCampaignFlashSale: campaignList,
  },
  guests: { getListNonTelco: goodsList },
  signedIn: {
    getRecommendationPackages: call => packageList(call, 'recommended'),
    editListTopping: saveFavourites,
    getReminderFlashSale: reminders,
    setReminderFlashSale: setReminder,
    // Gifts fix the shop to 'renew' whatever the path, which leaves out packages marked 'join'.
    getGiftPackages: call => packageList(call, 'predefined', 'renew'),
    // The flag drops toppings of single-purchase categories, here 213, 214 and 217.
    getGiftAddOns: call => toppingList(call, true),
    // Must carry the same flag as the gift toppings, or a category would be listed with nothing in
    // it.
    getGiftAddOnCategories: call => categoryList(call, true),
    getGiftAddOnRoaming: countryList,
    getGiftCredits: creditList,
  },
  pages: Object.fromEntries(
    [...onTheSite].map(name => [
      `${pathOf('URL_WEBSITE')}/pictures/${name}.png`,
      (call: Pick<Call, 'origin'>) => redirect(mediaPicture(call, name)),
    ]),
  ),
};
