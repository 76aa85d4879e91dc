/*
 * Reports the help pages for transactions, from the list to the detail of one. The required fields
 * differ from event to event and are spelled out at each row.
 */
import { event, eventWith, openEvent } from './rows';

/**
 * The order of names in a union does not matter: the record is sent with whatever keys the caller
 * gave it.
 */
export const analyticTransactionHelp = {
  onLoadTransactionList: eventWith<'total_transaction'>('TransList_screenView', 'Transaction List'),
  onLoadHelpTransDetail: eventWith<'transaction_id' | 'package_id'>('HelpTransDetail_screenView', 'Transaction Detail'),
  onClickHelpTransDetail: eventWith<'package_id' | 'transaction_id' | 'issues'>(
    'HelpTransDetail_click',
    'Transaction Detail',
  ),
  onClickTransactionList: openEvent('TransList_click', 'Transaction List'),
  onClickLastTransaction: event('dashboard_lastTrans_click', 'Dashboard'),
  onLoadTransactionDetail: eventWith<'date' | 'price' | 'transaction_id' | 'package_id'>(
    'TransDetail_screenView',
    'Transaction Detail',
  ),
  onClickTransactionDetail: eventWith<'date' | 'price' | 'transaction_id' | 'package_id'>(
    'TransDetail_click',
    'Transaction Detail',
  ),
};
