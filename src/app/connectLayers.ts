import { reportRequestFailure } from '@/analytics/errorEvent';
import { connectPipeline } from '@/api/connections';
import { endSession } from '@/features/account/session';
import { getFeatureStatus, getStatus } from '@/features/settings/actions';
import { store } from '@/store/store';

/** Hands the low layers what they need of the high ones. Runs before the first request. */
export function connectLayers() {
  connectPipeline({
    endSession,
    checkAppStatus: () => store.dispatch(getStatus()),
    checkFeatureStatus: () => store.dispatch(getFeatureStatus()),
    reportFailure: failure => reportRequestFailure(failure),
  });
}
