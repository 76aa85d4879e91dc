const runsOf = (length: number) =>
  ['0123456789', '9876543210']
    .flatMap(digits => Array.from({ length: 11 - length }, (_, start) => digits.slice(start, start + length)))
    .join('|');

// The most memorable first: 7777, 3456, 777, then 1122, 1212 and 1221, then 345.
const PATTERNS = [
  /(\d)\1{3}/,
  new RegExp(runsOf(4)),
  /(\d)\1{2}/,
  /(\d)\1(\d)\2|(\d\d)\3|(\d)(\d)\5\4/,
  new RegExp(runsOf(3)),
];

/** For a group of four digits of a phone number. The lower the priority, the better the pattern. */
export function patternNumberChecker(group?: string | null) {
  for (const [index, pattern] of PATTERNS.entries()) {
    const found = group?.match(pattern);
    if (found) return { status: true, priority: index + 1, highlightNumber: found[0] };
  }
  return { status: false, priority: PATTERNS.length + 1, highlightNumber: '' };
}
