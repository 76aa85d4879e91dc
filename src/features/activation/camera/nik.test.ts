import { findNik } from './nik';

const box = { left: 0, top: 0, width: 0, height: 0 };

const block = (...lines: string[]) => ({ lines: lines.map(line => line.split(' ').map(text => ({ text, box }))) });

test.each([
  ['among other words', [block('NIK : 3174055708990003')], '3174055708990003'],
  ['with letters for digits', [block('3l7uO557D899b0O3')], '3174055708996003'],
  ['twice', [block('3174055708990003 3174050101190007'), block('3273010101010001')], '3174055708990003'],
  ['after an empty block', [block(), block('3174055708990003')], '3174055708990003'],
  ['with another letter', [block('3174O557B8990003')], undefined],
  ['too short or too long', [block('317405570899000 31740557089900031')], undefined],
  ['with a leading zero', [block('O174055708990003')], undefined],
  ['on a second line', [block('PROVINSI', '3174055708990003')], undefined],
])('a number %s', (_, blocks, nik) => {
  expect(findNik(blocks)?.nik).toBe(nik);
});
