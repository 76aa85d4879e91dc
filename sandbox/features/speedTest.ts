/*
 * Simulates a network speed test and takes in its result. The app downloads from and uploads to
 * one address, and each transfer is held back for as long as the world's mobile line would need,
 * so the speeds the app measures follow from that line. The result it then posts becomes a ticket
 * with both speeds in it. The advice shown before the test and the terms for network monitoring
 * are served here too.
 */
import { Buffer } from 'node:buffer';
import { setTimeout as wait } from 'node:timers/promises';
import { file, html, keptFor, ok, page, pathOf, refuse, type Feature, type World } from '../kit';
import { fileTicket } from './tickets/state';

/** The mobile line that the speed test finds, in kilobits per second and milliseconds. */
export const mobileLineOf = keptFor((_: World) => ({ download: 24_000, upload: 9000, latency: 28, isDown: false }));

/**
 * One path for both directions: a plain request downloads, a POST uploads.
 */
const server = pathOf('URL_SPEED_TEST');

/**
 * Bits divided by kilobits per second give milliseconds. A download of 3,000,000 bytes at 24,000
 * takes 1000, plus 28 of latency. While the line is down, up to 300 rounds of 100 milliseconds
 * follow, about 30 seconds, and the loop ends early once the line is back. Those rounds don't keep
 * the process running on their own.
 */
async function carry(world: World, direction: 'download' | 'upload', bytes: number) {
  const line = mobileLineOf(world);
  await wait(line.latency + (bytes * 8) / line[direction]);
  // A line that is down neither answers nor refuses, for longer than anybody waits.
  for (let round = 0; line.isDown && round < 300; round++) await wait(100, undefined, { ref: false });
}

/**
 * Each language is one complete piece of HTML, so a step added to one must be added to the other.
 */
const firstSteps = (inLanguage: (id: string, en: string) => string) =>
  inLanguage(
    '<p><b>Internet lagi lemot?</b> Coba ini dulu:</p><ol><li>Nyalakan mode pesawat, tunggu 10 detik, lalu matikan lagi.</li><li>Pindah ke tempat yang lebih terbuka, dekat jendela misalnya.</li><li>Cek sisa kuotamu di beranda.</li></ol>',
    '<p><b>Is your internet slow?</b> Try this first:</p><ol><li>Switch flight mode on, wait 10 seconds, then switch it off.</li><li>Move to a more open place, such as a window.</li><li>Check on the home page that you have data left.</li></ol>',
  );

/**
 * Shown as the second step, and it announces the measurement and how much data it may use.
 */
const secondSteps = (inLanguage: (id: string, en: string) => string) =>
  inLanguage(
    '<p><b>Masih lemot?</b> Dua langkah lagi:</p><ol><li>Matikan HP-mu, tunggu sebentar, lalu nyalakan lagi.</li><li>Lepas SIM Card Kelvo, lap pelan, lalu pasang kembali.</li></ol><p>Belum normal juga? Kami ukur jaringanmu, pakai kuota maksimal 10 MB.</p>',
    '<p><b>Still slow?</b> Two more steps:</p><ol><li>Turn your phone off, wait a moment, then turn it on again.</li><li>Take out your Kelvo SIM card, wipe it gently and put it back.</li></ol><p>No better? Let us measure your network. It takes up to 10 MB of data.</p>',
  );

/**
 * These must arrive as numbers; a number written as a string makes the result incomplete.
 */
const measured = ['mShooterMinLatency', 'mShooterMaxThpDow', 'mShooterMaxThpUpl', 'mSignalStrengthEnd'];
const described = ['mTechnoStart', 'mShooterAddress', 'mOperatorNameEnd'];
/**
 * Takes kilobits and divides by 1024, not 1000, so 24000 reads as 23.4.
 */
const mbps = (value: unknown) => (Number(value) / 1024).toFixed(1);

