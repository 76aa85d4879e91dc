import { useState } from 'react';
import { showPopup, useLoad, useOneAtATime, useScreenCalls } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { safeOpenBrowser } from '@/utils/webPages';
import { DetailRewardAdsoraView } from '../outlet/DetailRewardAdsoraView';
import { chooseFirst, loadOutletReward, redeemByTypedCode } from '../outlet/steps';
import { timeOfUse } from '../redeem/usingUp';
import { ModalInputMerchantCode } from '../views/ModalInputMerchantCode';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILREWARDADSORA: { packageId?: string | number };
  }
}

export function DetailRewardAdsora({ navigation, route }: ScreenProps<'DETAILREWARDADSORA'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const name = useAppSelector(state => state.profile.name);
  const voucher = useAppSelector(state => state.voucher.selected);
  const packageId = route.params?.packageId;
  const { data: loaded } = useLoad(loadOutletReward(packageId), { key: packageId, enabled: !!packageId });
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [outletCode, setOutletCode] = useState('');
  const { commit } = useScreenCalls();
  const oneAtATime = useOneAtATime();

  const held = {
    title: voucher?.[`name_${language}`] ?? '',
    image: voucher?.image ?? '',
    usageEndDate: voucher?.expired_at ?? '',
  };
  // The code uses up the selected voucher, whichever reward the page shows.
  const showsSelected = !!voucher && (!loaded || String(loaded.packageId) === String(voucher.package_id));
  const enterCode = () => (showsSelected ? setSheetOpen(true) : dispatch(showPopup(chooseFirst)));
  const openPage = loaded?.adsoraURL ? () => oneAtATime(() => safeOpenBrowser(loaded.adsoraURL)) : undefined;

  function submit() {
    setSheetOpen(false);
    setOutletCode('');
    commit(redeemByTypedCode(outletCode));
  }

  return (
    <>
      <DetailRewardAdsoraView
        lang={language}
        profile={{ name }}
        dataReward={loaded ?? held}
        goBack={() => navigation.goBack()}
        usedAt={showsSelected && voucher.redeem_at ? timeOfUse(voucher, language) : undefined}
        hanlderOpenModal={enterCode}
        onPressPage={openPage}
      />
      <ModalInputMerchantCode
        visible={isSheetOpen}
        value={outletCode}
        onChangeText={setOutletCode}
        onPressSubmit={submit}
        hanlderOpenModal={() => setSheetOpen(false)}
      />
    </>
  );
}
