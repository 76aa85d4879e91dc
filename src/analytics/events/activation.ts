/*
 * Defines the events for activating a SIM card, with two milestones that are also reported as
 * conversions.
 */
import { reportConversion } from '../attribution/conversions';
import { inProduction } from '../guards';
import { event, send } from './rows';

/**
 * ActivateSimCard('QR') sends { name: 'ActivateSimCard', value: 'QR' } and then reports the
 * conversion, whose promise is handed back.
 */
function reportMilestone(name: 'ActivateSimCard' | 'CompleteRegistration', value: string) {
  send(name, undefined, { name, value });
  return reportConversion(name);
}

export const analyticActivation = {
  ScanQr: event('ScanQr'),
  UploadKtpKk: event('UploadKtpKk'),
  WatchActvTutor: event('WatchActvTutor'),
  ActivateSimCard: inProduction((method: 'QR' | 'Network') => reportMilestone('ActivateSimCard', method)),
  ActivateSimCardLBO: event('LBO_activation_success', 'LBO Activation Success'),
  CompleteRegistration: inProduction(() => reportMilestone('CompleteRegistration', 'CompleteRegistration')),
};
