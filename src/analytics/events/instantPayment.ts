/*
 * Declares the events of the instant-payment screen, the open-payment screen and the popup for
 * removing a payment method. All are fixed at module load, with the payload keys given as type
 * arguments.
 */
import { event, eventWith } from './rows';

/**
 * Every 'Open Payment' event declares both payment and credit, while the removal popup's events
 * declare payment alone. The remove press belongs to the screen, its confirm and cancel to the
 * popup.
 */
export const analyticInstantPayment = {
  onLoadInstantPaymentScreen: event('instantPayment_screenView', 'Instant Payment'),
  onPressInstantPaymentConnect: eventWith<'payment'>('instantPayment_connect_click', 'Instant Payment'),
  onPressInstantPayment: eventWith<'payment' | 'credit'>('instantPayment_click', 'Instant Payment'),
  onLoadOpenPaymentScreen: eventWith<'payment' | 'credit'>('openPayment_screenView', 'Open Payment'),
  onPressHowToTopUp: eventWith<'payment' | 'credit'>('openPayment_HowToTopUp_click', 'Open Payment'),
  onPressTNCTab: eventWith<'payment' | 'credit'>('openPayment_T_N_C_click', 'Open Payment'),
  onPressSetAsMainPayment: eventWith<'payment' | 'credit'>('openPayment_mainPayment_click', 'Open Payment'),
  onPressRemovePayment: eventWith<'payment' | 'credit'>('openPayment_remove_click', 'Open Payment'),
  onLoadRemovePaymentPopup: eventWith<'payment'>('removePayment_popup', 'Remove Payment Popup'),
  onPressRemovePaymentConfirm: eventWith<'payment'>('removePayment_confirm', 'Remove Payment Popup'),
  onPressRemovePaymentCancel: eventWith<'payment'>('removePayment_cancel', 'Remove Payment Popup'),
};
