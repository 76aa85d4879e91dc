import { useAppSelector } from '@/store/hooks';
import { getStatusGuestMode } from '@/utils/orderStatus';

/** Some ways in, such as the hub's cards, open a page for a guest without saying so. */
export function useGuestMode(params?: { isGuestMode?: boolean | string }) {
  const isGuest = useAppSelector(({ profile }) => getStatusGuestMode(profile));
  return isGuest || Boolean(params?.isGuestMode);
}
