export const displayNumber = (phone?: string | null) =>
  (phone ?? '').replace(/^62/, '0').replace(/(\d{4})(\d{4})(\d{4})/, '$1-$2-$3');
