import { canOpenLink } from '../links';

/** iOS is asked about a payment's own address. The system's test serves, so no native code of ours is needed. */
export const UrlScheme = { checkUrlScheme: (address: string) => canOpenLink(address) };
