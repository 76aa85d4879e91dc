import { ok, refuse, type Feature } from '../../kit';
import type { Words } from '../catalogue/types';
import { channelOf, findChannel, rupiah, type ChannelCode } from './channels';

interface Guide {
  title: Words;
  steps: Words[];
}

// The app strips the tags, so only the line breaks keep the steps apart.
const numbered = (steps: string[]) => steps.map((step, index) => `<p>${index + 1}. ${step}</p>`).join('\n');

const enterAccount: Words = ['Masukkan nomor Virtual Account-mu.', 'Enter your virtual account number.'];
const checkAmount: Words = [
  'Pastikan nama Kelvo dan jumlahnya sudah benar, lalu konfirmasi.',
  'Check that the name Kelvo and the amount are right, then confirm.',
];
const keepReceipt: Words = [
  'Simpan bukti bayarmu. Pesananmu langsung kami proses.',
  'Keep your receipt. We handle your order right away.',
];

const transferBy = (title: string, first: Words): Guide => ({
  title: [title, title],
  steps: [
    first,
    ['Pilih Transfer, lalu Virtual Account.', 'Choose Transfer, then Virtual Account.'],
    enterAccount,
    checkAmount,
    keepReceipt,
  ],
});

function guidesOf(code: ChannelCode): Guide[] {
  const { name, category, fee } = channelOf(code);
  if (category === 'va') {
    return [
      transferBy(`Mobile Banking ${name}`, [`Masuk ke aplikasi ${name}.`, `Log in to the ${name} app.`]),
      transferBy(`ATM ${name}`, ['Masukkan kartu ATM dan PIN-mu.', 'Insert your card and enter your PIN.']),
      transferBy(`Internet Banking ${name}`, [`Masuk ke situs ${name}.`, `Log in to the ${name} website.`]),
    ];
  }
  const steps: Words[] =
    category === 'tunai'
      ? [
          ['Bilang ke kasir kamu mau bayar pesanan Kelvo.', 'Tell the cashier that you want to pay for a Kelvo order.'],
          ['Tunjukkan kode bayar di aplikasimu.', 'Show the payment code in your app.'],
          fee
            ? [`Bayar tagihanmu plus biaya admin ${rupiah(fee)}.`, `Pay your bill plus a fee of ${rupiah(fee)}.`]
            : ['Bayar sesuai tagihanmu.', 'Pay your bill.'],
        ]
      : [
          [`Buka aplikasi ${name}.`, `Open the ${name} app.`],
          ['Buka permintaan pembayaran dari Kelvo.', 'Open the payment request from Kelvo.'],
          checkAmount,
        ];
  return [{ title: [`Bayar lewat ${name}`, `Pay with ${name}`], steps: [...steps, keepReceipt] }];
}

function pickupGuide(store: string, days: number) {
  const steps: Words[] = [
    ['Tunggu kabar bahwa SIM Card-mu sudah sampai.', 'Wait for our message that your SIM card has arrived.'],
    [`Datang ke ${store} pilihanmu dalam ${days} hari.`, `Go to the ${store} you chose within ${days} days.`],
    ['Tunjukkan kode pengambilanmu ke kasir.', 'Show your pickup code to the cashier.'],
    [
      'Cek segelnya masih utuh, lalu aktifkan di aplikasi.',
      'Check that the seal is whole, then activate it in the app.',
    ],
  ];
  return ok([{ desc_id: numbered(steps.map(([id]) => id)), desc_en: numbered(steps.map(([, en]) => en)) }]);
}

export const instructions: Feature['signedIn'] = {
  getPaymentInstruction({ query, inLanguage }) {
    const code = findChannel(query.name);
    if (!code) return refuse('unknown payment method');
    return ok(
      guidesOf(code).map(({ title, steps }) => ({
        title: inLanguage(...title),
        description: numbered(steps.map(step => inLanguage(...step))),
      })),
    );
  },

  getPickupInstructionAlfamart: () => pickupGuide('Alfamart', 3),

  getPickupInstructionIndomaret: ({ path }) =>
    /^indomaret-(hub|point)$/.test(path) ? pickupGuide('Indomaret', 10) : refuse('unknown shipping type'),
};
