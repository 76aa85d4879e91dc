/*
 * Holds an editable copy of an order's lines and a mode that moves from viewing to editing to
 * changed. Removals touch only the copy; save hands over what is left and returns to viewing once
 * that has succeeded.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/components';
import type { OrderDetail } from '@/store/slices/order';
import { handleAsync } from '@/utils/values';
import { keptExtras, orderLines, type KeptExtras, type OrderLine } from './orderLines';

interface Options {
  visible: boolean;
  orderDetail?: OrderDetail | null;
  onPressSave?: (kept: KeptExtras) => unknown;
}

/** The order's lines as the user edits them. What was removed and not saved is back at the next opening. */
export function useSheetEditing({ visible, orderDetail, onPressSave }: Options) {
  const [seen, setSeen] = useState({ visible, orderDetail });
  const [lines, setLines] = useState(() => orderLines(orderDetail));
  const [mode, setMode] = useState<'viewing' | 'editing' | 'changed'>('viewing');
  const oneAtATime = useOneAtATime();

  // Setting state while rendering makes React render again before showing stale lines. Updating
  // seen ends the repetition.
  if (seen.visible !== visible || seen.orderDetail !== orderDetail) {
    const isOpening = visible && !seen.visible;
    setSeen({ visible, orderDetail });
    if (isOpening) setMode('viewing');
    // An order without items leaves the current lines standing.
    if ((isOpening || seen.orderDetail !== orderDetail) && orderDetail?.items?.length) {
      setLines(orderLines(orderDetail));
    }
  }

  function remove({ kind, key }: OrderLine) {
    // Matches by kind and key, so equal credits go together.
    setLines(current => current.filter(line => line.kind !== kind || line.key !== key));
    setMode('changed');
  }

  const save = (afterwards: (isSaved: boolean) => unknown) =>
    oneAtATime(async () => {
      const store = async () => {
        // Runs before the mode is reset, so a failure keeps both the mode and the removals for
        // another try.
        if (mode === 'changed') await onPressSave?.(keptExtras(lines));
        setMode('viewing');
      };
      const [, failure] = await handleAsync(store());
      if (failure) console.log('[onPressSave] error', failure instanceof Error ? failure.message : '');
      afterwards(!failure);
    });

  return { lines, isEdit: mode !== 'viewing', start: () => setMode('editing'), remove, save };
}
