/*
 * Cleans a name while it is typed and names its fault before a save.
 */
import type { TextKey } from '@/languages/types';

const MAX_LETTERS = 29;
const startsWell = (name: string) => /^[a-z0-9]/i.test(name.trim());

/** The name after an edit. One that is too long already can still be shortened. */
export function editedName(typed: string, held: string) {
  // A bad start leaves the text as typed, for nameFault to report: '.Sari!' stays, while 'Sari W.'
  // becomes 'Sari W'.
  const name = startsWell(typed) ? typed.replace(/[^a-z0-9 ]/gi, '') : typed;
  return name.length <= MAX_LETTERS || name.length < held.length ? name : held;
}

type Fault = { title: TextKey; desc: TextKey };

export function nameFault(name: string): Fault | undefined {
  // Comes first, so an empty name is called too short.
  if (name.trim().length < 2) {
    return { title: 'popup.title.updateProfile.minimumChar', desc: 'popup.desc.updateProfile.minimumChar' };
  }
  return startsWell(name)
    ? undefined
    : { title: 'popup.title.updateProfile.invalidFormat', desc: 'popup.desc.updateProfile.invalidFormat' };
}
