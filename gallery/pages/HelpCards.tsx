/*
 * Renders help cards with fixed sample data, mostly pairing a filled card with one that has no
 * data or is loading. Only the first rating is live: its choice goes into local state and comes
 * back as the selected value. The second rating is held at 1 and disabled.
 */
import { useState } from 'react';
import { FaqLastTrxItem } from '@/features/help/views/FaqLastTrxItem';
import { RatingSmile } from '@/features/help/views/RatingSmile';
import { FaqCategoryItem } from '@/spare/help/FaqCategoryItem';
import { useLanguage } from '@/store/hooks';
import { Specimen } from '../Specimen';

const category = {
  category_alias: 'sim-card',
  category_title: 'SIM &amp; <b>aktivasi</b>',
  category_image: '/media/help-sim.png',
};

const purchase = { date: '24 Des 2026', title: { id: 'Bulanan Pas', en: 'Monthly Fit' }, price: 55_000, image: '' };

export function HelpCards() {
  const lang = useLanguage();
  // Undefined means not rated yet. Since 0 is a real choice, test against undefined and not for
  // truthiness.
  const [rating, setRating] = useState<0 | 1>();
  return (
    <>
      <Specimen title="A category, and one on its way" row>
        <FaqCategoryItem data={category} />
        <FaqCategoryItem />
      </Specimen>
      <Specimen title="A purchase, and one on its way">
        <FaqLastTrxItem item={purchase} lang={lang} />
        <FaqLastTrxItem isLoading />
      </Specimen>
      <Specimen title="A rating">
        <RatingSmile isSelected={rating} getRating={setRating} />
        <RatingSmile isSelected={1} disabled />
      </Specimen>
    </>
  );
}
