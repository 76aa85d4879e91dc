/*
 * Holds the recipes as static data, with the Indonesian and the English version of each text side
 * by side in one entry. The section table imports the array and hands it on, and the flat article
 * list is made from copies of its entries, so an entry added here turns up there without further
 * wiring. Position matters: it becomes the article's order number, and a recipe put in the middle
 * shifts the numbers of those after it. The bodies are HTML fragments, not plain text, and show
 * their tags if they are printed as they are.
 */
import type { Article } from '../types';

/**
 * Entries go from newest to oldest, not by popularity: 1401 was added 5 days ago and leads with
 * 16,300 reads, ahead of 1402 with 19,480. Place a new one by its daysAgo, since nothing sorts the
 * list. The minutes are typed in by hand and do not follow the cooking time; 1401 promises rice in
 * ten minutes but has 2. Ingredients, amounts and steps appear once per language, so a changed
 * recipe needs both edits. In 1403 the price of 6 thousand also stands in both titles, which makes
 * four places to change.
 */
export const kitchenArticles: Article[] = [
  {
    id: '1401',
    picture: 'article-rice',
    author: 'Intan Permatasari',
    minutes: 2,
    daysAgo: 5,
    reads: 16_300,
    isForGuests: true,
    title: ['Nasi goreng kos, sepuluh menit jadi', 'Fried rice in ten minutes, one pan'],
    content: [
      `<p>Rahasianya cuma satu: <strong>nasi kemarin</strong>. Nasi yang baru matang terlalu basah dan jadi bubur.</p>
      <h3>Bahan</h3>
      <ul><li>1 piring nasi dingin</li><li>2 siung bawang putih, 3 bawang merah</li><li>1 telur</li><li>1 sendok kecap manis, garam, cabai sesukamu</li></ul>
      <h3>Caranya</h3>
      <ol><li>Tumis bawang dan cabai sampai wangi.</li><li>Geser ke pinggir, lalu orak-arik telurnya.</li><li>Masukkan nasi, besarkan api, dan aduk tiga menit.</li><li>Kecap paling akhir, lewat pinggir wajan, biar agak gosong dan harum.</li></ol>
      <p>Punya kerupuk? Sekarang waktunya.</p>`,
      `<p>There is only one secret: <strong>yesterday's rice</strong>. Freshly cooked rice is too wet and turns to porridge.</p>
      <h3>You need</h3>
      <ul><li>1 plate of cold rice</li><li>2 cloves of garlic, 3 shallots</li><li>1 egg</li><li>1 spoon of sweet soy sauce, salt, as much chilli as you dare</li></ul>
      <h3>How to</h3>
      <ol><li>Fry garlic, shallots and chilli until they smell good.</li><li>Push them aside and scramble the egg.</li><li>Add the rice, turn up the heat and stir for three minutes.</li><li>Soy sauce goes in last, down the side of the pan, so that it catches a little.</li></ol>
      <p>Got crackers? Now is the time.</p>`,
    ],
  },
  {
    id: '1402',
    picture: 'article-noodles',
    author: 'Intan Permatasari',
    minutes: 2,
    daysAgo: 10,
    reads: 19_480,
    title: ['Mi instan, versi niat', 'Instant noodles, but make an effort'],
    content: [
      `<p>Gak ada yang salah dengan mi instan jam sebelas malam. Tapi dengan dua menit tambahan, rasanya jadi makan malam.</p>
      <ul><li><strong>Telur setengah matang.</strong> Pecahkan ke kuah, tutup, matikan api, tunggu dua menit.</li><li><strong>Sawi atau bayam.</strong> Masuk di 30 detik terakhir.</li><li><strong>Jeruk nipis.</strong> Perasannya bikin kuah terasa segar.</li><li><strong>Setengah bumbu dulu.</strong> Cicipi, baru tambah. Sering kali gak perlu.</li></ul>
      <p>Favorit redaksi: kuah kari, telur, dan satu sendok selai kacang. Percaya aja dulu.</p>`,
      `<p>There is nothing wrong with instant noodles at eleven at night. But two more minutes turn them into dinner.</p>
      <ul><li><strong>A soft egg.</strong> Crack it into the broth, cover, turn off the heat and wait two minutes.</li><li><strong>Some greens.</strong> They go in for the last 30 seconds.</li><li><strong>Lime.</strong> A squeeze of it wakes up the broth.</li><li><strong>Half the seasoning.</strong> Taste, then add. Often you need not.</li></ul>
      <p>Our favourite: curry broth, egg and a spoon of peanut butter. Just trust us.</p>`,
    ],
  },
  {
    id: '1403',
    picture: 'article-coffee',
    author: 'Reza Firmansyah',
    minutes: 3,
    daysAgo: 14,
    reads: 12_710,
    title: ['Es kopi susu rumahan, 6 ribu segelas', 'Iced milk coffee at home, 6 thousand a glass'],
    content: [
      `<p>Segelas di kafe 25 ribu. Di rumah, 6 ribu, dan kamu boleh memakai sandal jepit.</p>
      <h3>Seduh yang pekat</h3>
      <p>Dua sendok makan kopi bubuk, 60 ml air panas, diamkan empat menit, lalu saring. Tanpa mesin.</p>
      <h3>Gula aren cair</h3>
      <p>Larutkan gula aren dengan air sama banyak. Tahan dua minggu di kulkas.</p>
      <h3>Urutan itu penting</h3>
      <p>Gula, es, susu, lalu kopi pelan-pelan di atasnya. Foto dulu, baru diaduk.</p>`,
      `<p>A glass costs 25 thousand in a café. At home it is 6 thousand, and flip-flops are welcome.</p>
      <h3>Brew it strong</h3>
      <p>Two spoons of ground coffee, 60 ml of hot water, four minutes, then strain. No machine needed.</p>
      <h3>Palm sugar syrup</h3>
      <p>Dissolve palm sugar in the same amount of water. It keeps for two weeks in the fridge.</p>
      <h3>The order matters</h3>
      <p>Sugar, ice, milk, and the coffee slowly on top. Take the photo first, then stir.</p>`,
    ],
  },
  {
    id: '1404',
    picture: 'article-breakfast',
    author: 'Reza Firmansyah',
    minutes: 2,
    daysAgo: 21,
    reads: 5_890,
    title: ['Sarapan lima menit, tanpa kompor', 'Breakfast in five minutes, no stove'],
    content: [
      `<p>Kesiangan bukan alasan berangkat lapar. Siapkan malam ini, makan besok sambil memakai sepatu.</p>
      <h3>Oat semalaman</h3>
      <p>Setengah gelas oat, satu gelas susu, satu pisang. Tutup, masukkan kulkas. Selesai.</p>
      <h3>Roti isi alpukat</h3>
      <p>Lumatkan setengah alpukat dengan garam dan jeruk nipis. Tambah telur rebus kalau ada.</p>
      <h3>Gelas hijau</h3>
      <p>Bayam segenggam, nanas, air kelapa. Kamu gak akan merasakan bayamnya.</p>`,
      `<p>Being late is no reason to leave hungry. Make it tonight, eat it tomorrow while you tie your shoes.</p>
      <h3>Overnight oats</h3>
      <p>Half a glass of oats, a glass of milk, a banana. Cover it, put it in the fridge, done.</p>
      <h3>Avocado on bread</h3>
      <p>Mash half an avocado with salt and lime. Add a boiled egg if there is one.</p>
      <h3>A glass of green</h3>
      <p>A handful of spinach, pineapple, coconut water. You will not taste the spinach.</p>`,
    ],
  },
];
