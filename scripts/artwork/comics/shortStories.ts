import type { Row } from './page';

/** Each is one chapter: its pages, in rows. */
export const shortStories: Record<string, Row[][]> = {
  'kurir-hujan': [
    [
      {
        set: 'street',
        says: [[38, ['Satu paket lagi. Tapi langitnya cerah.', 'One parcel left. But the sky is clear.']]],
        cast: [
          ['woman-frowning', 36, 190],
          ['package', 62, 100],
        ],
      },
      {
        set: 'street',
        says: [[70, ['Kak, aku bisa bantu hujan.', 'I can help with the rain.']]],
        cast: [
          ['woman', 28, 180],
          ['girl', 66, 150],
          ['bucket', 84, 80],
        ],
      },
    ],
    [
      { set: 'rain', cast: [['umbrella-with-rain-drops', 50, 210]], sound: ['BYUUUR', 50, 24, '#8fd8ff'] },
      {
        set: 'rain',
        tells: ['Alamatnya muncul di genangan air.', 'The address appeared in a puddle.'],
        says: [[42, ['Terima kasih, rekan.', 'Thank you, partner.']]],
        cast: [
          ['woman-gesturing-ok', 42, 180],
          ['girl', 66, 150],
          ['package', 84, 80],
        ],
        height: 440,
      },
    ],
  ],
  'satu-gerbong': [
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
  'pendekar-sapu': [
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
  'planet-nara': [
    [
      {
        set: 'space',
        tells: ['Di belakang jemuran, ada planet.', 'Behind the washing line, there was a planet.'],
        cast: [
          ['girl', 28, 160],
          ['ringed-planet', 66, 190, 20],
        ],
      },
      {
        set: 'space',
        says: [[66, ['Halo. Kata sandi Wi-Fi-nya apa?', 'Hello. What is the Wi-Fi password?']]],
        cast: [
          ['girl', 24, 150],
          ['alien', 66, 150],
        ],
      },
    ],
    [
      {
        set: 'space',
        says: [[28, ['Namaku, huruf kecil semua.', 'My name, all lower case.']]],
        cast: [
          ['girl', 28, 150],
          ['wireless', 52, 70, 160],
          ['alien', 76, 140],
        ],
      },
      {
        set: 'drama',
        tells: ['Sejak itu, sinyal di kampung Nara paling kencang.', 'Since then, no village has had a better signal.'],
        cast: [
          ['flying-saucer', 70, 150, 110],
          ['girl', 30, 160],
        ],
      },
    ],
  ],
  'warung-malam': [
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
  'gol-terakhir': [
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
  'kebun-lantai-tujuh': [
    [
      {
        set: 'garden',
        says: [[44, ['Satu tomat. Akhirnya, satu tomat.', 'One tomato. At last, one tomato.']]],
        cast: [
          ['woman-gesturing-ok', 42, 190],
          ['tomato', 64, 80, 30],
        ],
      },
      {
        set: 'garden',
        tells: ['Dari lantai delapan, turun sebuah ember.', 'From the eighth floor, a bucket came down.'],
        cast: [
          ['bucket', 56, 110, 110],
          ['love-letter', 56, 60, 200],
        ],
      },
    ],
    [
      {
        set: 'garden',
        says: [[48, ['"Boleh tukar satu tomat dengan satu basil?"', '"One basil for one tomato?"']]],
        cast: [
          ['woman', 34, 180],
          ['love-letter', 60, 90, 40],
        ],
      },
      {
        set: 'tender',
        tells: ['Sekarang ember itu naik-turun tiap sore.', 'These days the bucket travels every evening.'],
        cast: [
          ['man', 28, 170],
          ['bucket', 50, 90, 60],
          ['woman', 72, 170],
        ],
      },
    ],
  ],
  'robot-ngantuk': [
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
  'detektif-lampu-merah': [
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
};
