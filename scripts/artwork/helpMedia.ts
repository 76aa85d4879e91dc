/*
 * Composes the pictures of the help topics: square tiles with one or two objects, and two wide
 * banners for signal and activation. Keys already carry their `help-` prefix, so the table is
 * exported as it stands.
 */
import { miora } from './brand';
import type { Thing } from './canvas';
import { banner, cluster, spot } from './layouts';
import { lime, sky } from './palette';
import { chat, coin, done, idCard, kelvoPhone, phone, rupiah, signalBars, sim } from './props';

// Drawn 45 wide.
const tile = (hero: Thing, front?: Thing) => spot(hero, front, 180);

/**
 * In the banners the cluster has scale 1.5, so its pale disc has radius 78 and spans 10 to 166 of
 * the 170 units of height.
 */
export const helpMedia = {
  'help-network': tile('satellite-antenna'),
  'help-packages': tile('package'),
  'help-credit': tile(coin),
  'help-payment': tile('credit-card', rupiah),
  'help-sim': tile(sim),
  'help-account': tile('identification-card'),
  'help-rewards': tile('wrapped-gift'),
  'help-roaming': tile('airplane'),
  'help-delivery': tile('delivery-truck'),
  'help-safety': tile('shield'),
  'help-fun': tile('clapper-board'),
  'help-reasons': tile(miora('calm'), chat),
  'help-signal': banner(sky.main, 320, 170, cluster(160, 88, 150, phone(signalBars(4)), { left: 'satellite-antenna' })),
  'help-activation': banner(
    lime.main,
    320,
    170,
    cluster(160, 88, 150, kelvoPhone, { front: done, left: sim, right: idCard }),
  ),
};
