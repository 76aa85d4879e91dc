import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useBlur, useErrand, useFocus, useLoad, useScreenCalls, useTimer } from '@/components';
import { pickFromPhoneBook, showContactsDenied } from '@/features/delivery/contacts/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { GiftHistoryEntry } from '@/store/slices/gifting';
import { setIsGiftFromContacts } from '@/store/slices/order';
import { store } from '@/store/store';
import { changedNumber, isMisspelt, localNumber } from '@/utils/phoneNumbers';
import { censore } from '@/utils/texts';
import type { Thunk } from '@/store/types';

const TYPING_PAUSE = 2000;
const LEAST_CHECKED = 8;

interface Options<Check> {
  past?: GiftHistoryEntry;
  /** Runs once the number rests. An answer about an earlier number is dropped. */
  checkNumber: (number: string) => Thunk<Check>;
  leadsToSettings?: boolean;
}

/** What the two gift forms share: the number with its check, the message, the phone book. */
export function useGiftForm<Check>({ past, checkNumber, leadsToSettings }: Options<Check>) {
  const dispatch = useAppDispatch();
  const badWords = useAppSelector(state => state.setting.badWords);
  const contacts = useScreenCalls();
  const [phone, setPhone] = useState(() => localNumber(past?.msisdn ?? ''));
  const [note, setNote] = useState(past?.note ?? '');
  const [rested, setRested] = useState('');
  // An open form comes back to the top with the gift that is now to be sent again.
  const [shownPast, setShownPast] = useState(past);
  if (past !== shownPast) {
    setShownPast(past);
    setPhone(localNumber(past?.msisdn ?? ''));
    setNote(past?.note ?? '');
  }

  const rest = useTimer(() => setRested(phone));
  const schedule = useEffectEvent(() => (phone.length >= LEAST_CHECKED ? rest.start(TYPING_PAUSE) : rest.stop()));
  useEffect(() => schedule(), [phone]);
  const check = useLoad(checkNumber(phone), { key: phone, enabled: phone !== '' && rested === phone });

  useErrand(undefined, { isNew: true });
  useFocus(() => {
    const { isGiftFromContacts, giftDetail } = store.getState().order;
    if (isGiftFromContacts) setPhone(localNumber(giftDetail.phone));
  });
  useBlur(() => dispatch(setIsGiftFromContacts(false)));

  return {
    phone,
    note,
    check,
    isMisspelt: isMisspelt(phone),
    clearPhone: () => setPhone(''),
    onChangePhone: (text: string) => setPhone(changedNumber(phone, text)),
    onChangeNote: (text: string) => setNote(censore(text, badWords)),
    onPressHistory(entry: GiftHistoryEntry) {
      setPhone(localNumber(entry.msisdn));
      setNote(entry.note ?? '');
    },
    reqAccessContact() {
      Keyboard.dismiss();
      contacts.ask(pickFromPhoneBook({ isGift: true }), {
        onDone: contact => contact && setPhone(localNumber(contact.phone)),
        onFail: () => dispatch(showContactsDenied({ leadsToSettings })),
      });
    },
  };
}
