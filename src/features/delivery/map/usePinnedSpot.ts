import { useRef, useState } from 'react';
import { useLoad, useTimer } from '@/components';
import type { MapRegion } from '@/libraries';
import { useAppSelector } from '@/store/hooks';
import { isSameSpot, pointOf, regionAround, roundedLatlong, type PinnedAddress } from './spots';
import { findAddress, locateUser } from './steps';

const REST = 1000;

/** A place has been found by its name, which the map service may know no postal code for. */
type Spot = { region: MapRegion; latlong: string; place?: PinnedAddress };

const spotAt = (region: MapRegion): Spot => ({ region, latlong: roundedLatlong(region) });

/** The map's centre and its address. The phone's position serves only where no pin is stored. */
export function usePinnedSpot(onDenied: () => unknown) {
  const storedNow = useAppSelector(state => state.location.delivery.latlong);
  const [stored] = useState(storedNow);
  const pin = pointOf(stored);
  const { data: position, isLoading: isLocating } = useLoad(locateUser(onDenied), {
    enabled: !pin,
    // The map would move off under the user.
    renews: false,
  });
  const [own, setOwn] = useState<Spot>();
  const [isMoving, setMoving] = useState(false);

  const located = position ? spotAt(regionAround(position)) : undefined;
  const spot: Spot | undefined = own ?? (pin ? { region: regionAround(pin), latlong: stored } : located);

  const latlong = spot?.latlong ?? '';
  const lookup = useLoad(findAddress(latlong), {
    key: latlong,
    enabled: !!spot && !spot.place?.zipCode && !isMoving,
    renews: false,
  });
  const found = lookup.data && { ...lookup.data, address: spot?.place?.address ?? lookup.data.address };

  const rested = useRef<MapRegion>(undefined);
  const rest = useTimer(() => {
    const region = rested.current;
    setMoving(false);
    if (!region || !spot) return;
    if (!isSameSpot(region, spot.region)) setOwn(spotAt(region));
    else if (own) setOwn({ ...own, region });
  });

  return {
    region: spot?.region,
    /** Missing until the address of the present centre is known. */
    pinned: isMoving ? undefined : spot?.place?.zipCode ? spot.place : found,
    /** Asks for the address again, when it was lost. */
    lookUpAgain: !isMoving && lookup.isLost ? lookup.reload : undefined,
    isWaiting: spot ? isMoving || lookup.isLoading : isLocating,
    onMove(region: MapRegion, isGesture: boolean) {
      rest.stop();
      if (isGesture) setOwn(spot);
      if (spot && !isSameSpot(region, spot.region)) setMoving(true);
    },
    onRest(region: MapRegion) {
      rested.current = region;
      rest.start(REST);
    },
    takePlace(place: PinnedAddress) {
      const point = pointOf(place.latlong);
      if (!point) return;
      rest.stop();
      setMoving(false);
      setOwn({ region: { ...(spot?.region ?? regionAround(point)), ...point }, latlong: place.latlong, place });
    },
  };
}
