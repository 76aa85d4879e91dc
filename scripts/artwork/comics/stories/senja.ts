/*
 * Holds the last group of four stories, one of them three chapters long, as a constant built once
 * when the module loads. The path is the usual one from key to chapter to row, but a row's entry
 * is not always a panel: it can also be an array of panels that together take one place in the
 * row. Code that walks these rows therefore has to tell an array from a panel object before
 * reading a set or cast. Panels still follow each other in reading order, inside such a group as
 * well as across rows.
 */
import type { Stories } from '../page';

/**
 * Groups occur twice, both in 'anak-kos': senja['anak-kos'][0][1][1] holds the rumbling stomach
 * and the knock at the door, and [1][1][0] holds the frying pan and the bowl. The knock thus needs
 * one more index, [0][1][1][1]. Both panels of a group state the same height, 320 or 330, below
 * the 420 to 440 of panels with two spoken lines. The English is often a free rendering: one
 * caption says the room is always full, its partner that nobody moves out. Swapping the two
 * strings of a pair still compiles, so check their order by eye. The other three stories also
 * stand in shortStories, one level shallower.
 */
export const senja: Stories = {
  'anak-kos': [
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
  ],
  'kurir-hujan': [
    [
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
  ],
  'planet-nara': [
    [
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
          tells: [
            'Sejak itu, sinyal di kampung Nara paling kencang.',
            'Since then, no village has had a better signal.',
          ],
          cast: [
            ['flying-saucer', 70, 150, 110],
            ['girl', 30, 160],
          ],
        },
      ],
    ],
  ],
  'kebun-lantai-tujuh': [
    [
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
  ],
};
