import { reportRequestFailure } from '@/analytics/errorEvent';
import { connectPipeline } from '@/api/connections';
import { endSession } from '@/features/auth/session';

/** Hands the low layers what they need of the high ones. Runs before the first request. */
export function connectLayers() {
  connectPipeline({
    endSession,
    reportFailure: failure => reportRequestFailure(failure),
  });
}
