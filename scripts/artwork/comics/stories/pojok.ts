/*
 * Holds four more stories in the same nesting of chapters, rows and panels, again as constant data
 * with no functions and no shared mutable state. Speech and picture meet inside a panel: each
 * spoken line carries a number close to the first number of the cast entry that speaks it, so the
 * two have to be moved together. Captions carry no such number, being just a language pair.
 * Nothing links one panel to the next except order, so a story's continuity rests entirely on its
 * sets, cast and wording.
 */
import type { Stories } from '../page';

/**
 * Lines in says are listed in the order they are spoken, not by their numbers: in 'satu-gerbong'
 * the apology at 72 comes before the reply at 28, and sorting them would put the answer first.
 * Panels with two spoken lines each set a height, 430 or 440, and the other panels here leave it
 * out, so a second line added elsewhere probably calls for one too. A character has no identity of
 * its own: the cat of 'kucing-pak-rt' is 'cat', then 'cat-face', later 'black-cat', so a recast
 * means editing every panel. A fifth cast value may be negative, as in the fish's -12.
 */
export const pojok: Stories = {
  'kucing-pak-rt': [
    [
      [
        {
          set: 'street',
          says: [[30, ['Pak RT mana? Selokan mampet lagi!', 'Where is the warden? The drain is blocked again!']]],
          cast: [
            ['woman-pouting', 28, 190],
            ['man-shrugging', 54, 190],
            ['cat', 82, 110],
          ],
        },
        {
          set: 'hall',
          says: [[50, ['Meong.', 'Meow.']]],
          cast: [
            ['chair', 50, 150],
            ['cat-face', 50, 120, 110],
          ],
        },
      ],
      [
        {
          set: 'hall',
          says: [
            [24, ['Dia bilang: kerja bakti, Minggu, jam tujuh.', 'He says: clean-up, Sunday, seven sharp.']],
            [76, ['Akhirnya ada yang tegas.', 'Finally, some leadership.']],
          ],
          cast: [
            ['boy', 24, 150],
            ['cat-with-wry-smile', 50, 120],
            ['man-gesturing-ok', 76, 180],
          ],
          height: 440,
        },
        {
          set: 'street',
          tells: ['Minggu, jam tujuh. Semua datang.', 'Sunday, seven sharp. Everybody came.'],
          cast: [
            ['woman', 16, 150],
            ['broom', 32, 130],
            ['man', 48, 150],
            ['bucket', 64, 80],
            ['grinning-cat-with-smiling-eyes', 84, 110],
          ],
        },
      ],
    ],
    [
      [
        {
          set: 'street',
          says: [[70, ['Ikan asinku hilang tiga!', 'Three of my dried fish are gone!']]],
          cast: [
            ['fish', 28, 90, 30, -12],
            ['old-woman', 70, 190],
          ],
        },
        { set: 'drama', says: [[50, ['Meong?!', 'Meow?!']]], cast: [['weary-cat', 50, 180]] },
      ],
      [
        {
          set: 'stall',
          tells: ['Malam itu, sang kucing berjaga.', 'That night the cat kept watch.'],
          cast: [
            ['black-cat', 28, 120],
            ['raccoon', 72, 130],
            ['fish', 54, 60],
          ],
          sound: ['HAP!', 68, 34],
        },
        {
          set: 'tender',
          says: [[30, ['Meong. (Bagi dua, ya.)', 'Meow. (We split it.)']]],
          cast: [
            ['smiling-cat-with-heart-eyes', 30, 130],
            ['fish', 52, 80],
            ['raccoon', 74, 140],
          ],
        },
      ],
    ],
  ],
  'satu-gerbong': [
    [
      [
        {
          set: 'station',
          tells: ['06.12. Gerbong empat. Seperti biasa.', '6:12. Carriage four. As always.'],
          cast: [
            ['woman-walking-facing-right', 30, 190],
            ['man-walking-facing-right', 70, 190],
          ],
        },
        {
          set: 'carriage',
          cast: [
            ['woman', 30, 180],
            ['headphone', 50, 80, 40],
            ['man', 70, 180],
            ['musical-notes', 50, 60, 190],
          ],
        },
      ],
      [
        {
          set: 'carriage',
          says: [
            [72, ['Maaf. Baterai headphone-ku habis.', 'Sorry. My headphones just died.']],
            [28, ['Pakai sebelah punyaku?', 'Want to share mine?']],
          ],
          cast: [
            ['woman-tipping-hand', 28, 180],
            ['man-facepalming', 72, 180],
          ],
          height: 440,
        },
        {
          set: 'tender',
          tells: [
            'Hari itu keretanya terlambat. Tidak ada yang protes.',
            'The train was late that day. Nobody complained.',
          ],
          cast: [
            ['woman', 36, 170],
            ['two-hearts', 50, 60, 170],
            ['man', 64, 170],
          ],
        },
      ],
    ],
  ],
  'warung-malam': [
    [
      [
        {
          set: 'stall',
          says: [[70, ['Meja lima. Soto, tanpa... bawang putih.', 'Table five. Soup, no... garlic.']]],
          cast: [
            ['cook', 26, 190],
            ['man-vampire', 70, 200],
          ],
        },
        { set: 'stall', cast: [['pot-of-food', 50, 190]], sound: ['BLUP', 26, 32, '#b9ff9d'] },
      ],
      [
        {
          set: 'stall',
          says: [
            [24, ['Dua puluh lima ribu.', 'That is twenty-five thousand.']],
            [74, ['Uang pas. Dari tahun 1957.', 'Exact change. From 1957.']],
          ],
          cast: [
            ['cook', 24, 180],
            ['coin', 50, 70, 20],
            ['man-vampire', 76, 190],
          ],
          height: 430,
        },
        {
          set: 'stall',
          tells: ['Besok malam mereka datang lagi. Satu keluarga.', 'They came back the next night. The whole family.'],
          cast: [
            ['ghost', 22, 130, 20],
            ['man-vampire', 46, 180],
            ['woman-vampire', 66, 180],
            ['jack-o-lantern', 86, 100],
          ],
        },
      ],
    ],
  ],
  'robot-ngantuk': [
    [
      [
        {
          set: 'lab',
          says: [[32, ['Unit 7, laporan pagi!', 'Unit 7, morning report!']]],
          cast: [
            ['woman-scientist', 30, 190],
            ['robot', 72, 160],
          ],
        },
        {
          set: 'lab',
          says: [[56, ['Tunda lima menit.', 'Snooze. Five minutes.']]],
          cast: [
            ['bed', 50, 200],
            ['robot', 58, 90, 80],
            ['zzz', 82, 80, 170],
          ],
        },
      ],
      [
        {
          set: 'lab',
          says: [[34, ['Robot tidak butuh tidur!', 'Robots do not need sleep!']]],
          cast: [
            ['woman-pouting', 32, 180],
            ['robot', 74, 150],
          ],
        },
        {
          set: 'roomAtNight',
          says: [[68, ['Dokter juga belum tidur tiga hari.', 'Nor have you, Doctor. For three days.']]],
          cast: [
            ['yawning-face', 28, 140],
            ['robot', 70, 150],
          ],
        },
      ],
    ],
  ],
};
