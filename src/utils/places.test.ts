import { createDistance, getDistance, printDistance, sortAndMovePickup } from './places';

test('one degree of latitude is sixty nautical miles', () => {
  expect(getDistance(-6, 106, -7, 106, 'N')).toBeCloseTo(60, 1);
  expect(getDistance('-6', '106', '-7', '106', 'K')).toBeCloseTo(111.19, 1);
  expect(getDistance(60, 10, 60, 11, 'K')).toBeCloseTo(55.59, 1);
});

test('points are measured and sorted on a copy; a known distance stays', () => {
  const points = [
    { latitude: 'unknown', longitude: '' },
    { latitude: '-6.1', longitude: '106', distance: 0 },
    { latitude: '-9', longitude: '106', distance: 0.5 },
    { latitude: '-6', longitude: '106' },
  ].map(point => Object.freeze(point));
  const measured = createDistance(Object.freeze(points), { latitude: -6, longitude: 106 });
  expect(measured.map(({ distance }) => printDistance(distance))).toEqual(['0.00 m', '500.00 m', '11.12 km', '']);
});

test.each([
  ['shop:0.1 booth:0.5 shop:0.7 booth:1 booth:1.5', 'booth:0.5 booth:1 shop:0.1 shop:0.7 booth:1.5'],
  ['shop:0.1 booth:1.9 booth:2', 'booth:1.9 shop:0.1 booth:2'],
  ['shop:2.1 booth:3', 'shop:2.1 booth:3'],
])('pickup points %s are offered as %s', (given, offered) => {
  const points = given.split(' ').map(name => ({ name, type: name.split(':')[0], distance: name.split(':')[1] }));
  expect(sortAndMovePickup(Object.freeze(points), ['booth'], 2).map(({ name }) => name)).toEqual(offered.split(' '));
});
