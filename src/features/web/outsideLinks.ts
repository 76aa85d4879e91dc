import { openLink } from '@/libraries';
import type { Thunk } from '@/store/types';
import { isWebAddress, mayLeaveApp } from '@/utils/addresses';

/** Opens a server's address in the browser or in the app that it names. Answers whether anything took it. */
export async function openOutside(address: string) {
  if (!mayLeaveApp(address)) return false;
  try {
    await openLink(address.trim());
    return true;
  } catch {
    return false;
  }
}

/** A provider's site, in the phone's own browser. */
export const openWebsite = async (address: string | undefined) => isWebAddress(address) && openOutside(address ?? '');

/** Content editors type these addresses, and only a web site may open. */
export const openSite =
  (address?: string): Thunk<unknown> =>
  () =>
    openWebsite(address);
