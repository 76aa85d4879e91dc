import { GuestHub } from '../hub/GuestHub';
import { useHubVisited } from '../hub/useHubVisited';

export function KTainmentGuest() {
  return useHubVisited() ? <GuestHub /> : null;
}
