import type { ProfileState } from '@/store/slices/profile';
import { BROKEN_SIM, type LOST_SIM } from '@/utils/constants';

export const NIK_LENGTH = 16;

export type Reason = typeof LOST_SIM | typeof BROKEN_SIM;
export type GuideType = 'KTP' | 'SELFIE' | 'SIM';

export type DocumentForm = {
  NIK: string;
  invalidNIK: boolean;
  reason?: Reason;
  agree: boolean;
  /** Local files; empty while not taken. */
  photos: Record<GuideType, string>;
};

export const photosFor = (reason?: Reason): GuideType[] =>
  reason === BROKEN_SIM ? ['KTP', 'SELFIE', 'SIM'] : ['KTP', 'SELFIE'];

export const canSend = ({ NIK, invalidNIK, reason, agree, photos }: DocumentForm) =>
  NIK !== '' && !invalidNIK && !!reason && agree && photosFor(reason).every(kind => photos[kind]);

const fields = { KTP: 'id_card_image', SELFIE: 'id_card_selfie_image', SIM: 'broken_sim_image' };

export const documentsOf = (
  { NIK, reason, photos }: DocumentForm,
  { id, email }: Pick<ProfileState, 'id' | 'email'>,
) => ({
  id_card_number: NIK,
  email,
  reason,
  ...Object.fromEntries(
    photosFor(reason).map(kind => [fields[kind], { uri: photos[kind], name: `${id}_${kind}`, type: 'image/jpeg' }]),
  ),
});
