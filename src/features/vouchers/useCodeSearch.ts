import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { mayHaveArrived } from '@/api/failures';
import { useScreenCalls } from '@/components';
import type { PaymentVoucher } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';

export type CodeVerdict = 'wrong' | 'unchecked';

/** Only an answer of the server's own can call a code wrong. What has never gone out fails with a text. */
const verdictOf = (failure: unknown): CodeVerdict =>
  typeof failure === 'string' || mayHaveArrived(failure) ? 'unchecked' : 'wrong';

/** A typed code, and what its search has said of it. */
export function useCodeSearch(
  find: (code: string) => Thunk<PaymentVoucher | null>,
  reportWrong: (code: string) => void,
) {
  const { ask, callOff } = useScreenCalls();
  const [code, setCode] = useState('');
  const [searched, setSearched] = useState<{ code: string; verdict?: CodeVerdict }>();
  // Once another code is typed, nothing has been said of it.
  const last = searched?.code === code ? searched : undefined;

  function judge(verdict: CodeVerdict) {
    if (verdict === 'wrong') reportWrong(code);
    setSearched({ code, verdict });
  }

  return {
    code,
    setCode,
    isSearched: last !== undefined,
    verdict: last?.verdict,
    search() {
      if (!code) return;
      setSearched({ code });
      callOff();
      ask(find(code), {
        onDone: found => (found ? Analytic.voucherCodeFound({ voucherCode: code }) : judge('wrong')),
        onFail: failure => judge(verdictOf(failure)),
      });
    },
    forget() {
      callOff();
      setSearched(undefined);
    },
  };
}
