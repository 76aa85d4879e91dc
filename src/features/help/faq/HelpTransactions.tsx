import { useState } from 'react';
import { useScreenCalls } from '@/components';
import { onPressButtonLastTransaction } from '@/features/history/buyAgain';
import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { FaqLastTransaction } from '../views/FaqLastTransaction';
import { openLastActivity, openTransactionHelp } from './homeSteps';

export function HelpTransactions({ isLoading }: { isLoading: boolean }) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const { send } = useScreenCalls();
  const records = useAppSelector(state => state.transaction.lastThree);
  const entryPoints = useAppSelector(state => state.setting.globalConfigs?.autorenewalEntryPoints);
  // The block neither comes nor goes while the page is open.
  const [isHidden] = useState(() => isBuyingStopped(store.getState()));
  if (isHidden || records.length === 0) return null;

  return (
    <FaqLastTransaction
      list={records}
      lang={lang}
      isLoading={isLoading}
      autorenewalEntryPoints={entryPoints}
      onPress={record => void dispatch(openTransactionHelp(record))}
      onPressButtonTrx={record => send(onPressButtonLastTransaction(record, 'HELP'))}
      onPressSeeAll={() => void dispatch(openLastActivity())}
    />
  );
}
