/*
 * Holds the scripts of three comics as plain data: who stands where, what is said and which set
 * lies behind. Nothing is drawn here; the innermost lists of rows have the form that drawPage in
 * page.ts takes for one page. A row written as an object is one panel of full width, and a row
 * written as a list is two panels side by side. Text comes in pairs, Indonesian first and English
 * second, because the renderer picks by index. Bubbles are stacked in the order of says, so that
 * order is the reading order.
 */
import type { Row } from './page';

/** Chapter → page → rows. */
type Story = Row[][][];

/**
 * Three chapters with three, two and two pages. A panel is 400 high unless it says otherwise, and
 * those with two speakers ask for more so that the bubbles clear the heads. In the first hall
 * panel both lines fit one row: the second bubble ends at 148 and its tail at 174, while actors
 * 200 tall on a floor at 418 begin at 218. Panels that share a row state equal heights; if they
 * differed, drawPage would give both the larger one. A sound such as KRUYUK is a single string and
 * serves both languages.
 */
const anakKos: Story = [
  [
    [
      {
        set: 'street',
        tells: ['Hari pertama. Kos paling murah se-kota.', 'Day one. The cheapest room in town.'],
        cast: [
          ['man-walking-facing-right', 38, 210],
          ['luggage', 54, 90],
        ],
      },
      {
        set: 'hall',
        says: [
          [26, ['Kamar 12. Airnya jalan kok. Kadang.', 'Room 12. The water works. Sometimes.']],
          [74, ['Kadangnya kapan, Bu?', 'And when is sometimes?']],
        ],
        cast: [
          ['old-woman', 26, 200],
          ['man-shrugging', 74, 200],
        ],
        height: 440,
      },
    ],
    [
      {
        set: 'room',
        says: [[40, ['Kecil, tapi... kecil banget.', 'It is small, but... wow, it is small.']]],
        cast: [
          ['man-tipping-hand', 40, 210],
          ['bed', 74, 170],
        ],
      },
      [
        { set: 'roomAtNight', cast: [['sleeping-face', 50, 170]], sound: ['KRUYUK', 50, 28, '#ffb347'], height: 320 },
        { set: 'roomAtNight', cast: [['door', 50, 250]], sound: ['TOK TOK', 50, 26], height: 320 },
      ],
    ],
    [
      {
        set: 'hall',
        says: [
          [30, ['Kebanyakan masak. Bantuin habisin, ya?', 'I cooked too much. Help me finish it?']],
          [74, ['Dengan senang hati!', 'With pleasure!']],
        ],
        cast: [
          ['woman-tipping-hand', 28, 200],
          ['steaming-bowl', 50, 96],
          ['man-raising-hand', 74, 200],
        ],
        height: 440,
      },
      {
        set: 'drama',
        tells: [
          'Malam itu Dito paham kenapa kamar ini selalu penuh.',
          'That night Dito understood why nobody ever moves out.',
        ],
        cast: [
          ['woman-cook', 20, 170],
          ['man', 42, 170],
          ['old-woman', 64, 170],
          ['boy', 84, 150],
        ],
      },
    ],
  ],
  [
    [
      {
        set: 'roomAtNight',
        tells: ['Tanggal 29. Tinggal satu bungkus mi.', 'The 29th. One pack of noodles left.'],
        cast: [
          ['man-frowning', 32, 200],
          ['spaghetti', 68, 130],
        ],
      },
      {
        set: 'room',
        says: [
          [26, ['Aku juga lapar.', 'I am hungry too.']],
          [74, ['Aku bawa telur!', 'I have an egg!']],
        ],
        cast: [
          ['boy', 26, 160],
          ['egg', 52, 70],
          ['woman-raising-hand', 76, 190],
        ],
        height: 420,
      },
    ],
    [
      [
        { set: 'room', cast: [['cooking', 50, 190]], sound: ['SREEENG', 50, 24, '#ff9d5c'], height: 330 },
        { set: 'drama', cast: [['steaming-bowl', 50, 190]], height: 330 },
      ],
      {
        set: 'room',
        says: [[50, ['Satu mi, empat sendok. Cukup.', 'One pack, four spoons. Plenty.']]],
        cast: [
          ['boy', 18, 150],
          ['man-gesturing-ok', 40, 190],
          ['woman-gesturing-ok', 62, 190],
          ['old-woman', 84, 180],
        ],
      },
    ],
  ],
  [
    [
      { set: 'dark', cast: [['eyes', 50, 100, 90]], sound: ['PET!', 50, 26, '#9fc4ff'], height: 340 },
      {
        set: 'dark',
        says: [
          [30, ['Siapa yang masak nasi sambil nyetrika?', 'Who ironed while the rice was cooking?']],
          [76, ['...Listriknya sensitif.', '...The wiring is sensitive.']],
        ],
        cast: [
          ['candle', 50, 110],
          ['old-woman', 26, 190],
          ['man-bowing', 78, 150],
        ],
        height: 440,
      },
    ],
    [
      {
        set: 'hill',
        tells: ['Tanpa lampu, mereka naik ke atap.', 'With the lights out, they climbed to the roof.'],
        cast: [
          ['man', 28, 170],
          ['woman', 48, 170],
          ['boy', 66, 140],
        ],
      },
      {
        set: 'hill',
        says: [[48, ['Semoga mati lampunya lama.', 'I hope the power stays off for a while.']]],
        cast: [
          ['shooting-star', 24, 90, 190],
          ['woman', 48, 190],
        ],
      },
    ],
  ],
];

/**
 * Two chapters of two pages. The closing sound is a pair because its words differ by language,
 * while KRRRSK and BIP stand for both; the pair takes the place of the single string, before the
 * two percentages. An actor's fourth value lifts it: antenna-bars at 230 in a panel 400 high has
 * its foot at 380 - 230 = 150, above the antenna, and casts no shadow. The last page comes to 16 +
 * 430 + 14 + 340 + 16 = 816 units.
 */
const sinyalTerakhir: Story = [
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
];

/**
 * Two chapters of two pages. The cat has to follow the chair in the cast, because later actors are
 * painted in front. Tilt is the fifth value, so the fish that leans by -12 must state its lift as
 * well. Languages can wrap differently: the question about the warden has 33 characters in
 * Indonesian and fits one row, but 48 in English, against a limit of 41, and takes two. The panel
 * does not grow with its text, so a longer line may need a larger height.
 */
const kucingPakRt: Story = [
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
      {
        set: 'drama',
        says: [[50, ['Meong?!', 'Meow?!']]],
        cast: [['weary-cat', 50, 180]],
      },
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
];

/**
 * The slugs are spelled like the cover keys in comics/index.ts, where picture names are built from
 * them, so a slug changed here alone would no longer match its cover. Chapter and page numbers are
 * not stored: the position in the lists decides them, and inserting a page shifts the numbers of
 * those after it in the chapter.
 */
export const longStories: Record<string, Story> = {
  'anak-kos': anakKos,
  'sinyal-terakhir': sinyalTerakhir,
  'kucing-pak-rt': kucingPakRt,
};
