/*
 * Opens the sheets for choosing a custom phone number, one at a time, from a row of trigger
 * buttons. A single string names the open sheet, and the sheets compare it with their own name.
 * The chosen number is kept apart from it, so it survives closing and reopening.
 */
import { useState } from 'react';
import { ModalPickYourOwnNumber } from '@/features/join/views/ModalPickYourOwnNumber';
import { ModalListYourOwnNumber } from '@/spare/delivery/ModalListYourOwnNumber';
import { ModalNumberNotAvailable } from '@/spare/delivery/ModalNumberNotAvailable';
import { Triggers } from '../Triggers';

const found = ['6285117084420', '6285193171708', '6285152170863'].map(msisdn => ({
  id: msisdn,
  msisdn,
  display_msisdn: '',
}));
/**
 * These names must match the comparisons below. The first two open the same sheet and differ in
 * the timer: 04:12 for results, 00:00 for released.
 */
const SHEETS = ['results', 'released', 'notAvailable', 'limit'];

export function NumberSheets() {
  // An empty string matches no sheet. The list sheet can also set "limit", which replaces it with
  // the next sheet.
  const [shown, setShown] = useState('');
  const [chosen, setChosen] = useState(found[0].msisdn);
  const close = () => setShown('');

  return (
    <>
      <Triggers title="Custom numbers" actions={Object.fromEntries(SHEETS.map(name => [name, () => setShown(name)]))} />
      <ModalListYourOwnNumber
        isActive
        isEnabled
        visible={shown === 'results' || shown === 'released'}
        number={found}
        keyCustom="1708"
        selectedNumber={chosen}
        timerString={shown === 'released' ? '00:00' : '04:12'}
        attempCustomNumber={2}
        selectNumberHandler={setChosen}
        onVisibleOwnNumber={() => setShown('limit')}
        onPress={close}
        onModalClose={close}
      />
      <ModalNumberNotAvailable visible={shown === 'notAvailable'} attemp={3} onPress={close} />
      <ModalPickYourOwnNumber visible={shown === 'limit'} attempCustomNumber={0} onModalClose={close} />
    </>
  );
}
