import { html, page, pathOf, settings, type Feature } from '../kit';

const base = pathOf('URL_CMS');

export const site: Feature = {
  pages: {
    [`${base}/${settings.ENDPOINT_TERM_CONDITION}`]: () =>
      page(
        'Syarat dan Ketentuan',
        html`<p>Ini adalah server demo Kelvo. Nomor, paket, dan pembayaran di sini tidak nyata dan tidak ditagih.</p>`,
      ),
    [`${base}/${settings.ENDPOINT_PRIVACY_POLICY}`]: () =>
      page(
        'Kebijakan Privasi',
        html`<p>Server demo ini menyimpan datamu hanya di memori, dan melupakannya saat dimatikan.</p>`,
      ),
  },
};
