/*
 * Cuts a full list down to the page a query asks for: of 25 rows, page 3 holds the last 5.
 */
import type { Call } from '../../kit';

export function pageOf<Row>({ query }: Call, rows: Row[]) {
  // A missing, zero or non-numeric value falls back to the default.
  const per_page = Number(query.per_page) || 10;
  const current_page = Number(query.page) || 1;
  return {
    current_page,
    per_page,
    last_page: Math.ceil(rows.length / per_page) || 1,
    total: rows.length,
    data: rows.slice((current_page - 1) * per_page, current_page * per_page),
  };
}
