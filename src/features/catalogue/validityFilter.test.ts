/*
 * Checks, for three sets of validities, which packages land in each list and which filter chips
 * are offered.
 */
import {
  getPackagesByValidity,
  getValidityFilterOptions,
  getValidtionOptionsByPackageValidity,
} from './validityFilter';

test.each([
  { days: [30, 8, 7, 1], lists: [[8, 1], [7], [30]], chips: ['all', 'daily', 'weekly', 'monthly'] },
  { days: [12, 21, 31], lists: [[], [21], []], chips: ['all', 'weekly'] },
  { days: ['30', 0, 1.5], lists: [[], [], []], chips: ['all'] },
])('packages of $days days offer $chips', ({ days, lists, chips }) => {
  const packages = days.map(validity => ({ validity }));
  // The first list is the one for "all", so it must equal the full input, even where no other list
  // takes a package.
  expect(getPackagesByValidity(packages).map(list => list.map(item => item.validity))).toEqual([days, ...lists]);
  expect(getValidtionOptionsByPackageValidity(getValidityFilterOptions(), packages).map(({ type }) => type)).toEqual(
    chips,
  );
});
