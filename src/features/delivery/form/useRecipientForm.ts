import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useScreenCalls, useTimer } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { PhoneContact } from '@/store/slices/contact';
import { changedNumber, localNumber } from '@/utils/phoneNumbers';
import { openPhoneBook } from '../contacts/actions';
import { isNameWellFormed, validityAfter, type Recipient, type RecipientField, type Validity } from './checks';

const POPUP_FADE = 300;

const EMPTY: Recipient = { name: '', phone: '', address: '' };

/** The typed half of a delivery. `blockProps` goes to the form blocks. */
export function useRecipientForm(initial = EMPTY) {
  const [recipient, setRecipient] = useState({ ...initial, phone: localNumber(initial.phone) });
  const [validity, setValidity] = useState<Validity>({ name: true, phone: true, address: true });
  const calls = useScreenCalls();
  const inputs = useRef<Partial<Record<RecipientField, TextInput | null>>>({});
  const wanted = useRef<RecipientField>('name');
  const focusTimer = useTimer(() => inputs.current[wanted.current]?.focus());

  function onChangeText(text: string, field: RecipientField) {
    setRecipient(before => ({ ...before, [field]: field === 'phone' ? changedNumber(before.phone, text) : text }));
    setValidity(before => ({ ...before, [field]: field !== 'name' || isNameWellFormed(text) }));
  }

  function take(contact: PhoneContact | null) {
    if (!contact?.phone) return;
    if (contact.name) onChangeText(contact.name, 'name');
    onChangeText(contact.phone, 'phone');
  }

  // By identity: the same contact can be picked again after the fields were edited.
  const picked = useAppSelector(state => state.contact.receiverRoduz);
  const [taken, setTaken] = useState(picked);
  if (picked !== taken) {
    setTaken(picked);
    take(picked);
  }

  return {
    recipient,
    markFault: (fault: string) => setValidity(validityAfter(fault, recipient)),
    focusSoon(field: RecipientField) {
      wanted.current = field;
      focusTimer.start(POPUP_FADE);
    },
    blockProps: {
      recipientName: recipient.name,
      recipientPhone: recipient.phone,
      address: recipient.address,
      validationName: validity.name,
      validationPhone: validity.phone,
      validationAddress: validity.address,
      onChangeText,
      reqAccessContact() {
        Keyboard.dismiss();
        calls.ask(openPhoneBook(), { onDone: take });
      },
      refName: (input: TextInput | null) => void (inputs.current.name = input),
      refPhone: (input: TextInput | null) => void (inputs.current.phone = input),
      refAddress: (input: TextInput | null) => void (inputs.current.address = input),
    },
  };
}
