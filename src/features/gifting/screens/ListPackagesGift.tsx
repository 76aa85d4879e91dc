import { Analytic } from '@/analytics/Analytic';
import { useRenewedDetail } from '@/features/catalogue/detail/useRenewedDetail';
import { getGiftPackages } from '@/features/catalogue/packageActions';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppDispatch } from '@/store/hooks';
import { forceCloseProductDetail, setProductDetail } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { REQUEST_GIFT_PACKAGE, SEND_GIFT_PACKAGE } from '@/utils/constants/orders';
import { giftPayload } from '../catalogue/choosing';
import { useGiftTab } from '../catalogue/useGiftTab';
import { BundlePackageGift } from '../views/BundlePackageGift';
import { GiftTab } from '../views/GiftTab';

const loadPackages = (): Thunk<BundleItem[]> => async (dispatch, getState) =>
  Object.values(await dispatch(getGiftPackages(giftPayload(getState()))));

export function ListPackagesGift() {
  const dispatch = useAppDispatch();
  const { isRequest, giveItem, load, loadPrices } = useGiftTab(loadPackages(), {
    send: 'onLoadPackageSendGiftScreen',
    request: 'onLoadPackagerequestGift',
  });
  const type = isRequest ? REQUEST_GIFT_PACKAGE : SEND_GIFT_PACKAGE;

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
      loadPrices,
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
  useRenewedDetail(type, load.data, show);

  return (
    <GiftTab name="ListPackagesGift" load={load}>
      <BundlePackageGift dataList={load.data} type={type} onPress={show} />
    </GiftTab>
  );
}
