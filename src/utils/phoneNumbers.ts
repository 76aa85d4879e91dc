/** The way every page writes it: "0851 0000 0001". */
export const phoneText = (phone?: string | number | null) =>
  String(phone ?? '')
    .replace(/^62/, '0')
    .replace(/^(\d{4})(\d{4})(?=\d)/, '$1 $2 ');
