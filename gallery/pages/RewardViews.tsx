/*
 * Shows the reward and voucher detail pages one at a time over the whole window, along with the
 * category lists and the redeem confirmation. One string of state names the open view; the buttons
 * set it and each view's way back clears it. The sample rewards are derived from the guest reward
 * answer and two constants, so nothing has to be fetched for them here.
 */
import { useState, type ReactNode } from 'react';
import { Button } from '@/components/controls/Button';
import { Overlay } from '@/components/organisms/Overlay';
import { transformListReward } from '@/features/catalogue/rewards';
import { GuestRewardListResponse } from '@/features/loyalty/guestAnswers';
import { BundleRewardKtainment } from '@/spare/vouchers/BundleRewardKtainment';
import { PopUpRedeemConfirmation } from '@/spare/vouchers/PopUpRedeemConfirmation';
import { RedeemDetail } from '@/spare/vouchers/RedeemDetail';
import { RedeemMonthversary } from '@/spare/vouchers/RedeemMonthversary';
import { VoucherDetail } from '@/spare/vouchers/VoucherDetail';
import { useLanguage } from '@/store/hooks';
import { Specimen } from '../Specimen';
import { media } from './cards/samples';
import { Shelf } from './cards/Shelf';

/**
 * HTML in both languages; it replaces whatever description the guest reward brings.
 */
const description = {
  id: '<ol><li>Pesan di kasir Kopi Senja.</li><li>Tunjukkan kode voucher sebelum bayar.</li></ol>',
  en: '<ol><li>Order at the Kopi Senja till.</li><li>Show the voucher code before you pay.</li></ol>',
};

/**
 * A flat record with its texts per language, given to RedeemMonthversary without a transform. Its
 * expiry also serves the coffee reward and the voucher.
 */
const gift = {
  name_id: 'Harga Spesial: 15 GB',
  name_en: 'Special Price: 15 GB',
  category_id: 'Monthversary',
  category_en: 'Monthversary',
  desc_id: '15 GB selama 30 hari. Makasih udah bareng Kelvo!',
  desc_en: '15 GB for 30 days. Thanks for staying!',
  how_to_id: '<ul><li>Ketuk Tukar.</li><li>Pilih cara bayar.</li></ul>',
  how_to_en: '<ul><li>Tap Redeem.</li><li>Choose how to pay.</li></ul>',
  expired_at: '2027-04-30 23:59:00',
  price: 15_000,
};

export function RewardViews() {
  const lang = useLanguage();
  // Empty means nothing is open. Otherwise it holds a key of pages or "confirmation", so two views
  // can't be open together.
  const [shown, setShown] = useState('');
  const [isAsking, setAsking] = useState(false);
  const close = () => setShown('');
  // Serves both answers to the redeem question: it only closes the question, so redeeming here
  // spends nothing.
  const answer = () => setAsking(false);

  const group = transformListReward(GuestRewardListResponse.data[0]);
  // Takes the second reward of the first group. If the guest data had fewer, the spread would add
  // nothing and leave an object with just a description and a date.
  const coffee = { ...group.listReward[1], description, expiredDate: gift.expired_at };
  // The same reward as it looks once redeemed, with a code and a last day of use.
  const voucher = { ...coffee, voucherCode: 'KOPI1907', usageEndDate: gift.expired_at };
  const monthversary = { ...gift, image: media('voucher-monthversary') };
  const frame = { lang, goBack: close };

  // The elements are all created on each render, but only the one picked by name is mounted, so a
  // page starts with fresh state each time it is opened. In the first, the button sets isAsking,
  // which shows the question, and either answer clears it. A null reward stands for data that has
  // not arrived.
  const pages: Record<string, ReactNode> = {
    reward: (
      <RedeemDetail
        {...frame}
        isRewardAvailable
        reward={coffee}
        modalVisible={isAsking}
        onPressButton={() => setAsking(true)}
        redeemReward={answer}
        onPressBottom={answer}
      />
    ),
    soldOut: <RedeemDetail {...frame} isNotEnough reward={coffee} />,
    loading: <RedeemDetail {...frame} isRewardAvailable reward={null} />,
    voucher: <VoucherDetail {...frame} voucher={voucher} />,
    endedVoucher: <VoucherDetail {...frame} voucher={{ ...voucher, isVoucherUsageEnded: true }} />,
    monthversary: <RedeemMonthversary {...frame} reward={monthversary} />,
    redeemed: <RedeemMonthversary {...frame} isRedeemed isExpired reward={monthversary} />,
  };

  // The overlay is visible only when the name is a key of pages, so "" and "confirmation" both
  // leave it closed. The confirmation has its own visible prop, which is why its button is added
  // to the list by hand. A new entry in pages gets its button without further work.
  return (
    <>
      <Specimen title="Each covers the window; the back key closes it">
        {[...Object.keys(pages), 'confirmation'].map(name => (
          <Button
            key={name}
            small
            name={`show-${name}`}
            translate={false}
            title={name}
            onPress={() => setShown(name)}
          />
        ))}
      </Specimen>
      <Shelf title="Rewards by category: filled, loading, empty" layout="bare">
        <BundleRewardKtainment language={lang} listReward={[group]} />
        <BundleRewardKtainment isLoading />
        <BundleRewardKtainment />
      </Shelf>
      <Overlay visible={shown in pages} placement="fill" animation="none" onRequestClose={close}>
        {pages[shown]}
      </Overlay>
      <PopUpRedeemConfirmation
        visible={shown === 'confirmation'}
        reward={coffee}
        onPress={close}
        onPressBottom={close}
      />
    </>
  );
}
