/*
 * Decides which lines stand under a form field and in which colour. A note and the errors are
 * never shown together: `fieldNotes` picks one of them, and `noteColor` colours the note alone.
 */
import { Color, Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';

interface Field {
  errors?: readonly string[];
  forceValidation?: boolean;
  isFocused: boolean;
  isTouched: boolean;
  validation?: boolean;
  simpleNotes?: TextKey | '';
  simpleNotesColor?: string;
}

function noteColor({ simpleNotesColor, isFocused, validation }: Field) {
  // A note without a colour of its own stays grey, even when the field is invalid.
  if (!simpleNotesColor) return Theme.grey('75');
  return isFocused || validation ? simpleNotesColor : Color.red;
}

/** What stands under a form field: its errors, its note or nothing. */
export function fieldNotes(field: Field): { lines: readonly string[]; color: string } {
  const { errors = [], forceValidation, isFocused, isTouched, simpleNotes } = field;
  // `forceValidation` puts the errors first even when there are none, and the note then gives way
  // to an empty list.
  const errorsComeFirst = forceValidation || (isFocused && errors.length > 0);
  if (simpleNotes && !errorsComeFirst) return { lines: [simpleNotes], color: noteColor(field) };
  // Without a note, errors wait until the field has been touched. With one, they give way to it
  // again after the blur, unless forced.
  return { lines: errorsComeFirst || isTouched ? errors : [], color: Theme.red };
}
