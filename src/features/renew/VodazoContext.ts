import { createContext, use, type ReactNode } from 'react';
import { Animated } from 'react-native';
import type { BundleItem } from '@/store/catalogueRecords';
import { doNothing } from '@/store/shapes';
import type { REQUEST_GIFT, SEND_GIFT } from '@/utils/constants/gifting';
import { VALIDITY_ALL } from '@/utils/constants/orders';
import type { PackageSection } from './page/stickyThreshold';
import { allClosed, type SheetFlags } from './page/useSheetFlags';

export type ShopLink = Record<'type' | 'planId' | 'promoCategory' | 'slugType' | 'slugValue', string>;

export type GiftType = typeof SEND_GIFT | typeof REQUEST_GIFT;

/** What only the page knows. The basket is not in here, so that a tap redraws no tab: leaves read it from the store. */
export interface Shop extends SheetFlags {
  link: ShopLink;
  /** Another text for each link and offer that the shop is asked for. */
  asked: string;
  /** While the user has done nothing else since then. */
  mayLinkOrder: () => boolean;
  /** Since then. */
  hasOrdered: boolean;
  /** The location offer that the shop was opened with. */
  lboPackage: BundleItem | null;
  isEdit: boolean;
  /** The basket is kept: the shop for goods, the cart or an emptied order has opened this one to add to it. */
  isFromNonTelco: boolean;
  /** False while the user is away on a page that replaces the catalogue, as gifting does. */
  isActive: boolean;
  isInFront: boolean;
  animatedNavBar: Animated.Value;
  filterValidity: string;
  /** The price bar. It needs no context, so a sheet can draw it. */
  footer: ReactNode;
  submitOrder: () => void;
  navigateToCart: () => void;
  navigateToGifting: (giftType: GiftType) => void;
  onPressFilter: (validity: string) => void;
  setPositionFilter: (section: PackageSection, height: number) => void;
  onPressLboActivate: () => void;
  onPressGps: () => void;
}

/** Outside the page a tab stands still. */
export const VodazoContext = createContext<Shop>({
  link: { type: '', planId: '', promoCategory: '', slugType: '', slugValue: '' },
  asked: '',
  mayLinkOrder: () => false,
  hasOrdered: false,
  lboPackage: null,
  isEdit: false,
  isFromNonTelco: false,
  isActive: false,
  isInFront: false,
  animatedNavBar: new Animated.Value(0),
  filterValidity: VALIDITY_ALL,
  footer: null,
  modalVisible: allClosed,
  setModalVisible: doNothing,
  submitOrder: doNothing,
  navigateToCart: doNothing,
  navigateToGifting: doNothing,
  onPressFilter: doNothing,
  setPositionFilter: doNothing,
  onPressLboActivate: doNothing,
  onPressGps: doNothing,
});

export const useShop = () => use(VodazoContext);
