import { useState } from 'react';
import { isServersOwn } from '@/api/failures';
import type { RequestPayload } from '@/api/types';
import { useLoad } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import type { BundleItem, CustomPackageData, ProductId } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { OwnPackageItem, SelectionMap } from '@/store/slices/order';
import { noteProducts, setBYOPData, setStashBYOP } from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import { PACKAGE_BYO } from '@/utils/constants/orders';
import { handleAsync, isEmpty, ownEntry } from '@/utils/values';
import { getByoPackages, getDataCreatePackage, getPriceCustomPackage } from './packageActions';
import { wholeNumber } from './records';

/** Megabytes and days. */
export type OwnChoice = { dataQuota: number; validity: number };

export type PricedChoice = Pick<BundleItem, 'id' | 'price' | 'data' | 'validity' | 'chargeId'>;

const defaultChoice = (table: CustomPackageData): OwnChoice => ({
  dataQuota: table.DEFAULTPACKAGEDATA ?? 0,
  validity: table.DEFAULTPACKAGEVALIDITY ?? 0,
});

const NO_PRICE = 'err';

/** The server has answered, and would do so again. */
const isAnswer = (failure: unknown) => failure === NO_PRICE || isServersOwn(failure);

export const getPricePackageBYOP =
  ({ dataQuota, validity }: OwnChoice): Thunk<PricedChoice> =>
  async dispatch => {
    const answer = await dispatch(getPriceCustomPackage({ params: { data: dataQuota, validity } }));
    const price = wholeNumber(answer.charge_amount ?? 0);
    if (!(price > 0)) throw NO_PRICE;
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

/** Its record gets the making that the order holds, at today's price. */
export const restoreOrderedPackage = (): Thunk => async (dispatch, getState) => {
  if (!ownLineOf(getState())) return;
  await dispatch(initEditPackage());
  const held = getState().products.stashBYOP;
  const [priced] = await handleAsync(
    held && dispatch(getPricePackageBYOP({ dataQuota: held.data, validity: held.validity })),
  );
  if (priced) await dispatch(storeOwnPackage(priced));
};

/** No list names the price of a package that the user has put together. So it is asked for, where one is chosen. */
export const renewOwnPrice =
  (chosen: SelectionMap | null): Thunk =>
  async (dispatch, getState) => {
    const recordOf = (id: ProductId) => ownEntry(getState().products.known.packages, String(id));
    const own = Object.keys(chosen ?? {})
      .map(recordOf)
      .find(item => item?.isBYOP);
    if (!own) return;
    const price = dispatch(getPricePackageBYOP({ dataQuota: own.data, validity: own.validity }));
    const [priced, failure] = await handleAsync(price);
    const { chargeId } = recordOf(own.id) ?? {};
    // The user has put another package together meanwhile.
    if (chargeId && chargeId !== own.chargeId) return;
    const isGone = !priced && isAnswer(failure);
    dispatch(noteProducts({ packages: { [own.id]: { ...own, ...priced, isGone } } }));
  };

/** Resolves also where the operator sells none, or refuses the sliders' values. */
export const loadOwnPackage =
  (payload?: RequestPayload): Thunk<true> =>
  async dispatch => {
    const sliders = dispatch(getDataCreatePackage());
    const own = handleAsync(dispatch(getByoPackages({ ...payload, after: sliders })));
    const isRefused = await sliders.then(() => false, isAnswer);
    const [answer, failure] = await own;
    if (!answer && !isRefused) throw failure;
    return true;
  };

export const hasOwnPackage = ({ products }: RootState) =>
  !isEmpty(products.customPackage) && Object.values(products.bundleData).some(item => item.isBYOP);

const ifOffered = (value: number | undefined, values?: number[]) =>
  value !== undefined && values?.includes(value) ? value : undefined;

/**
 * The state of `CreatePackage`. The sliders start at what the order or the draft holds, and stay where they are once the
 * sheet has been opened. `priced` is only ever the answer for what they show.
 */
export function useOwnPackage(held?: Pick<BundleItem, 'data' | 'validity'> | null) {
  const table = useAppSelector(state => state.products.customPackage);
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<OwnChoice>();
  const start = held ? { dataQuota: held.data, validity: held.validity } : defaultChoice(table);
  const choice = {
    dataQuota: ifOffered(chosen?.dataQuota, table.PACKAGEDATA) ?? start.dataQuota,
    validity: ifOffered(chosen?.validity, table.PACKAGEVALIDITY) ?? start.validity,
  };
  const price = useLoad(getPricePackageBYOP(choice), {
    key: [choice.dataQuota, choice.validity],
    enabled: chosen !== undefined,
  });

  return {
    isOpen,
    priced: price.data,
    open() {
      setOpen(true);
      setChosen(choice);
      if (price.hasFailed) price.reload();
    },
    close: () => setOpen(false),
    sheet: {
      modalVisible: isOpen,
      byop: { ...choice, price: price.data?.price ?? 0 },
      priceTableBYOP: table,
      isLoading: price.isLoading,
      err: price.hasFailed && isAnswer(price.failure) ? 'err' : '',
      onRetry: price.isLost ? price.reload : undefined,
      onChangeValue(value: number, key: keyof OwnChoice) {
        setChosen({ ...choice, [key]: value });
        if (value === choice[key] && price.hasFailed) price.reload();
      },
    },
  };
}
