/*
 * Reports the steps of the network check and the speed test, from the click on the help page to
 * the result and error screens. A row made by stampedEvent is a handler: calling it takes a time
 * stamp, sets the current screen if the row names one, and logs the event. The two calls start in
 * that order and are not waited for. A failure ends in the console log, so callers get neither a
 * result nor an error.
 */
import { setCurrentScreen } from '../firebaseAnalytics';
import { stampedEvent } from './rows';

/**
 * The rows from stampedEvent look at the build when they are called, not when this record is made;
 * unless the active configuration is 'prod' they send nothing.
 */
export const analyticNetworkCheck = {
  onOpenCekJaringan: stampedEvent('networkCheck_click', 'Help'),
  onLoadCekJaringan1: stampedEvent('cekJaringan1_screenView', 'Network Check'),
  onBackCekJaringan1: () => {
    void setCurrentScreen('Network Check');
    // The row is made and called at once; without the second pair of brackets nothing would be
    // sent. It names no screen, so send does not set one a second time.
    stampedEvent('backCekJaringan1_click')();
  },
  onNotSolvedCekJaringan1: stampedEvent('notSolvedCekJaringan1_click', 'Network Check'),
  onSolvedCekJaringan1: stampedEvent('solvedCekJaringan1_click', 'Network Check'),
  onLoadCekJaringan2: stampedEvent('cekJaringan2_screenView', 'Network Check'),
  onBackCekJaringan2: stampedEvent('backCekJaringan2_click', 'Network Check'),
  onNotSolvedCekJaringan2: stampedEvent('notSolvedCekJaringan2_click', 'Network Check'),
  onSolvedCekJaringan2: stampedEvent('solvedCekJaringan2_click', 'Network Check'),
  onLoadCekJaringanAkses: stampedEvent('cekJaringanAccess_screenView', 'Network Check Access'),
  onBeriAksesCekJaringan: stampedEvent('giveAccess_cekJaringan_click', 'Network Check Access'),
  onBatalCekJaringan: stampedEvent('cancelAccess_cekJaringan_click', 'Network Check Access'),
  onLoadSpeedTest: stampedEvent('speedTest_screenView', 'Speedtest'),
  onAbortSpeedtest: stampedEvent('abort_speedTest_click', 'Speedtest'),
  onSpeedtestResult: stampedEvent('speedTestResult_screenView', 'Speedtest Result'),
  onTryAgainSpeedtestResult: stampedEvent('retry_speedTestResult_click', 'Speedtest Result'),
  onBackToHelp: stampedEvent('back_speedTestResult_click', 'Speedtest Result'),
  onLoadErrorPermission: stampedEvent('errorPermission_screenView', 'Error Network Check Access'),
  onTryAgainPermission: stampedEvent('errorPermission_click', 'Error Network Check Access'),
  onLoadGeneralError: stampedEvent('speedTestTimeout_screenView', 'Speedtest Timeout'),
  onTryAgainSpeedtest: stampedEvent('retry_speedTestTimeout_click', 'Speedtest Timeout'),
  onChatGeneralError: stampedEvent('chatMiora_speedTestTimeout_click', 'Speedtest Timeout'),
  onLoadErrorWifi: stampedEvent('speedTest_errorWifi_load', 'Wifi Error'),
  onTryAgainErrorWifi: stampedEvent('retry_speedTest_errorWifi', 'Wifi Error'),
  onBackToHelpErrorWifi: stampedEvent('back_speedTest_errorWifi', 'Wifi Error'),
  onErrorProviderNull: stampedEvent('speedTest_errorProvider_load', 'Error Provider'),
  onBackToHelpErrorProviderNull: stampedEvent('back_speedTest_errorProvider', 'Error Provider'),
  onChatMioraErrorProviderNull: stampedEvent('chatMiora_speedTest_errorProvider', 'Error Provider'),
  onOpenErrorNonKelvo: stampedEvent('speedTest_errorNonKelvo_load', 'Error non Kelvo'),
  onChatMioraErrorNonKelvo: stampedEvent('chatMiora_speedTest_errorNonKelvo', 'Error non Kelvo'),
  onTryAgainErrorNonKelvo: stampedEvent('rerty_speedTest_errorNonKelvo', 'Error non Kelvo'),
};
