import { framed, picture, pictogram, put, rect, shade, shape, type Thing } from './canvas';
import { banner, cluster, scene, type Cast } from './layouts';
import { forest, grey, lime, ocean, orange, rose, sky, sun, violet, white, type Hue } from './palette';
import { shield, tiers } from './pictures/levels';
import { percent, pill, voucher } from './props';

const badges = tiers
  .slice(1)
  .flatMap(({ hue, emblem }, at) => [
    [`level-${at + 1}`, picture(framed(shield(hue, emblem, at + 1), 121, 121), 288)] as const,
    [
      `level-${at + 1}-grey`,
      picture(framed(shield(grey, pictogram('lock-simple-fill', white), at + 1), 121, 121), 288),
    ] as const,
  ]);

const reward = (hue: Hue, hero: Thing, cast?: Cast) => banner(hue.main, 234, 156, cluster(117, 84, 104, hero, cast));

const movement = (hue: Hue, hero: Thing) =>
  picture(shape(100, 100, rect(0, 0, 100, 100, 22, shade(hue.pale, hue.light)), put(hero, 50, 50, 66)), 120);

const merchandise = (hue: Hue, hero: Thing) =>
  picture(shape(100, 100, rect(0, 0, 100, 100, 0, shade(hue.pale, hue.light)), put(hero, 50, 50, 68)), 480);

export const loyaltyMedia = {
  ...Object.fromEntries(badges),
  'reward-data-1': reward(sky, 'rocket', { front: pill('1 GB', orange) }),
  'reward-data-5': reward(ocean, 'ringed-planet', { front: pill('5 GB', orange) }),
  'reward-calls': reward(forest, 'telephone-receiver', { front: pill('60', sky) }),
  'reward-coffee': reward(orange, 'hot-beverage', { front: voucher }),
  'reward-noodles': reward(sun, 'steaming-bowl', { front: percent }),
  'reward-cinema': reward(violet, 'popcorn', { front: 'admission-tickets' }),
  'reward-games': reward(lime, 'video-game', { front: 'gem-stone' }),
  'merchandise-headphones': merchandise(violet, 'headphone'),
  'merchandise-backpack': merchandise(sun, 'backpack'),
  'merchandise-cap': merchandise(lime, 'billed-cap'),
  'merchandise-shirt': merchandise(sky, 't-shirt'),
  'merchandise-stickers': merchandise(rose, 'glowing-star'),
  'merchandise-skateboard': merchandise(orange, 'skateboard'),
  'coins-purchase': movement(sky, 'shopping-bags'),
  'coins-video': movement(violet, 'clapper-board'),
  'coins-reward': movement(rose, 'wrapped-gift'),
  birthday: scene(sun, 'birthday-cake', { front: 'wrapped-gift', left: 'balloon', right: 'party-popper' }),
};
