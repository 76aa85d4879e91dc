import type { TextBlock } from '@/libraries';

const LOOK_ALIKES: Record<string, string> = { D: '0', b: '6', O: '0', u: '4', l: '1' };

const asDigits = (word: string) => word.replace(/[DbOul]/g, letter => LOOK_ALIKES[letter]);

/** The first word that reads as an identity number. On the card it opens its block. */
export const findNik = (blocks: TextBlock[]) =>
  blocks
    .flatMap(({ lines }) => lines[0] ?? [])
    .map(({ text, box }) => ({ nik: asDigits(text), box }))
    .find(({ nik }) => /^[1-9]\d{15}$/.test(nik));
