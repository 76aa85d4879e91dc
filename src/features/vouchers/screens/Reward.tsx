import { useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  DoubleTabScreen,
  NavBar,
  sheet,
  useBlur,
  useClosing,
  useFocus,
  useLoad,
  useScreenCalls,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { atOnce } from '@/store/atOnce';
import { useAppDispatch } from '@/store/hooks';
import { clearRewardVoucherState, type RewardVoucher } from '@/store/slices/voucher';
import { HeldVouchers } from '../redeem/HeldVouchers';
import { getRewardVoucherList, openVoucher } from '../redeem/steps';

export function Reward({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  // A load that ran on under a voucher's page would replace the list which the payment page reads.
  const [isInView, setInView] = useState(() => navigation.isFocused());
  const load = useLoad<true>(
    async dispatch => {
      // Whoever comes back from a voucher may have used it. While the page stays in view, so do its lists.
      if (!load.data) dispatch(clearRewardVoucherState());
      await dispatch(load.data ? atOnce(getRewardVoucherList()) : getRewardVoucherList());
      return true;
    },
    { enabled: isInView },
  );
  useFocus(() => setInView(true));
  useBlur(() => setInView(false));
  useClosing(() => dispatch(clearRewardVoucherState()));

  const { ask } = useScreenCalls();
  const lists = {
    onReload: load.reload,
    onPressVoucher: (voucher: RewardVoucher) => navigation.isFocused() && ask(openVoucher(voucher)),
  };

  return (
    <View testID="screen-Reward" style={styles.page}>
      <NavBar title="myReward.navbar.reward" onPressLeft={() => navigation.goBack()} />
      <DoubleTabScreen
        isTitleTranslate
        firstTabTitle="myReward.navbar.rewardFirstTab"
        secondTabTitle="myReward.navbar.rewardSecondTab"
        firstContent={<HeldVouchers isUsed={false} {...lists} />}
        secondContent={<HeldVouchers isUsed {...lists} />}
        containerTabStyle={styles.tabs}
      />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  tabs: { marginTop: 0 },
});
