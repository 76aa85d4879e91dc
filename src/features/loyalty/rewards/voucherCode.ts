/** A server sends a bare code, a link, or "label;code". */
export function splitVoucherCode(voucherCode?: string | null) {
  const [first, second] = String(voucherCode ?? '').split(';');
  return second === undefined ? { label: '', code: first.trim() } : { label: `${first};`, code: second.trim() };
}
