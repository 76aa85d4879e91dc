/*
 * Reports what users do with their transactions on the dashboard, the help page, the history and
 * the detail screen. Most rows come from eventWith, so the caller's record becomes the event's
 * parameters unchanged, and the screen name tells from which page the click came.
 */
import { event, eventWith, openEvent } from './rows';

/**
 * These names are both the fields a caller must supply and the parameter names that are sent, so
 * renaming one here changes the reported data. The timestamp also comes from the caller; no stamp
 * is added on the way.
 */
type Transaction = 'user_id' | 'status' | 'package_name' | 'transaction_id' | 'timestamp';

/**
 * The card click on the help page uses openEvent and takes any record or none, unlike its
 * dashboard twin, which demands the Transaction fields.
 */
export const analyticTransaction = {
  onLoadLastUsage: event('lastActivityUsage_screenView', 'Last Activity Usage'),
  onLoadLastActivity: event('lastActivityTrans_screenView', 'Last Activity Transaction'),
  onClickTabLastUsage: event('lastActivityUsage_click', 'Last Activity Usage'),
  onClickTabLastTrans: event('lastActivityTrans_click', 'Last Activity Transaction'),
  onClickSeeAllTrxDashboard: eventWith<'user_id' | 'timestamp'>('seeAllTrans_dashboard', 'Dashboard'),
  onClickCardTrxDashboard: eventWith<Transaction>('transClick_dashboard', 'Dashboard'),
  onClickBuyAgainDashboard: eventWith<Transaction>('transBuyAgain_dashboard', 'Dashboard'),
  onClickSeeAllTrxHelpPage: eventWith<'user_id' | 'timestamp'>('seeAllTrans_help', 'Help'),
  onClickCardTrxHelpPage: openEvent('transClick_help', 'Help'),
  onClickBuyAgainHelpPage: eventWith<Transaction>('transBuyAgain_help', 'Help'),
  onLoadedHistoryTrx: eventWith<'user_id'>('transHistory_screenView', 'Transaction History'),
  onClickCardTrx: eventWith<Transaction>('transHistory_click', 'Transaction History'),
  onLoadedDetailTrx: eventWith<Transaction>('detailTrans_screenview', 'Detail Transaction'),
  onLoadedDetailTrxNoCTA: eventWith<Transaction>('detailTrans_noCTA', 'Detail Transaction'),
  onLoadedFailedTrxDetail: eventWith<Transaction>('detailTrans_failed', 'Detail Transaction'),
  onClickChatMioraOnDetailTrx: eventWith<Transaction>('detailTrans_askMiora', 'Detail Transaction'),
  onClickBuyAgainDetailTrx: eventWith<Transaction>('detailTrans_buyAgain', 'Detail Transaction'),
  onClickSendAgainDetailTrx: eventWith<Transaction>('detailTrans_sendAgain', 'Detail Transaction'),
  onClickSetRenewalDetailTrx: eventWith<Transaction>('detailTrans_setRenewal', 'Detail Transaction'),
  onClickSeeOtherProductDetailTrx: eventWith<Transaction>('detailTrans_anotherPackage', 'Detail Transaction'),
  onClickHelpOnFailedTrxDetail: eventWith<Transaction>('detailTrans_helpClick', 'Detail Transaction'),
};
