import { useState } from 'react';
import { isRecord } from '@/api/answers';
import { useScreenCalls, useTimer } from '@/components';
import { inSilence } from '@/store/visits';
import { ERROR_CODE_PAID_INACTIVE } from '@/utils/constants';
import { changedNumber, nationalNumber } from '@/utils/phoneNumbers';
import { getPhoneProvider } from './actions';

export const PROVIDER_NOT_FOUND = 'not found';

const LOOKUP_DELAY = 1000;
const LOOKUP_DIGITS = 9;

/** By these the server knows the operator. */
const prefixOf = (number: string) => number.slice(0, 3);

const noOperator = { name: '', icon: '', isUnknown: false };

/** The number being typed, and what the server has said of it. */
export function useNumberEntry() {
  const [number, setNumber] = useState('');
  const [operator, setOperator] = useState(noOperator);
  const [refusal, setRefusal] = useState('');
  const { ask, callOff } = useScreenCalls();

  const lookUp = useTimer(() =>
    ask(inSilence(getPhoneProvider({ path: `0${prefixOf(number)}` })), {
      onDone(found) {
        if (found?.icon) setOperator({ name: found.name ?? '', icon: found.icon, isUnknown: false });
      },
      onFail(failure) {
        if (isRecord(failure) && failure.message === PROVIDER_NOT_FOUND)
          setOperator({ ...noOperator, isUnknown: true });
      },
    }),
  );

  function onChangeTextPhone(text: string) {
    const next = nationalNumber(changedNumber(`0${number}`, text));
    if (prefixOf(next) !== prefixOf(number)) setOperator(noOperator);
    else if (next.length < number.length) setOperator({ ...operator, icon: '' });
    setNumber(next);
    setRefusal('');
    if (next === number) return;
    callOff();
    if (next.length < LOOKUP_DIGITS) lookUp.stop();
    else lookUp.start(LOOKUP_DELAY);
  }

  return {
    number,
    operator: operator.name,
    showRefusal: setRefusal,
    field: {
      valuePhoneNumber: number,
      phoneProvider: operator.icon,
      errorProviderCode: refusal ? ERROR_CODE_PAID_INACTIVE : '0',
      errorProviderMessage: refusal || (operator.isUnknown ? PROVIDER_NOT_FOUND : ''),
      onChangeText: onChangeTextPhone,
    },
  };
}
