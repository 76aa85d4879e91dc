import { pulang } from '../movies/pulang';
import { shot, type Shot } from './shots';

/** By the slug of the video or film. Artwork draws what they name. */
export const films: Record<string, Shot[]> = {
  'kereta-pagi': [
    shot(
      'station',
      ['05.40. Peronnya masih sepi.', '5:40. The platform is still quiet.'],
      ['train', 62, 44, 'bob'],
      ['luggage', 26, 26],
    ),
    shot(
      'carriage',
      ['Pilih kursi di dekat jendela.', 'Take the window seat.'],
      ['woman-walking-facing-right', 30, 54, 'across'],
      ['seat', 72, 40],
    ),
    shot(
      'field',
      ['Sawah bangun pelan-pelan.', 'The rice fields wake up slowly.'],
      ['locomotive', 20, 30, 'across', 12],
      ['sheaf-of-rice', 30, 26, 'sway'],
      ['sheaf-of-rice', 74, 30, 'sway'],
    ),
    shot(
      'carriage',
      ['Kopi, roti, dan tidak ada rapat.', 'Coffee, bread and no meetings.'],
      ['hot-beverage', 38, 30, 'bob'],
      ['croissant', 62, 26],
    ),
    shot(
      'street',
      ['Sampai. Kotanya baru buka.', 'We have arrived. The town is just opening.'],
      ['woman-raising-hand', 48, 56],
      ['bird', 74, 16, 'back', 50],
    ),
  ],
  'nasi-goreng-kos': [
    shot(
      'room',
      ['Modalnya sepuluh ribu dan nasi semalam.', "You need ten thousand rupiah and last night's rice."],
      ['cook', 36, 60],
      ['cooked-rice', 68, 30, 'bob'],
    ),
    shot(
      'stall',
      ['Bawang dulu, sampai wangi.', 'Garlic first, until it smells good.'],
      ['garlic', 34, 26, 'bob'],
      ['onion', 52, 26, 'bob'],
      ['hot-pepper', 70, 26, 'bob'],
    ),
    shot(
      'drama',
      ['Api besar. Masukkan telurnya.', 'High heat. In goes the egg.'],
      ['cooking', 50, 56, 'sway'],
      ['fire', 78, 34, 'pulse'],
    ),
    shot(
      'stall',
      ['Nasi, kecap, lalu aduk terus.', 'Rice, sweet soy sauce, and keep stirring.'],
      ['shallow-pan-of-food', 50, 56, 'sway'],
    ),
    shot(
      'room',
      ['Jadi! Jangan lupa kerupuknya.', "Done! Don't forget the crackers."],
      ['curry-rice', 40, 44, 'pulse'],
      ['face-savoring-food', 72, 40, 'bob'],
    ),
  ],
  'bintang-di-atap': [
    shot(
      'hill',
      ['Matikan lampu, tunggu sepuluh menit.', 'Lights off, and wait ten minutes.'],
      ['girl', 34, 44],
      ['telescope', 64, 44],
    ),
    shot(
      'space',
      ['Cari tiga bintang yang berjajar: itu Orion.', 'Look for three stars in a row: that is Orion.'],
      ['star', 36, 14, 'pulse', 52],
      ['star', 48, 14, 'pulse', 47],
      ['star', 60, 14, 'pulse', 42],
    ),
    shot(
      'space',
      ['Yang tidak berkedip itu planet.', 'The one that does not twinkle is a planet.'],
      ['ringed-planet', 52, 50, 'sway', 24],
    ),
    shot(
      'hill',
      ['Kalau lewat cepat, buat permintaan.', 'If it moves fast, make a wish.'],
      ['shooting-star', 70, 26, 'back', 50],
      ['girl', 34, 44],
    ),
    shot(
      'hill',
      ['Besok malam lagi, ya.', 'Same time tomorrow?'],
      ['crescent-moon', 60, 28, 'rise', 40],
      ['cat', 34, 30],
    ),
  ],
  'perahu-sore': [
    shot(
      'tender',
      ['Pukul lima, perahu terakhir berangkat.', 'At five, the last boat leaves.'],
      ['sailboat', 24, 50, 'across'],
      ['sun', 76, 26, 'rise', 44],
    ),
    shot(
      'street',
      ['Tidak ada sinyal. Sempurna.', 'No signal. Perfect.'],
      ['canoe', 50, 36, 'sway'],
      ['mobile-phone-off', 76, 24, 'bob', 30],
    ),
    shot(
      'tender',
      ['Nelayan pulang, burung ikut.', 'The fishermen come home, and so do the birds.'],
      ['man-rowing-boat', 30, 46, 'across'],
      ['bird', 70, 16, 'back', 56],
    ),
    shot(
      'drama',
      ['Langitnya cuma jingga lima menit.', 'The sky is orange for just five minutes.'],
      ['sunset', 50, 56, 'pulse', 10],
    ),
    shot(
      'hill',
      ['Lalu lampu-lampu kecil menyala.', 'Then the little lights come on.'],
      ['hut', 30, 46],
      ['fire', 56, 28, 'pulse'],
      ['guitar', 74, 34],
    ),
  ],
  'kopi-tubruk': [
    shot(
      'room',
      ['Giling agak kasar. Dua sendok.', 'Grind it a little coarse. Two spoons.'],
      ['beans', 36, 34, 'bob'],
      ['spoon', 64, 36, 'sway'],
    ),
    shot(
      'stall',
      ['Air panas, bukan mendidih.', 'Hot water, not boiling.'],
      ['teapot', 46, 48, 'sway'],
      ['thermometer', 74, 36],
    ),
    shot(
      'roomAtNight',
      ['Sekarang tunggu empat menit. Jangan curang.', 'Now wait four minutes. No cheating.'],
      ['hourglass-not-done', 50, 50, 'sway'],
    ),
    shot('drama', ['Ampasnya turun sendiri.', 'The grounds sink by themselves.'], ['hot-beverage', 50, 56, 'bob']),
    shot(
      'garden',
      ['Teguk pertama selalu yang terbaik.', 'The first sip is always the best.'],
      ['man-gesturing-ok', 40, 56],
      ['hot-beverage', 70, 28],
    ),
  ],
  'hemat-baterai': [
    shot(
      'room',
      ['Pukul tiga sore, baterai 12%. Kenal?', 'Three in the afternoon, 12% left. Sounds familiar?'],
      ['man-frowning', 36, 56],
      ['low-battery', 68, 36, 'pulse'],
    ),
    shot(
      'lab',
      ['Satu: redupkan layar. Ini yang paling boros.', 'One: dim the screen. It uses the most.'],
      ['sun', 36, 36, 'pulse', 16],
      ['mobile-phone', 64, 46],
    ),
    shot(
      'lab',
      ['Dua: matikan lokasi saat tidak dipakai.', 'Two: switch off location when you do not need it.'],
      ['round-pushpin', 40, 40, 'bob'],
      ['prohibited', 66, 36],
    ),
    shot(
      'lab',
      ['Tiga: tutup notifikasi yang tidak penting.', 'Three: silence what can wait.'],
      ['bell-with-slash', 50, 48, 'sway'],
    ),
    shot(
      'street',
      ['Pulang masih 40%. Sampai jumpa!', 'Home with 40% to spare. See you!'],
      ['battery', 68, 40, 'pulse'],
      ['man-raising-hand', 36, 56],
    ),
  ],
  pulang,
};
