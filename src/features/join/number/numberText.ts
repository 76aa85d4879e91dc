import { patternNumberChecker } from '@/utils/numberPatterns';

export type TextRun = { text: string; isBold: boolean };

const GROUP = 4;

/** Where the searched digits, or else the better of the two groups' patterns, stand in the number. */
function highlightOf(number: string, searched?: string) {
  const found = searched ? number.indexOf(searched, GROUP) : -1;
  if (found >= 0) return { from: found, length: GROUP };
  const [second, third] = [number.slice(GROUP, 2 * GROUP), number.slice(2 * GROUP)].map(group =>
    patternNumberChecker(group),
  );
  const isSecond = second.status && (!third.status || second.priority < third.priority);
  const { highlightNumber } = isSecond ? second : third;
  return { from: number.indexOf(highlightNumber, isSecond ? GROUP : 2 * GROUP), length: highlightNumber.length };
}

/** "0851 - 2345 - 7777", in runs of one weight. */
export function numberRuns(msisdn: string, searched?: string) {
  const number = msisdn.replace(/^62/, '0');
  const { from, length } = highlightOf(number, searched);
  const runs: TextRun[] = [];
  function add(text: string, isBold: boolean) {
    const last = runs.at(-1);
    if (last?.isBold === isBold) last.text += text;
    else runs.push({ text, isBold });
  }
  [...number].forEach((digit, place) => {
    if (place === GROUP || place === 2 * GROUP) add(' - ', false);
    add(digit, place >= from && place < from + length);
  });
  return runs;
}
