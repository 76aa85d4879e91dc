/*
 * Shows the flash sale cards before the opening, during the sale and when sold out, plus the
 * notice for items sold out while paying. The phases come from two sample sales whose opening
 * times lie around one fixed moment. Selection, the reminder and the open notice are all entries
 * in the same picks.
 */
import { useState } from 'react';
import { Button } from '@/components/controls/Button';
import { BannerCampaignFlashSale } from '@/features/catalogue/views/BannerCampaignFlashSale';
import { CardCampaignFlashSale } from '@/features/catalogue/views/CardCampaignFlashSale';
import { CardFlashSaleItem } from '@/features/catalogue/views/CardFlashSaleItem';
import { ModalSoldOutFlashSale } from '@/features/catalogue/views/ModalSoldOutFlashSale';
import { useLanguage } from '@/store/hooks';
import type { FlashSaleItem } from '@/store/slices/flashsale';
import { sampleSale, sampleSaleItem } from './samples';
import { Picks, Shelf, usePicks } from './Shelf';

const MINUTE = 60_000;

export function SaleCards() {
  const language = useLanguage();
  // Read once and kept in state. Without that, each tap would render with a later time and push
  // both sales forward, and a countdown would start over.
  const [now] = useState(() => Date.now());
  const { picks, has, toggle } = usePicks();
  const running = sampleSale(language, now - MINUTE);
  // Opens ten minutes from now, and its lead-in began 50 minutes ago since that starts an hour
  // before the opening. The reminder must follow the spread to replace the sample's false.
  const coming = { ...sampleSale(language, now + 10 * MINUTE), reminderStatus: has('reminder') };
  // Item ids are 'day', 'week' and 'month', so the two month cards, with 28 and 0 left, are
  // selected together.
  const offer = (item: FlashSaleItem) => ({
    dataPackage: item,
    activeLanguage: language,
    isSelected: has(item.id),
    onPressItem: ({ id }: FlashSaleItem) => toggle(id),
    onPressRememberMe: () => toggle('reminder'),
  });
  // Closes by toggling, so it has to run once per closing: a second call would put 'notice' back
  // and open the modal again.
  const closeNotice = () => toggle('notice');

  return (
    <>
      <Picks picks={picks} />
      <Shelf title="Before the opening">
        <CardCampaignFlashSale dataFlashSale={coming} />
        <CardFlashSaleItem {...offer(sampleSaleItem(language, 'week', 50))} dataFlashSale={coming} />
      </Shelf>
      <Shelf title="While the sale runs">
        <BannerCampaignFlashSale data={running} onPressCarding={() => toggle('banner')} />
        <CardCampaignFlashSale isTopping dataFlashSale={running} />
        <CardFlashSaleItem {...offer(sampleSaleItem(language, 'day', 10))} dataFlashSale={running} />
        <CardFlashSaleItem {...offer(sampleSaleItem(language, 'month', 28))} dataFlashSale={running} isSingle />
      </Shelf>
      <Shelf title="Sold out, loading">
        <CardCampaignFlashSale isSoldOut dataFlashSale={running} />
        <CardFlashSaleItem {...offer(sampleSaleItem(language, 'month', 0))} dataFlashSale={running} />
        <BannerCampaignFlashSale loadingGetFlashSale />
        <Button
          small
          name="soldOutNotice"
          translate={false}
          title="Sold out while paying"
          onPress={() => toggle('notice')}
        />
      </Shelf>
      <ModalSoldOutFlashSale
        visible={has('notice')}
        listSelectedItem={[
          { plan_type: 'package', plan_name: sampleSaleItem(language, 'week', 0).planName, isSold: true },
          { plan_type: 'addon', plan_name: 'Games 5 GB' },
        ]}
        onPressEdit={toggle}
        onPressButton={closeNotice}
        onRequestClose={closeNotice}
      />
    </>
  );
}
