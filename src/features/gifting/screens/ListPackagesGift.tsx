import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useLoad } from '@/components';
import { getGiftPackages } from '@/features/catalogue/packageActions';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { forceCloseProductDetail, setProductDetail } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { REQUEST_GIFT_PACKAGE, SEND_GIFT_PACKAGE } from '@/utils/constants/orders';
import { giftPayload, hasGifting } from '../catalogue/choosing';
import { useGiftPage } from '../catalogue/GiftContext';
import { BundlePackageGift } from '../views/BundlePackageGift';
import { GiftTab } from '../views/GiftTab';

const loadPackages = (): Thunk<BundleItem[]> => async (dispatch, getState) =>
  Object.values(await dispatch(getGiftPackages(giftPayload(getState()))));

export function ListPackagesGift() {
  const { isRequest, giveItem } = useGiftPage();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(hasGifting);
  const load = useLoad(loadPackages(), { enabled: isOn });
  const type = isRequest ? REQUEST_GIFT_PACKAGE : SEND_GIFT_PACKAGE;

  const report = useEffectEvent(() => {
    if (isOn) Analytic[isRequest ? 'onLoadPackagerequestGift' : 'onLoadPackageSendGiftScreen']();
  });
  useEffect(() => report(), []);

  function choose(item: BundleItem) {
    dispatch(forceCloseProductDetail());
    giveItem({
      group: 'bundle',
      key: item.id,
      price: item.price,
      report: isAsked =>
        Analytic[isAsked ? 'onClickPackageRequestGift' : 'onClickPackageSendGiftClick']({
          plan_id: item.id,
          plan_name: item.title,
        }),
    });
  }

  const show = (item: BundleItem) =>
    dispatch(
      setProductDetail({
        data: item,
        type,
        closeOnPress: !item.isPopup,
        onPressPrimary: () => (item.isPopup ? dispatch(showPackageNotice(item, () => choose(item))) : choose(item)),
      }),
    );

  return (
    <GiftTab name="ListPackagesGift" load={load}>
      <BundlePackageGift dataList={load.data} type={type} onPress={show} />
    </GiftTab>
  );
}
