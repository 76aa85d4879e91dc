import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useScreenCalls, useUpToDate } from '@/components';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { isSwitchOn } from '@/features/settings/switches';
import { copyText, showSystemMessage } from '@/libraries';
import { AppGoBack, AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { PAYMENT_PENDING, PAYMENT_SUCCESS } from '@/utils/constants';
import { getLastThreeTransaction } from '../actions';
import { onPressButtonLastTransaction } from '../buyAgain';
import { transactionReport } from '../reports';
import { isAutorenewalOffered, leadsOn } from '../rules';
import { useSeenPurchases } from '../seenPurchases';
import { TransactionDetailView } from '../views/TransactionDetailView';

function mayShowButton(state: RootState) {
  const { setting } = state;
  const { selected } = state.transaction;
  if (!selected || selected.orderType === 'reward' || !leadsOn(selected) || isLineSuspended(state)) return false;
  const { orderType } = selected;
  if (orderType === 'autorenewal') return isAutorenewalOffered(setting.globalConfigs?.autorenewalEntryPoints);
  return orderType !== 'gifting' || isSwitchOn(setting.featureStatus, 'GIFTING');
}

function reportView() {
  const record = store.getState().transaction.selected;
  if (!record) return;
  const report = transactionReport(record);
  if (record.orderType === 'reward') Analytic.onLoadedDetailTrxNoCTA(report);
  else if (record.status === PAYMENT_SUCCESS) Analytic.onLoadedDetailTrx(report);
  else Analytic.onLoadedFailedTrxDetail(report);
}

async function copyShipmentAWB(airwayBill: string) {
  if (airwayBill && (await copyText(String(airwayBill)))) showSystemMessage('Copied to Clipboard');
}

export function TransactionDetail() {
  const record = useAppSelector(state => state.transaction.selected);
  const statusButton = useAppSelector(mayShowButton);
  const language = useLanguage();
  const { send } = useScreenCalls();
  useUpToDate('lastPurchases', getLastThreeTransaction(), {
    // Goods get the number of their parcel later.
    enabled: record?.status === PAYMENT_PENDING || !!record?.isNonTelco,
    hasContent: true,
  });
  useSeenPurchases(record ? [record] : []);

  useEffect(() => reportView(), []);

  function chatMiora() {
    if (record) Analytic.onClickChatMioraOnDetailTrx(transactionReport(record));
    AppRoutePush('TRANSACTIONHELP');
  }

  return (
    <TransactionDetailView
      selectedTransaction={record}
      lang={language}
      statusButton={statusButton}
      goBack={AppGoBack}
      onPressButton={() => record && send(onPressButtonLastTransaction(record, 'DETAILTRX'))}
      chatMiora={chatMiora}
      copyShipmentAWB={copyShipmentAWB}
      navigateToTracking={orderId => AppRouteNavigate('TRACKORDER', { orderId })}
      navigateToNonTelcoShop={() => AppRouteNavigate('NONTELCOSHOP')}
    />
  );
}
