import { Analytic } from '@/analytics/Analytic';
import { getCreditsGift } from '@/features/catalogue/creditActions';
import type { CreditItem } from '@/store/catalogueRecords';
import type { Thunk } from '@/store/types';
import { useGiftTab } from '../catalogue/useGiftTab';
import { BundleCreditGift } from '../views/BundleCreditGift';
import { GiftTab } from '../views/GiftTab';

const loadCredits = (): Thunk<CreditItem[]> => async dispatch => Object.values(await dispatch(getCreditsGift()));

export function ListCreditsGift() {
  const { giveItem, load, loadPrices } = useGiftTab(loadCredits(), {
    send: 'onLoadCreditSendGiftScreen',
    request: 'onLoadCreditGift',
  });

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
      loadPrices,
    });

  return (
    <GiftTab name="ListCreditsGift" load={load}>
      <BundleCreditGift dataList={load.data} selectHandler={choose} />
    </GiftTab>
  );
}
