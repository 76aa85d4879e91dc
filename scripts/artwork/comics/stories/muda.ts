/*
 * Supplies four comic stories as plain data: no logic runs here beyond building one constant
 * object. Each story key leads to a list of chapters, each chapter to a list of rows, and each row
 * to its panels, so array order is reading order at every level. A panel names its set and cast,
 * and adds captions, speech, a sound or a height only where needed. Wording comes in pairs,
 * Indonesian first and English second. The import is type-only, so it is erased on compilation and
 * this module loads nothing at run time.
 */
import type { Stories } from '../page';

/**
 * A panel is reached by key, chapter, row and place, all counted from zero:
 * muda['sinyal-terakhir'][1][0][1] is the unlocked door. One-chapter stories keep the outer array,
 * so the dragon's slip is ['pendekar-sapu'][0][1][0] here but ['pendekar-sapu'][1][0] in
 * shortStories, which has no chapter level. That story, 'gol-terakhir' and 'detektif-lampu-merah'
 * are separate literals in both places, so changed wording must be changed twice. A sound starts
 * with one string for both languages, as 'BIP', or with a pair where it needs translating, as
 * 'BERSAMBUNG'. Cast entries are positional: the dragon's fifth value, 34, needs the fourth, 20,
 * before it.
 */
export const muda: Stories = {
  'sinyal-terakhir': [
    [
      [
        {
          set: 'roomAtNight',
          tells: ['Pukul 02.00. Seperti kemarin.', '2 a.m. Just like yesterday.'],
          cast: [['radio', 50, 190]],
          sound: ['KRRRSK', 50, 30, '#8fe3ff'],
        },
        {
          set: 'roomAtNight',
          says: [[68, ['Raka... kamu dengar?', 'Raka... can you hear me?']]],
          cast: [
            ['boy', 28, 180],
            ['radio', 68, 130],
          ],
        },
      ],
      [
        {
          set: 'roomAtNight',
          says: [
            [28, ['Kek, menara itu masih hidup?', 'Grandpa, is that tower still on?']],
            [74, ['Sudah mati sejak kamu lahir.', 'It went dead the year you were born.']],
          ],
          cast: [
            ['boy', 28, 170],
            ['old-man', 74, 190],
          ],
          height: 440,
        },
        {
          set: 'hill',
          cast: [
            ['satellite-antenna', 62, 190],
            ['antenna-bars', 62, 60, 230],
          ],
          sound: ['BIP', 30, 36, '#a5ff9b'],
        },
      ],
    ],
    [
      [
        {
          set: 'hill',
          tells: ['Empat kilometer, satu senter.', 'Four kilometres, one torch.'],
          cast: [
            ['boy', 34, 150],
            ['flashlight', 48, 60, 40],
            ['black-cat', 66, 90],
          ],
        },
        {
          set: 'dark',
          says: [[36, ['Pintunya... tidak dikunci.', 'The door... it is not locked.']]],
          cast: [
            ['boy', 36, 160],
            ['door', 72, 260],
          ],
        },
      ],
      [
        {
          set: 'lab',
          says: [[62, ['Akhirnya. Aku kamu, sepuluh tahun lagi.', 'At last. I am you, ten years from now.']]],
          cast: [
            ['television', 62, 230],
            ['boy', 22, 150],
          ],
          height: 430,
        },
        {
          set: 'drama',
          cast: [['astonished-face', 50, 200]],
          sound: [['BERSAMBUNG', 'TO BE CONTINUED'], 50, 24],
          height: 340,
        },
      ],
    ],
  ],
  'pendekar-sapu': [
    [
      [
        {
          set: 'school',
          says: [[36, ['Awas, lantainya masih basah.', 'Careful, the floor is still wet.']]],
          cast: [
            ['old-man', 36, 190],
            ['broom', 56, 150],
            ['student', 82, 150],
          ],
        },
        { set: 'school', cast: [['dragon', 54, 270]], sound: ['GRAAAH', 34, 26, '#ff8d6b'] },
      ],
      [
        { set: 'drama', cast: [['dragon', 60, 240, 20, 34]], sound: ['SREEET', 30, 26] },
        {
          set: 'school',
          says: [
            [28, ['Sudah dibilang. Basah.', 'I did say it was wet.']],
            [76, ['...Maaf, Pak.', '...Sorry, sir.']],
          ],
          cast: [
            ['old-man', 28, 180],
            ['dragon-face', 76, 160],
          ],
          height: 430,
        },
      ],
    ],
  ],
  'gol-terakhir': [
    [
      [
        {
          set: 'field',
          tells: ['Menit ke-89. Skor 0-0. Itu saja sudah rekor.', 'Minute 89. Nil-nil. That alone was a record.'],
          cast: [
            ['goal-net', 72, 210],
            ['old-woman', 72, 150],
            ['soccer-ball', 32, 60],
          ],
        },
        { set: 'drama', cast: [['soccer-ball', 50, 170, 60]], sound: ['DUAK', 26, 28] },
      ],
      [
        {
          set: 'field',
          says: [
            [
              50,
              [
                'Nenek sudah menangkap cucu jatuh dari pohon. Ini mah gampang.',
                'I have caught grandchildren falling out of trees. This is easy.',
              ],
            ],
          ],
          cast: [
            ['old-woman', 50, 180],
            ['soccer-ball', 68, 56, 50],
          ],
          height: 430,
        },
        {
          set: 'field',
          tells: ['Seri. Kampung itu pesta tiga hari.', 'A draw. The village celebrated for three days.'],
          cast: [
            ['man-dancing', 24, 180],
            ['old-woman', 48, 160],
            ['trophy', 66, 90],
            ['boy', 84, 140],
          ],
        },
      ],
    ],
  ],
  'detektif-lampu-merah': [
    [
      [
        {
          set: 'crossing',
          tells: ['Lampu merah. 90 detik.', 'Red light. 90 seconds.'],
          says: [[68, ['Ini bukan helmku!', 'This is not my helmet!']]],
          cast: [
            ['woman-detective', 28, 190],
            ['rescue-workers-helmet', 50, 70, 20],
            ['man-frowning', 72, 180],
          ],
          height: 440,
        },
        {
          set: 'crossing',
          says: [[36, ['Ada remah donat di dalamnya. Menarik.', 'Doughnut crumbs inside. Interesting.']]],
          cast: [
            ['woman-detective', 34, 190],
            ['magnifying-glass-tilted-left', 56, 90, 60],
            ['doughnut', 76, 90],
          ],
        },
      ],
      [
        {
          set: 'drama',
          says: [[34, ['Pelakunya... Pak Polisi!', 'The culprit is... the officer!']]],
          cast: [
            ['woman-detective', 32, 190],
            ['man-police-officer', 72, 190],
          ],
        },
        {
          set: 'crossing',
          says: [[70, ['Ups. Pantas kekecilan.', 'Oops. No wonder it was tight.']]],
          cast: [
            ['vertical-traffic-light', 26, 190],
            ['man-police-officer', 70, 190],
          ],
          sound: [['HIJAU!', 'GREEN!'], 32, 40, '#8dff9a'],
        },
      ],
    ],
  ],
};
