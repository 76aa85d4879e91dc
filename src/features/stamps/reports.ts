import { store } from '@/store/store';

export function stampReport() {
  const { profile, kstamp } = store.getState();
  return { user_id: profile.id, kstamp: kstamp.profile.totalKstamp };
}
