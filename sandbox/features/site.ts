import { html, page, pathOf, settings, type Feature } from '../kit';

const terms = `${pathOf('URL_CMS')}/${settings.ENDPOINT_TERM_CONDITION}`;
const privacy = `${pathOf('URL_CMS')}/${settings.ENDPOINT_PRIVACY_POLICY}`;

export const site: Feature = {
  pages: {
    [pathOf('URL_WEBSITE')]: () =>
      page(
        'Kelvo',
        html`<p>Nomor baru, cara kamu. Pilih nomor dan paketnya sendiri, SIM-nya diantar ke rumah.</p>
          <p>Cek kuota, beli topping, dan kirim kado buat teman, semuanya dari satu aplikasi.</p>
          <p><a href="${terms}">Syarat dan Ketentuan</a> · <a href="${privacy}">Kebijakan Privasi</a></p>`,
      ),
    [terms]: () =>
      page(
        'Syarat dan Ketentuan',
        html`<p>Ini adalah server demo Kelvo. Nomor, paket, dan pembayaran di sini tidak nyata dan tidak ditagih.</p>
          <ol>
            <li>Kelvo adalah layanan prabayar. Paket aktif setelah pembayaranmu kami terima.</li>
            <li>SIM Card harus didaftarkan dengan NIK dan nomor Kartu Keluarga milikmu sendiri.</li>
            <li>Kuota berlaku sampai masa aktif paketnya habis.</li>
            <li>Jangan berikan kode OTP kepada siapa pun, termasuk yang mengaku dari Kelvo.</li>
          </ol>`,
      ),
    [privacy]: () =>
      page(
        'Kebijakan Privasi',
        html`<p>Server demo ini menyimpan datamu hanya di memori, dan melupakannya saat dimatikan.</p>
          <ul>
            <li>Nomor HP dan emailmu dipakai untuk masuk ke akunmu.</li>
            <li>Data identitasmu dipakai hanya untuk registrasi SIM Card.</li>
            <li>Alamat dan lokasimu dipakai untuk mengantar pesanan dan mencari tempat ambil terdekat.</li>
          </ul>`,
      ),
    [`${pathOf('YOUTUBE_EMBED_URL')}/:video`]: ({ params }) =>
      page('Video', html`<p>Di server sungguhan, video ${params.video} diputar di sini.</p>`),
  },
};
