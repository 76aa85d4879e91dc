import { films } from '../videos/films';

const shots = films['kereta-pagi'];

/** The videos within articles, by the id in their address, which has to have eleven characters. */
export const articleFilms = new Map([
  ['kelvo-trip1', { title: 'Pemandangan dari jendela kereta', shots, language: 'id' as const }],
  ['kelvo-trip2', { title: 'The view from the train', shots, language: 'en' as const }],
]);