export const speedTest: Feature = {
  guests: {
    getSpeedtestContent: ({ inLanguage }) =>
      ok({ step_1_to_refresh: firstSteps(inLanguage), step_2_to_refresh: secondSteps(inLanguage), result: [] }),
  },
  signedIn: {
    postSpeedtestResult({ account, body }) {
      // All seven fields are required, though just the two speeds are used afterwards.
      const isWhole =
        measured.every(name => typeof body[name] === 'number') &&
        described.every(name => typeof body[name] === 'string');
      if (!isWhole) return refuse('the result is not complete');
      const [down, up] = [mbps(body.mShooterMaxThpDow), mbps(body.mShooterMaxThpUpl)];
      // The speeds are put into the text in both languages now, because the ticket holds finished
      // sentences and not the figures.
      fileTicket(account, {
        subject: 'Network',
        topic: ['Jaringan', 'Network'],
        issue: ['Hasil tes jaringan', 'Network test result'],
        news: [
          `Download ${down} Mbps dan upload ${up} Mbps udah kami terima. Tim jaringan bakal mengeceknya.`,
          `We have your result: ${down} Mbps down, ${up} Mbps up. Our network team will look into it.`,
        ],
      });
      return ok();
    },

    // Both languages are sent together, and the terms links lead to the page at the end of this
    // feature.
    getInfoNetworkPage: ({ origin }) =>
      ok([
        {
          title_id: 'Pantau Jaringanku',
          title_en: 'Monitor My Network',
          desc_id:
            '<p>Bantu kami menemukan titik sinyal yang lemah. Saat ini nyala, Kelvo boleh mengukur <b>kualitas jaringan</b> dan <b>lokasi</b> HP-mu.</p><p>Isi chat, telepon, dan riwayat internetmu gak pernah kami lihat. Matikan kapan aja kamu mau.</p>',
          desc_en:
            '<p>Help us find the places where the signal is weak. While this is on, Kelvo may measure the <b>network quality</b> and the <b>location</b> of your phone.</p><p>We never see your messages, calls or browsing. Switch it off whenever you like.</p>',
          tnc_id: `${origin}${pathOf('URL_WEBSITE')}/network-terms/id`,
          tnc_en: `${origin}${pathOf('URL_WEBSITE')}/network-terms/en`,
        },
      ]),
  },
  pages: {
    async [server]({ world, query }) {
      // A missing or unreadable size counts as 0, and larger ones are cut to 20,971,520 bytes,
      // which bounds the memory a single download takes.
      const bytes = Math.min(Number(query.bytes) || 0, 20 * 1024 * 1024);
      // The whole delay comes before the answer, which is then handed over in one piece.
      await carry(world, 'download', bytes);
      return file('application/octet-stream', Buffer.alloc(bytes, 'k'));
    },

    async [`POST ${server}`]({ world, files }) {
      // Without a file in the body the upload counts as 0 bytes and costs the latency alone.
      await carry(world, 'upload', files.body?.content.length ?? 0);
      return file('text/plain', '');
    },

    // A language other than 'en' gets the Indonesian text.
    [`${pathOf('URL_WEBSITE')}/network-terms/:language`]: ({ params }) =>
      params.language === 'en'
        ? page(
            'Network monitoring',
            html`<p>Kelvo measures signal, speed and the place of each measurement to mend weak spots.</p>
              <p>The results are kept for 90 days and never sold or shared outside Kelvo.</p>
              <p>You can switch it off at any time in Profile, Network Quality.</p>`,
          )
        : page(
            'Pantau jaringan',
            html`<p>Kelvo mengukur sinyal, kecepatan, dan lokasi pengukuran buat memperbaiki titik yang lemah.</p>
              <p>Hasilnya disimpan 90 hari, gak pernah dijual atau dibagikan ke luar Kelvo.</p>
              <p>Kamu bisa mematikannya kapan aja di Profil, Kualitas Jaringan.</p>`,
          ),
  },
};
