import type { ServerGame } from './records';

type Words = [id: string, en: string];
type Sample = { key: string; title: Words; kind: Words; description: Words; rating: number; played: number };

export const sampleGames: Sample[] = [
  {
    key: 'star',
    title: ['Lompat Bintang', 'Star Hopper'],
    kind: ['Ketangkasan', 'Reflexes'],
    description: ['Tangkap bintangnya sebelum pindah tempat.', 'Catch the star before it hops away.'],
    rating: 4.8,
    played: 12_480,
  },
  {
    key: 'cat',
    title: ['Kejar Kucing Oren', 'Catch That Cat'],
    kind: ['Santai', 'Casual'],
    description: ['Si oren kabur lagi. Bawa pulang, yuk!', 'The ginger cat is out again. Bring it home!'],
    rating: 4.9,
    played: 20_315,
  },
  {
    key: 'rickshaw',
    title: ['Setop Bajaj!', 'Stop That Bajaj'],
    kind: ['Ketangkasan', 'Reflexes'],
    description: ['Cuma bajaj yang tahu kapan bajaj belok.', 'Only the bajaj knows where it will turn.'],
    rating: 4.6,
    played: 9_204,
  },
  {
    key: 'kite',
    title: ['Layangan Putus', 'Runaway Kite'],
    kind: ['Santai', 'Casual'],
    description: ['Benangnya putus! Siapa cepat, dia dapat.', 'The string has snapped! First come, first served.'],
    rating: 4.5,
    played: 7_118,
  },
  {
    key: 'cracker',
    title: ['Lomba Kerupuk', 'Cracker Contest'],
    kind: ['Klasik', 'Classic'],
    description: ['Lomba tujuh belasan, sepanjang tahun.', 'The Independence Day contest, all year round.'],
    rating: 4.7,
    played: 15_662,
  },
  {
    key: 'mango',
    title: ['Panen Mangga', 'Mango Harvest'],
    kind: ['Santai', 'Casual'],
    description: ['Mangga tetangga sudah matang.', "The neighbour's mangoes are ripe."],
    rating: 4.4,
    played: 5_930,
  },
];

/** In the games portal's form. */
export const toServerGame = (
  { key, title, kind, description, rating, played }: Sample,
  language: string,
  pictureOf: (name: string) => string,
) => {
  const say = (words: Words) => words[language === 'en' ? 1 : 0];
  return {
    id: key,
    title: say(title),
    game_url: `/play/${key}`,
    description: say(description),
    published_at: '2025-08-17T03:00:00.000Z',
    tag: { title: say(kind) },
    icon: { title: 'joystick' },
    cover_img: pictureOf(`game-${key}`),
    thumbnail_img: pictureOf(`game-${key}`),
    description_img: [pictureOf(`game-${key}`)],
    is_liked: 0,
    is_rating: 0,
    user_rating: '',
    liked: Math.round(played / 7),
    played,
    rating,
  } satisfies ServerGame;
};
