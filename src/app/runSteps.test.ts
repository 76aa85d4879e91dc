/*
 * Checks that runSteps starts each step in turn despite failures, and that undoing reaches the
 * last listener.
 */
import { runSteps } from './runSteps';

test('steps start in order whether one hangs, throws or rejects, and every listener goes at the end', () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const seen: string[] = [];
  const step = (name: string, outcome: () => unknown) => () => {
    seen.push(name);
    return outcome();
  };
  const fail = () => {
    throw new Error('broken');
  };

  const undo = runSteps(
    {
      hangs: step('hangs', () => new Promise(() => {})),
      throws: step('throws', fail),
      rejects: step('rejects', async () => fail()),
      sticks: step('sticks', () => fail),
      listens: step('listens', () => () => seen.push('removed')),
    },
    undefined,
  );
  expect(seen).toEqual(['hangs', 'throws', 'rejects', 'sticks', 'listens']);

  // The step named sticks answered `fail` as its undo function, so undoing throws there first; the
  // listener after it must still be removed.
  undo();
  expect(seen.at(-1)).toBe('removed');
});
