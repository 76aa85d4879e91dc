import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { PageTabs } from '@/components';
import { SEND_GIFT } from '@/utils/constants/gifting';

const tabs = {
  LISTPACKAGESGIFT: { label: 'title.package', name: 'GiftTab-packages' },
  LISTTOPPINGSGIFT: { label: 'title.topping', name: 'GiftTab-toppings' },
  LISTCREDITSGIFT: { label: 'title.credits', name: 'GiftTab-credits' },
} as const;

export function NavbarPackageGift({ state, navigation, giftType }: MaterialTopTabBarProps & { giftType?: string }) {
  const title = giftType === SEND_GIFT ? 'gift.navbar.send' : 'gift.navbar.request';
  return <PageTabs state={state} navigation={navigation} title={title} tabs={tabs} />;
}
