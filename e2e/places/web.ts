import type { Places } from '../support/places';

export const places: Places = {
  site: {
    route: 'WEBVIEWPAGE',
    params: ({ app }) => ({ uri: `${app.origin}/site` }),
    shows: ({ page }) => page.getByTestId('webView').contentFrame().getByRole('heading'),
  },
  markup: {
    route: 'HTMLVIEWPAGE',
    params: {
      title: 'Ketentuan Paket',
      translateTitle: false,
      content: `<h2>Masa aktif</h2><p>Paket berlaku <b>30 hari</b> sejak pembayaran diterima.</p>
        <ul><li>Kuota utama berlaku di semua jaringan.</li><li>Sisa kuota hangus di akhir masa aktif.</li></ul>`,
    },
    shows: ({ page }) => page.getByText('Sisa kuota hangus'),
  },
};
