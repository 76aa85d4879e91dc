import type { TextKey } from '@/languages/types';
import { StatusPage, StatusText, type StatusAction } from './StatusPage';
import { openChat, openIdentityForm, openTicket, type Notice } from './wait';

type Refusal = { title: TextKey; advice: TextKey; action?: StatusAction };

const refusals: Partial<Record<Notice, Refusal>> = {
  'check-ticket-status': {
    title: 'roduz.legacy.checkTicketStatus.title',
    advice: 'roduz.legacy.checkTicketStatus.desc',
    action: { title: 'button.checkStatus', onPress: openTicket },
  },
  'expired-sim': { title: 'roduz.legacy.expiredSim.title', advice: 'roduz.legacy.expiredSim.desc' },
  'failed-activation': { title: 'roduz.legacy.failedActivation.title', advice: 'roduz.legacy.failedActivation.desc' },
  'failed-sim': {
    title: 'roduz.legacy.failedSim.title',
    advice: 'roduz.legacy.failedSim.desc',
    action: { title: 'button.askMiora2', onPress: openChat },
  },
  'identity-refused': {
    title: 'popup.title.prepaidRegistration.300002',
    advice: 'popup.desc.prepaidRegistration.300002',
    action: { title: 'button.checkAgain', onPress: openIdentityForm },
  },
};

/** Where waiting longer would not help. */
export const refusalOf = (notice?: Notice) => notice && refusals[notice];

/** Keeps the advice of a popup that is shown only once. */
export const RefusedActivation = ({ title, advice, action }: Refusal) => (
  <StatusPage testID="RefusedActivation" picture="img-insight-churn" title={title} actions={action && [action]}>
    <StatusText text={advice} />
  </StatusPage>
);
