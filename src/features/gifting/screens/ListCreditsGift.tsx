import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useLoad } from '@/components';
import { getCreditsGift } from '@/features/catalogue/creditActions';
import type { CreditItem } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { hasGifting } from '../catalogue/choosing';
import { useGiftPage } from '../catalogue/GiftContext';
import { BundleCreditGift } from '../views/BundleCreditGift';
import { GiftTab } from '../views/GiftTab';

const loadCredits = (): Thunk<CreditItem[]> => async dispatch => Object.values(await dispatch(getCreditsGift()));

export function ListCreditsGift() {
  const { isRequest, giveItem } = useGiftPage();
  const isOn = useAppSelector(hasGifting);
  const load = useLoad(loadCredits(), { enabled: isOn });

  const report = useEffectEvent(() => {
    if (isOn) Analytic[isRequest ? 'onLoadCreditGift' : 'onLoadCreditSendGiftScreen']();
  });
  useEffect(() => report(), []);

  const choose = ({ value }: CreditItem) =>
    giveItem({
      group: 'credits',
      key: value,
      price: value,
      report: isAsked =>
        Analytic[isAsked ? 'onClickCreditGift' : 'onClickCreditSendGiftClick']({
          credit_id: value,
          credit_name: `Rp ${value}`,
        }),
    });

  return (
    <GiftTab name="ListCreditsGift" load={load}>
      <BundleCreditGift dataList={load.data} selectHandler={choose} />
    </GiftTab>
  );
}
