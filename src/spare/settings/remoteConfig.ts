/*
 * Reads remote values and reduces bilingual texts to the user's language. Built-in defaults and
 * fetched values go through the same `merged` step, but `getValue` doesn't fall back on the
 * defaults: a caller that gets null has to ask `defaultValue` itself.
 */
import { isRecord } from '@/api/answers';
import { remoteValues } from '@/features/settings/remoteValues';
import { sitePicture } from '@/features/settings/sitePicture';
import { store } from '@/store/store';
import { isCanParseJson } from '@/utils/values';

const loginMenu = { image: sitePicture('login'), visible_google: true, visible_facebook: true };

const defaults: Record<string, object | undefined> = {
  auth_menu_signup: {
    ...loginMenu,
    title: { en: 'Sign Up', id: 'Daftar' },
    desc: {
      en: 'Go sign up a Kelvo account to continue your order',
      id: 'Sebelum kamu pesan SIM Card nya, buat akun Kelvo dulu yuk.',
    },
    have_account: { en: 'Already have account? ', id: 'Sudah punya akun? ' },
    join_another: { en: 'Login here', id: 'Login disini' },
  },
  auth_menu_signin: {
    ...loginMenu,
    title: { en: 'Login with Email', id: 'Masuk dengan Email' },
    desc: { en: 'Login to see your account', id: 'Login untuk lihat akun kamu yuk' },
    have_account: { en: "Don't have account? ", id: 'Tidak punya akun? ' },
    join_another: { en: 'Sign Up', id: 'Daftar' },
  },
};

const parsed = (value: unknown): unknown =>
  typeof value === 'string' && isCanParseJson(value) ? JSON.parse(value) : value;

/**
 * Returns the member untouched unless it is bilingual, so a string such as `'12'` isn't turned
 * into a number by the parsing.
 */
function inUsersLanguage(member: unknown) {
  const texts = parsed(member);
  const isBilingual = isRecord(texts) && ('id' in texts || 'en' in texts);
  // The language is read from the store at call time, so a result kept by the caller doesn't
  // follow a later change.
  return isBilingual ? texts[store.getState().profile.languagePreference] : member;
}

/**
 * Only the top level of a record is translated; deeper records pass through as they are.
 */
function merged(value: unknown) {
  const record = parsed(value);
  if (!isRecord(record)) return record;
  return Object.fromEntries(Object.entries(record).map(([name, member]) => [name, inUsersLanguage(member)]));
}

export const remoteConfig = {
  defaultValue: (key = '') => merged(defaults[key]),

  async getValue(key = '') {
    try {
      const service = remoteValues();
      if (!service) return null;
      // The refresh is awaited so that the read sees the new values; if it fails, the result is
      // null.
      await service.refresh(0);
      return merged(service.read(key) ?? '');
    } catch {
      return null;
    }
  },
};
