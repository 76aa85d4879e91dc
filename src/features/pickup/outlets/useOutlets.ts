import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { useLoad } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import type { MapPoint } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPickupLocation } from '@/store/slices/location';
import type { PickupPoint } from '@/store/slices/pickup';
import type { Thunk } from '@/store/types';
import {
  arrangeOutlets,
  offeredFilters,
  outletReport,
  outletsOfMode,
  showsBoothsAlone,
  type OutletFilter,
  type OutletMode,
} from './rules';
import { searchOutlets, type Place } from './search';

const chooseOutlet =
  (outlet: PickupPoint): Thunk =>
  async dispatch => {
    void Analytic.onSelectPickupPoint(outletReport(outlet));
    dispatch(setPickupLocation(outlet));
  };

/** The search, its list and filter, and the outlet on the map. With a `given` outlet nothing is searched. */
export function useOutlets(mode: OutletMode, given?: PickupPoint, isInView = true) {
  const dispatch = useAppDispatch();
  const { pickupList, indomaretList, alfamartList } = useAppSelector(state => state.pickup);
  const waitsForAll = useSwitch('PICKUP_PARALLEL_LOAD');
  const [searchText, setSearchText] = useState('');
  const [asked, setAsked] = useState({ text: '', round: 0 });
  const [located, setLocated] = useState<{ position: MapPoint; round: number }>();
  const [place, setPlace] = useState<Place>();
  const [selectedFilter, setFilter] = useState<OutletFilter>('all');
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [selected, setSelected] = useState(given);

  // A search asks for the user's position, and lasts for the whole visit.
  const [hasBeenInView, setHasBeenInView] = useState(isInView);
  if (isInView && !hasBeenInView) setHasBeenInView(true);

  const search = useLoad(
    searchOutlets({
      mode,
      text: asked.text,
      formerPlace: place,
      onLocated: position => setLocated({ position, round: asked.round }),
      onPlaceFound: setPlace,
    }),
    // Another load would empty the list.
    { key: asked, enabled: !given && hasBeenInView, renews: false },
  );

  const [taken, setTaken] = useState(given);
  if (given !== taken) {
    setTaken(given);
    setSelected(given);
  }
  const storeGiven = useEffectEvent(() => given && dispatch(chooseOutlet(given)));
  useEffect(() => void storeGiven(), [given]);

  // Until this search has its position, the store may hold the lists of an earlier one.
  const position = located?.round === asked.round ? located.position : undefined;
  const found = { booths: pickupList.data, indomaret: indomaretList.data, alfamart: alfamartList.data };
  const shownFilter = isFilterOpen && selectedFilter !== 'all' ? 'nearest' : selectedFilter;
  const locationList = position ? arrangeOutlets(mode, found, position, shownFilter) : [];

  const shownLists = showsBoothsAlone(mode) ? [pickupList] : [pickupList, indomaretList, alfamartList];
  const isSearching = search.isLoading && (!position || shownLists.some(list => list.isLoading));

  return {
    selected,
    hideMap: () => setSelected(undefined),
    list: {
      locationList,
      searchText,
      isLoading: isSearching && (waitsForAll || locationList.length === 0),
      isLost: !isSearching && shownLists.some(list => list.isLost),
      isFiltered: selectedFilter !== 'all',
      currentLocation: place,
      onChangeText(text: string) {
        setSearchText(text);
        setFilter('all');
      },
      onFocusSearch: () => setFilter('all'),
      findBoothLocation() {
        Keyboard.dismiss();
        setAsked(({ round }) => ({ text: searchText, round: round + 1 }));
      },
      onPressFilter() {
        Keyboard.dismiss();
        setFilterOpen(true);
      },
      selectItem(outlet: PickupPoint) {
        Keyboard.dismiss();
        void dispatch(chooseOutlet(outlet));
        setSelected(outlet);
      },
    },
    filterSheet: {
      visible: isFilterOpen,
      listFilter: offeredFilters(position ? outletsOfMode(mode, found) : []),
      selectedFilter,
      onPressFilterType: setFilter,
      onPressButton: () => setFilterOpen(false),
    },
  };
}
