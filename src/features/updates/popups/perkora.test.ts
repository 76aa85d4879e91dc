import { duePerkoraPopup, type LastSeen } from './perkora';

const member = { level: 3, exp: 500, startCoin: 500 };
const last = (level: number, kind: string | false, month: number): LastSeen => ({ level, kind, month });

test.each([
  ['first use', last(NaN, false, NaN), 3, 500, 'welcome'],
  ['a higher level before any welcome', last(2, false, NaN), 3, 500, 'welcome'],
  ['a higher level, also at the turn of a half year', last(2, 'welcome', 5), 7, 500, 'levelup'],
  ['no level remembered', last(NaN, 'welcome', 3), 3, 500, null],
  ['July after May, whatever came last', last(3, 'reset', 5), 7, 900, 'reset'],
  ['July after June', last(3, 'welcome', 6), 7, 500, null],
  ['February after September, at the foot of the level', last(3, 'levelup', 9), 2, 500, 'reset'],
  ['the same with points earned since', last(3, 'levelup', 9), 2, 501, null],
  ['the same after a reset', last(3, 'reset', 9), 2, 500, null],
])('%s', (_, seen, month, exp, expected) => {
  expect(duePerkoraPopup({ ...member, exp }, seen, month)).toBe(expected);
});
