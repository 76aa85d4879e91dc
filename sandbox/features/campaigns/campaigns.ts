/*
 * The marketing campaigns and the small web pages they lead to, as plain data. A campaign's
 * destination ties the two lists together: when it equals a key of campaignPages it stands for
 * that page, and otherwise it is passed on as a route of the app. Texts are pairs, Indonesian
 * first and English second.
 */
import type { Words } from '../catalogue/types';

/**
 * One card in the campaign list. The objects are copied before they are served, so the list below
 * acts as the starting state.
 */
export interface Campaign {
  /** The name under which links and reports know it. */
  key: string;
  /**
   * Sent to the app unchanged as campaign_type. It does not decide how the destination is
   * resolved; that depends only on whether a page of that name exists.
   */
  kind: 'webview' | 'regular' | 'external';
  /** A route of the app, or a page of the site. */
  destination: string;
  /** Names in `sandbox/media`, behind "campaign-". */
  picture: string;
  background: string;
  /**
   * Counted from the moment of the request, so a value of 12 gives an end date 12 days ahead
   * whenever the list is fetched.
   */
  daysLeft: number;
  name: Words;
  subtitle: Words;
  button: Words;
  /** Markup. Without one the card leads straight to the destination. */
  description?: Words;
}

/**
 * Names the four campaigns by the case each one shows, so that other code can refer to a case
 * without repeating its key. The values double as campaign keys and go out as analytics event
 * names, so changing one changes both.
 */
export const demoCampaigns = {
  inApp: 'Kuota_Keluarga',
  web: 'Layar_Tancap',
  game: 'Streamora_Maraton',
  outside: 'Lomba_Foto',
};

/**
 * The order matters, because the position becomes the order number sent to the app: the family
 * campaign is '1', the photo contest '4'. 'TOPUPPAGE' has no entry in campaignPages and so stays a
 * route, while the other three destinations are page names and become full addresses. The last two
 * have no description, which covers the case of a card that leads straight on. Each picture needs
 * two images, "campaign-family" and "campaign-family-small" for the first entry.
 */
export const campaigns: Campaign[] = [
  {
    key: demoCampaigns.inApp,
    kind: 'regular',
    destination: 'TOPUPPAGE',
    picture: 'family',
    background: '#FFF1D0',
    daysLeft: 12,
    name: ['Kuota Sekeluarga', 'Data for the Family'],
    subtitle: ['Beli paket bulanan, dapat hadiah buat di rumah', 'Buy a monthly package, get a treat for home'],
    button: ['Lihat Paketnya', 'See the Packages'],
    description: [
      `<p>Bulan ini, setiap paket bulanan yang kamu beli ikut undian <strong>100 hadiah buat di rumah</strong>: dari rice cooker sampai sepeda anak.</p><p>Caranya gampang:</p><ol><li>Beli paket 30 hari di aplikasi Kelvo.</li><li>Nomormu otomatis masuk undian.</li><li>Pemenang kami hubungi lewat kotak masuk aplikasi, bukan lewat telepon.</li></ol>`,
      `<p>This month every monthly package that you buy takes part in a draw for <strong>100 treats for your home</strong>, from rice cookers to children's bicycles.</p><p>It is easy:</p><ol><li>Buy a 30-day package in the Kelvo app.</li><li>Your number joins the draw by itself.</li><li>We tell the winners through the app's inbox, never by phone.</li></ol>`,
    ],
  },
  {
    key: demoCampaigns.web,
    kind: 'webview',
    destination: 'layar-tancap',
    picture: 'cinema',
    background: '#E4DBF4',
    daysLeft: 20,
    name: ['Layar Tancap Kelvo', 'Kelvo Open-Air Cinema'],
    subtitle: ['Nonton gratis di bawah bintang', 'Free films under the stars'],
    button: ['Cari Kotaku', 'Find My City'],
    description: [
      `<p>Bawa tikar, bawa teman. Kami bawa layarnya. Ada di lima kota, setiap Sabtu malam mulai <strong>jam 19.00</strong>.</p><p>Tunjukkan aplikasi Kelvo kamu di pintu masuk buat dapat popcorn gratis.</p>`,
      `<p>Bring a mat and a friend. We bring the screen. In five cities, each Saturday from <strong>7 pm</strong>.</p><p>Show your Kelvo app at the entrance and the popcorn is on us.</p>`,
    ],
  },
  {
    key: demoCampaigns.game,
    kind: 'webview',
    destination: 'streamora-maraton',
    picture: 'series',
    background: '#D5F0FB',
    daysLeft: 5,
    name: ['Maraton Streamora', 'Streamora Marathon'],
    subtitle: ['Episode pertama gratis, putar HP kamu', 'First episodes free: turn your phone'],
    button: ['Tonton', 'Watch'],
  },
  {
    key: demoCampaigns.outside,
    kind: 'external',
    destination: 'lomba-foto',
    picture: 'photo',
    background: '#DDF1D6',
    daysLeft: 31,
    name: ['Lomba Foto: Pagi di Kotamu', 'Photo Contest: Morning in Your City'],
    subtitle: ['Kirim satu foto, menangkan kamera', 'Send one photo, win a camera'],
    button: ['Ikut Lomba', 'Take Part'],
  },
];

/**
 * Keyed by the last part of the page's address, so renaming a key means renaming the destination
 * that points to it; otherwise the destination would be sent as if it were an app route. Each
 * entry is served once per language, and each of its lines becomes one list item. A page does not
 * need a campaign: 'musik-sore' is no destination in the list above, yet it can still be reached
 * by its address.
 */
export const campaignPages: Record<string, { title: Words; lines: Words[] }> = {
  'layar-tancap': {
    title: ['Layar Tancap Kelvo', 'Kelvo Open-Air Cinema'],
    lines: [
      ['Jakarta: Lapangan Banteng', 'Jakarta: Lapangan Banteng'],
      ['Bandung: Taman Tegallega', 'Bandung: Tegallega Park'],
      ['Yogyakarta: Alun-Alun Kidul', 'Yogyakarta: the southern square'],
      ['Semarang: Lapangan Pancasila', 'Semarang: Pancasila Field'],
      ['Surabaya: Taman Bungkul', 'Surabaya: Bungkul Park'],
    ],
  },
  'streamora-maraton': {
    title: ['Maraton Streamora', 'Streamora Marathon'],
    lines: [
      ['Rumah di Ujung Rel: episode 1', 'The House by the Tracks: episode 1'],
      ['Kopi dan Hujan: episode 1', 'Coffee and Rain: episode 1'],
      ['Kapten Sore: episode 1', 'Captain Afternoon: episode 1'],
    ],
  },
  'lomba-foto': {
    title: ['Lomba Foto: Pagi di Kotamu', 'Photo Contest: Morning in Your City'],
    lines: [
      ['Potret kotamu sebelum jam tujuh pagi.', 'Take a picture of your city before seven in the morning.'],
      ['Unggah satu foto, tanpa filter.', 'Upload a single photo, without a filter.'],
      ['Juri memilih tiga pemenang.', 'The jury picks three winners.'],
    ],
  },
  'musik-sore': {
    title: ['Musik Sore di Alun-Alun', 'Afternoon Music on the Square'],
    lines: [
      ['Mulai jam 16.00, gratis buat semua.', 'From 4 pm, free for everybody.'],
      ['Lima band lokal, satu panggung.', 'Five local bands, one stage.'],
      ['Isi ulang botol minummu di booth Kelvo.', 'Refill your bottle at the Kelvo booth.'],
    ],
  },
};
