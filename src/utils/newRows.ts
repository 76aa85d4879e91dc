/**
 * What has come to the top of a history since an earlier look at its first page. Rows that look alike count one by one,
 * so leave out what changes from answer to answer.
 */
export function newRows<Row>(before: readonly Row[], now: readonly Row[]): Row[] {
  const [earlier, later] = [before, now].map(rows => rows.map(row => JSON.stringify(row)));
  const count = later.findIndex((_, start) => later.slice(start).every((row, at) => row === earlier[at]));
  return now.slice(0, count < 0 ? now.length : count);
}
