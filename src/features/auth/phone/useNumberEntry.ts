import { useEffect, useState } from 'react';
import { isRecord } from '@/api/answers';
import { useAppDispatch } from '@/store/hooks';
import { ERROR_CODE_PAID_INACTIVE } from '@/utils/constants';
import { getPhoneProvider } from './actions';
import { nationalNumberOf } from './nationalNumber';

export const PROVIDER_NOT_FOUND = 'not found';

const LOOKUP_DELAY = 1000;
const LOOKUP_DIGITS = 9;

const noOperator = { name: '', icon: '', isUnknown: false };

/** The number being typed, and what the server has said of it. */
export function useNumberEntry() {
  const dispatch = useAppDispatch();
  const [number, setNumber] = useState('');
  const [operator, setOperator] = useState(noOperator);
  const [refusal, setRefusal] = useState('');

  useEffect(() => {
    if (number.length < LOOKUP_DIGITS) return;
    let isCurrent = true;
    const lookUp = () =>
      dispatch(getPhoneProvider({ path: `0${number.slice(0, 3)}` })).then(
        found => {
          if (isCurrent && found?.icon) setOperator({ name: found.name ?? '', icon: found.icon, isUnknown: false });
        },
        (failure: unknown) => {
          const isUnknown = isRecord(failure) && failure.message === PROVIDER_NOT_FOUND;
          if (isCurrent && isUnknown) setOperator({ ...noOperator, isUnknown });
        },
      );
    const timer = setTimeout(lookUp, LOOKUP_DELAY);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [dispatch, number]);

  function onChangeTextPhone(text: string) {
    const next = nationalNumberOf(text);
    if (next === undefined) return;
    if (next.length < number.length) setOperator({ ...operator, icon: '' });
    setNumber(next);
    setRefusal('');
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
