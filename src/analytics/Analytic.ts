import { onErrorResponseAPI } from './errorEvent';
import { analyticLbo } from './events/lbo';
import { setCurrentScreen } from './firebaseAnalytics';

export const Analytic = { ...analyticLbo, onErrorResponseAPI, setCurrentScreen };
