import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { showPopup, useTimeout, type useScreenCalls } from '@/components';
import { useLentCart } from '@/features/orders/basket/useLentCart';
import { AppRoutePush } from '@/navigation/reference';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { clearReserveStockData } from '@/store/slices/nontelco';
import { ADDON, CREDIT } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import { emptyCart, lineOf, NO_EDITS, openVariantPicker, saveOrder, takeBackVariants, withEdits } from './editing';
import { GOODS, groupItems, groupTypeOf, type CheckoutItem } from './items';
import { loadCheckout } from './loading';
import { reportAdding, reportRemoval } from './reports';

const UNDO_TIME = 2000;

interface Options {
  items: CheckoutItem[];
  isSoldout: boolean;
  send: ReturnType<typeof useScreenCalls>['send'];
  leave: () => unknown;
}

const shopTabOf = (type: string) =>
  type === ADDON ? 'VODAZOTOPPING' : type === CREDIT ? 'VODAZOCREDIT' : 'VODAZOPACKAGE';

export function useEditing({ items, isSoldout, send, leave }: Options) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const lendCart = useLentCart();
  const [mode, setMode] = useState<'expanded' | 'collapsed' | 'edit'>('expanded');
  const [edits, setEdits] = useState(NO_EDITS);
  const [isUndoShown, setUndoShown] = useState(false);
  useTimeout(() => setUndoShown(false), UNDO_TIME, { enabled: isUndoShown });

  const isEdit = mode === 'edit';
  const edited = withEdits(items, edits);
  const hasVariants = !isEmpty(edits.variants);
  const hasChanges = edits.removed.length > 0 || hasVariants;

  function reset(next: typeof mode) {
    setMode(next);
    setEdits(NO_EDITS);
    setUndoShown(false);
  }

  function discard(next: typeof mode) {
    if (hasVariants) void dispatch(takeBackVariants());
    reset(next);
  }

  function save(kept: CheckoutItem[], then?: () => unknown) {
    setUndoShown(false);
    send(saveOrder(kept, loadCheckout), {
      onDone({ isMade, recreation }) {
        if (isMade) reset('collapsed');
        if (recreation === 'created') then?.();
      },
    });
  }

  /** Opens another page. The way back brings the order as it is held, and with it whatever was taken out unsaved. */
  function afterSaving(open: () => unknown) {
    if (hasChanges) save(edited, open);
    else open();
  }

  function askToEmpty() {
    dispatch(
      showPopup({
        variant: 2,
        isHideImage: true,
        withIconClose: true,
        title: 'newCheckout.popupDelete',
        desc: '',
        leftButtonTitle: 'newCheckout.popupConfirmOk',
        onPressLeft() {
          void dispatch(emptyCart());
          leave();
        },
        rightButtonTitle: 'newCheckout.popupConfirmCancel',
        onPressRight: doNothing,
      }),
    );
  }

  function report() {
    if (isEdit) Analytic.onPressSaveOrder();
    else Analytic.onPressChangeOrder();
  }

  return {
    groups: groupItems(edited),
    isEdit,
    isExpand: mode !== 'collapsed',
    hasChanges,
    afterSaving,
    undoCount: isUndoShown ? items.length - edited.length : 0,
    begin: () => setMode('edit'),
    discard: () => discard('expanded'),
    undo: () => discard('edit'),
    toggleList: () => discard(mode === 'collapsed' ? 'expanded' : 'collapsed'),

    saveOrBegin() {
      report();
      if (hasChanges) save(edited);
      else setMode(isEdit ? 'expanded' : 'edit');
    },

    remove(item: CheckoutItem) {
      const next = { ...edits, removed: [...edits.removed, lineOf(item)] };
      const kept = withEdits(items, next);
      if (kept.length === 0) return askToEmpty();
      reportRemoval(item, language);
      setEdits(next);
      if (!isSoldout || groupTypeOf(item) !== GOODS) return setUndoShown(true);

      report();
      dispatch(clearReserveStockData());
      if (isEdit) save(kept);
      else setMode('edit');
    },

    leaveOutGoods() {
      dispatch(clearReserveStockData());
      save(edited.filter(item => groupTypeOf(item) !== GOODS));
    },

    add(type: string) {
      reportAdding(type);
      if (type === GOODS && isSoldout) return leave();
      afterSaving(() => {
        lendCart();
        if (type === GOODS) AppRoutePush('NONTELCOSHOP', { isEdit: true });
        else AppRoutePush('TOPUPPAGE', { isEdit: true, screen: shopTabOf(type) });
      });
    },

    changeVariant(item: CheckoutItem) {
      const line = lineOf(item);
      dispatch(
        openVariantPicker(item, variant =>
          setEdits(now => ({ ...now, variants: { ...now.variants, [line]: variant } })),
        ),
      );
    },
  };
}

export type Editing = ReturnType<typeof useEditing>;
