import { AtomComponents, Components, MoleculeComponents, ViewComponents } from './componentIndex';

const indexes = [AtomComponents, MoleculeComponents, ViewComponents];

test('the three indexes share no name, and the merged one holds them all', () => {
  const names = indexes.map(index => Object.keys(index));
  expect(names.map(list => list.length)).toEqual([34, 209, 174]);
  expect(new Set(names.flat()).size).toBe(417);
  expect(Object.keys(Components).sort()).toEqual(names.flat().sort());
});

test('every entry resolves when read', () => {
  expect(Object.entries(Components).filter(([, component]) => !component)).toEqual([]);
  expect(ViewComponents.DiscoverVxqPanel).toBe(MoleculeComponents.CardPanelVXQ);
});

test('names that look alike or misspelt each have a component of their own', () => {
  const names =
    'CardKStamp CardKstamp CardBundleRoduzBYO CardBundleRoduzPredefined CardBundleRoduzSmall CardEmptyQuota ' +
    'CardTopup CustomHighlighText VerticalAnimator AutorenewalExist AutorenewalNonExist BundleCreditGift CreditList ' +
    'BundleToppingGift BundlePackageGift DailyMission Entertainment FaqLastTransaction IdentityRegistration ' +
    'REreveProcessing ListBeyondTelcoShortcut PaymentSuccessPickUpAlfamart PaymentSuccessPickUpIndomaret ' +
    'ReqSimActiveSuccessDelivery';
  const entries = new Map<string, unknown>(Object.entries(Components));
  const components = names.split(' ').map(name => entries.get(name));
  expect(components).not.toContain(undefined);
  expect(new Set(components).size).toBe(components.length);
});
