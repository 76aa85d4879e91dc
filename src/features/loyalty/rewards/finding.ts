import { isRecord } from '@/api/answers';
import { isServersOwn } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { lookUpOffers } from '@/features/nearby/locationOffers';
import { showMockedLocation } from '@/features/nearby/popups';
import { isSwitchOn } from '@/features/settings/switches';
import type { RewardBrand, RewardItem } from '@/store/rewardRecords';
import { doNothing } from '@/store/shapes';
import { setIsLocationGranted } from '@/store/slices/lbo';
import type { Thunk } from '@/store/types';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';
import { handleAsync, orAfter } from '@/utils/values';
import { getRewardDetail, getSelectedBrandList } from '../actions';
import { showPopupLocationDenied, showPopupLocationNotFound, showPopupRewardNotFound } from './popups';
import { resetOverHome } from './routes';

export type WantedReward = {
  packageId?: string | null;
  slug?: string | null;
  isLBO?: boolean;
  isDeeplinkLBO?: boolean;
  lboLocation?: string | null;
};

type Ways = Record<'onExit' | 'onOpenSettings', () => unknown>;
type Finding = Thunk<RewardItem | undefined>;

const SESSION_OVER = ['1003', '10003'];

/** A lost connection and a gateway's error page do not. */
const tellsOfReward = (answer: unknown) =>
  isRecord(answer) && isServersOwn(answer) && !SESSION_OVER.includes(String(answer.status));

const fetchReward =
  ({ slug, packageId }: WantedReward, { onExit }: Ways): Finding =>
  async dispatch => {
    try {
      return (await dispatch(getRewardDetail(slug ? { slug } : { package_id: packageId ?? '' }))).data;
    } catch (failure) {
      if (isRecord(failure) && tellsOfReward(failure.data)) dispatch(showPopupRewardNotFound(onExit));
      throw failure;
    }
  };

const findNearby =
  ({ slug, lboLocation }: WantedReward, { onExit, onOpenSettings }: Ways): Finding =>
  async (dispatch, getState) => {
    const { permission, rewardsList } = getState().lbo;
    if (!permission.location) {
      const [answer] = await handleAsync(Permission.requestPermission(PERMISSION_TYPE.location));
      const isGranted = answer === PERMISSION_RESULT_TYPE.GRANTED;
      dispatch(setIsLocationGranted(isGranted));
      if (!isGranted) return void dispatch(showPopupLocationDenied(onOpenSettings, onExit));
    }

    async function lookUp() {
      const [offers, failure] = await handleAsync(lookUpOffers({ type: 'vodazo' }));
      if (failure === 'mocked') showMockedLocation(dispatch, doNothing);
      if (failure && !tellsOfReward(failure)) throw failure;
      return offers?.rewardsList;
    }
    const nearby = permission.location && rewardsList?.length ? rewardsList : await lookUp();
    const reward = nearby?.find(candidate => candidate.slug === slug);
    if (!reward) dispatch(showPopupLocationNotFound(lboLocation ?? '', onExit));
    return reward;
  };

/** Where the reward is not to be had, a popup tells why and leads on. */
export const findReward =
  (wanted: WantedReward, ways: Ways): Finding =>
  async (dispatch, getState) => {
    if (wanted.isDeeplinkLBO) return dispatch(findNearby(wanted, ways));
    return (wanted.isLBO && getState().loyalty.selectedRewardLBO) || dispatch(fetchReward(wanted, ways));
  };

/** Only the choice of the page depends on the brands. */
const BRANDS_WAIT = 2000;

/** Nearly always there are some, and their page says what is still on its way. */
export const hasBrands = (load: Thunk<RewardBrand[]>): Thunk<boolean> =>
  underCover(dispatch => {
    const found = handleAsync(dispatch(load)).then(([brands]) => Boolean(brands?.length));
    return orAfter(BRANDS_WAIT, true, found);
  });

export const exitToOtherRewards = (): Thunk => async (dispatch, getState, visit) => {
  const opensList = await dispatch(hasBrands(getSelectedBrandList({ params: { is_selected: true } })));
  const hasMerchants = isSwitchOn(getState().setting.featureStatus, 'REWARD_MERCHANT');
  if (visit.isHere()) {
    if (opensList) resetOverHome({ name: 'REWARDLIST', params: { screen: 'VOUCHERLIST' } });
    else if (hasMerchants) resetOverHome({ name: 'LISTREWARDBYCATEGORY', params: {} });
    else resetOverHome({ name: 'LOYALTYREWARDLIST' });
  }
};
