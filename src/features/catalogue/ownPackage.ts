import { useState } from 'react';
import type { RequestPayload } from '@/api/types';
import { useLoad } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import type { BundleItem, CustomPackageData } from '@/store/catalogueRecords';
import type { OwnPackageItem } from '@/store/slices/order';
import { setBYOPData, setStashBYOP } from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import { PACKAGE_BYO } from '@/utils/constants/orders';
import { ownEntry } from '@/utils/values';
import { getByoPackages, getDataCreatePackage, getPriceCustomPackage } from './packageActions';
import { wholeNumber } from './records';

/** Megabytes and days. */
export type OwnChoice = { dataQuota: number; validity: number };

export type PricedChoice = Pick<BundleItem, 'id' | 'price' | 'data' | 'validity' | 'chargeId'>;

export const defaultChoice = (table: CustomPackageData): OwnChoice => ({
  dataQuota: table.DEFAULTPACKAGEDATA ?? 0,
  validity: table.DEFAULTPACKAGEVALIDITY ?? 0,
});

export const getPricePackageBYOP =
  ({ dataQuota, validity }: OwnChoice): Thunk<PricedChoice> =>
  async dispatch => {
    const answer = await dispatch(getPriceCustomPackage({ params: { data: dataQuota, validity } }));
    const price = wholeNumber(answer.charge_amount ?? 0);
    if (!(price > 0)) throw 'err';
    return {
      id: String(answer.plan_id),
      price,
      data: answer.data_quota,
      validity: wholeNumber(answer.validity),
      chargeId: answer.charge_id,
    };
  };

/** Writes the combination into the catalogue's record, and answers that record. */
export const storeOwnPackage =
  (priced: PricedChoice): Thunk<BundleItem> =>
  async (dispatch, getState) => {
    dispatch(setBYOPData({ planId: priced.id, data: { ...priced, isBYOP: true } }));
    return getState().products.bundleData[priced.id];
  };

export const ownLineOf = ({ order }: RootState): OwnPackageItem | undefined =>
  order.detail?.items?.find(item => item.plan_type === PACKAGE_BYO);

/** Gives the package the making that the edited order holds, and stashes it for a user who leaves without ordering. */
export const initEditPackage = (): Thunk => async (dispatch, getState) => {
  const line = ownLineOf(getState());
  if (!line) return;
  const planId = String(line.plan_id);
  const known = ownEntry(getState().products.known.packages, planId);
  const data = {
    id: planId,
    isBYOP: true,
    title: known?.title ?? line.plan_name,
    price: wholeAmount(line.plan_price),
    data: wholeAmount(line.data ?? known?.data),
    validity: wholeAmount(line.validity ?? known?.validity),
    chargeId: line.charge_id ?? known?.chargeId,
  };
  dispatch(setBYOPData({ planId, data }));
  dispatch(setStashBYOP(getState().products.bundleData[planId]));
};

export const loadOwnPackage =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    const sliders = dispatch(getDataCreatePackage());
    await dispatch(getByoPackages({ ...payload, after: sliders }));
  };

/** The state of `CreatePackage`. `priced` is only ever the answer for what the sliders show. */
export function useOwnPackage() {
  const [isOpen, setOpen] = useState(false);
  const [choice, setChoice] = useState<OwnChoice>({ dataQuota: 0, validity: 0 });
  const [stage, setStage] = useState<'unseen' | 'opened' | 'moved'>('unseen');
  const {
    data: priced,
    isLoading,
    hasFailed,
    reload,
  } = useLoad(getPricePackageBYOP(choice), {
    key: [choice.dataQuota, choice.validity],
    enabled: isOpen || stage !== 'unseen',
  });

  function open() {
    setOpen(true);
    setStage(known => (known === 'unseen' ? 'opened' : known));
    if (hasFailed) reload();
  }

  return {
    isOpen,
    priced,
    open,
    close: () => setOpen(false),
    reset(start: OwnChoice) {
      setChoice(start);
      setStage('unseen');
    },
    sheet: {
      modalVisible: isOpen,
      byop: { ...choice, price: priced?.price ?? 0 },
      // The first lookup does not hold the sliders back.
      isLoading: isLoading && stage === 'moved',
      err: hasFailed ? 'err' : '',
      onChangeValue(value: number, key: keyof OwnChoice) {
        setChoice({ ...choice, [key]: value });
        setStage('moved');
        if (value === choice[key] && hasFailed) reload();
      },
    },
  };
}
