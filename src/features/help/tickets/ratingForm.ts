import { CONST } from '@/config/CONST';
import { key } from '@/config/key';
import { signedAddress } from '@/features/chat/signedAddress';
import type { ProfileState } from '@/store/slices/profile';
import { store } from '@/store/store';

/** Who logs in with a phone number may have an e-mail that nobody has confirmed, so the form gets a placeholder. */
export function formEmail({ email, source, sub }: Pick<ProfileState, 'email' | 'source' | 'sub'>) {
  return email && source !== 'mobile' ? email : `${String(sub ?? '').replace('+', '')}@${CONST.placeholderMailDomain}`;
}

/** The signed address of the form on which the present user rates how a report was handled. */
export function RateQrvUrlCreator(
  entrypoint = 'Laporan Permasalahan',
  payload: { ticketId?: string | number } | null = null,
) {
  const { profile } = store.getState();
  return signedAddress({
    page: CONST.url.ratingQRV,
    key: key.ratingQRVKey,
    open: { entrypoint, isloggedin: 1, ticketid: payload?.ticketId || '', userid: profile.id },
    hidden: { email: formEmail(profile), msisdn: profile.phone, username: profile.name },
  });
}

/** The address comes as a parameter, and the user's name and number go along with it. */
export const isFormAddress = (address: unknown): address is string =>
  typeof address === 'string' && address.startsWith(`${CONST.url.ratingQRV}/`);
