/*
 * Tells the short film about a man who misses the last train and cycles home through the night, as
 * a list of shots made at load. Each shot names a backdrop, gives a caption in Indonesian and
 * English, and then places its figures, some of them with a movement.
 */
import { shot } from '../videos/shots';

/**
 * The shots are in story order and the captions build on each other, so moving one can break the
 * plot: the tyre fails at kilometre nineteen of twenty-three, which leaves four to walk. Backdrops
 * may return, as the hill does. A figure without a movement name, such as the frowning man, simply
 * has none given.
 */
export const pulang = [
  shot(
    'station',
    ['Kereta terakhir ke rumah: 23.10.', 'The last train home: 11:10 p.m.'],
    ['station', 64, 46],
    ['man-running-facing-right', 10, 50, 'across'],
  ),
  shot('dark', ['Pukul 23.11.', '11:11 p.m.'], ['train', 46, 44, 'back'], ['man-frowning', 78, 50]),
  shot(
    'roomAtNight',
    ['"Bu, aku pasti pulang sebelum subuh."', '"Mum, I will be home before dawn. I promise."'],
    ['mobile-phone', 40, 44, 'bob'],
    ['old-woman', 68, 44],
  ),
  shot(
    'street',
    ['Penjaga stasiun punya sepeda. Remnya tinggal satu.', 'The guard has a bicycle. It has one brake left.'],
    ['bicycle', 40, 44, 'sway'],
    ['guard', 72, 54],
  ),
  shot(
    'hill',
    ['Dua puluh tiga kilometer, satu bukit.', 'Twenty-three kilometres and one hill.'],
    ['man-biking', 12, 50, 'across'],
  ),
  shot(
    'rain',
    ['Tentu saja hujan.', 'Of course it rains.'],
    ['man-biking', 14, 50, 'across'],
    ['umbrella-with-rain-drops', 80, 36, 'bob'],
  ),
  shot(
    'stall',
    ['Warung yang masih buka tidak mau dibayar.', 'The stall that is still open will not take his money.'],
    ['cook', 34, 56],
    ['steaming-bowl', 56, 28, 'pulse'],
    ['man', 76, 48],
  ),
  shot(
    'dark',
    ['Ban depan menyerah di kilometer sembilan belas.', 'The front tyre gives up at kilometre nineteen.'],
    ['bicycle', 50, 44, 'sway'],
    ['flashlight', 24, 26, 'pulse', 20],
  ),
  shot(
    'hill',
    ['Sisanya jalan kaki. Seekor kucing ikut.', 'He walks the rest. A cat comes along.'],
    ['man-walking-facing-right', 14, 50, 'across'],
    ['cat', 4, 26, 'across'],
  ),
  shot(
    'tender',
    ['Langit mulai terang.', 'The sky begins to lighten.'],
    ['sun', 60, 36, 'rise', 20],
    ['rooster', 26, 36, 'bob'],
  ),
  shot(
    'street',
    ['Lampu teras masih menyala.', 'The porch light is still on.'],
    ['house-with-garden', 60, 60],
    ['man-walking-facing-right', 10, 44, 'across'],
  ),
  shot(
    'tender',
    ['Sebelum subuh.', 'Before dawn.'],
    ['old-woman', 38, 50],
    ['man', 62, 50],
    ['red-heart', 50, 18, 'pulse', 58],
  ),
];
