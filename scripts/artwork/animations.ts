/*
 * Draws the looping pictures as lists of SVG frames. Each animation is a function from a turn, the
 * share of the loop that has passed, to a shape; `animation` samples it at even steps and packs
 * the frames into a Picture. The two tips share one backdrop and switch their contents at fixed
 * points of the turn.
 */
import { area, disc, line, moved, pictogram, put, rect, ring, shape, type Picture, type Shape } from './canvas';
import { forest, mist, navy, orange, silver, sky, sun, white } from './palette';
import { coin, gauge, phoneShowing, signalBars } from './props';

/**
 * The turn goes from 0 to just below 1: with 24 frames the last is 23/24. Frame 0 therefore
 * follows it without a doubled picture. All frames take their box from the first.
 */
function animation(pixels: number, count: number, frameMs: number, draw: (turn: number) => Shape): Picture {
  const frames = Array.from({ length: count }, (_, at) => draw(at / count));
  return { ...frames[0], pixels, frameMs, frames: frames.map(frame => frame.markup) };
}

/**
 * Eases from 0 up to 1 and back: 0 at the start, 0.5 at a quarter, 1 at half, so the loop closes
 * without a jump.
 */
const swing = (turn: number) => (1 - Math.cos(turn * 2 * Math.PI)) / 2;

export const spinner = animation(200, 24, 40, turn =>
  shape(
    100,
    100,
    disc(50, 50, 49, white),
    ring(50, 50, 29, sky.pale, 10),
    moved(
      `rotate(${turn * 360} 50 50)`,
      line('M21 50A29 29 0 0 1 60 22.75', sky.main, 10),
      disc(75.1, 35.5, 6, sun.main),
    ),
  ),
);

/**
 * The width follows a cosine during the first half: full at turn 0, narrowest at 0.125, full again
 * at 0.25. From 0.5 on, Math.min holds it at full width. The floor of 0.12 keeps a sliver visible
 * when the coin is edge-on.
 */
export const turningCoin = animation(96, 24, 70, turn => {
  // It rests for most of the loop, so that it does not pull the eye from the price beside it.
  const breadth = Math.max(0.12, Math.abs(Math.cos(Math.min(1, turn * 2) * 2 * Math.PI)));
  return shape(100, 100, moved(`translate(50 50) scale(${breadth} 1)`, put(coin, 0, 0, 98)));
});

export const speedDial = animation(840, 20, 80, turn =>
  shape(200, 130, disc(100, 65, 58, sky.light), put(gauge(0.15 + 0.75 * swing(turn)), 100, 65, 104)),
);

const tip = (...parts: string[]) =>
  shape(
    240,
    150,
    rect(0, 0, 240, 150, 0, white),
    area('M46 68C48 32 82 12 122 10C164 8 194 32 197 68C200 110 176 138 132 140C78 143 43 118 46 68Z', sky.pale),
    ...parts,
  );

export const flightModeTip = animation(720, 12, 250, turn => {
  // With 12 frames this covers frames 3 to 7, which is 1.25 seconds.
  const isFlying = turn >= 0.25 && turn < 0.6;
  // One bar before flight mode, none during it, then one more per frame: frame 8 gives round(1.04)
  // = 1 and frame 11 gives 4. Math.max holds the negative values of the earlier frames at 0.
  const bars = turn < 0.25 ? 1 : Math.max(0, Math.round((turn - 0.58) * 12));
  const screen =
    put(pictogram('airplane-tilt-fill', isFlying ? orange.main : silver), 29, 42, 30) +
    rect(13, 66, 32, 17, 8.5, isFlying ? orange.main : mist) +
    disc(isFlying ? 36.5 : 21.5, 74.5, 6.5, white);
  return tip(
    put(phoneShowing(screen, white), 108, 76, 118),
    disc(168, 52, 23, white),
    put(signalBars(bars, forest.light), 167, 51, 26),
  );
});

/**
 * The arrow circles at double speed because it shows for only half the loop, just enough for one
 * full round. Then the bars climb by one per frame, starting with 1 at turn 0.5.
 */
export const restartTip = animation(720, 12, 250, turn => {
  const isOff = turn < 0.5;
  const screen = isOff
    ? put(pictogram('power-bold', white), 29, 52, 20) +
      moved(`rotate(${turn * 720} 29 52)`, line('M12 52A17 17 0 0 1 29 35', sky.main, 3))
    : put(signalBars(Math.round((turn - 0.42) * 12)), 29, 52, 30);
  return tip(
    put(phoneShowing(screen, isOff ? navy : white), 108, 76, 118),
    disc(168, 52, 23, white),
    put(pictogram(isOff ? 'arrow-clockwise-bold' : 'check-bold', isOff ? sky.main : forest.light), 168, 52, 26),
  );
});
