import { Analytic } from '@/analytics/Analytic';
import { sendTelegramReport } from '@/analytics/errorLog';
import { connectPipeline } from '@/api/connections';
import { endSession } from '@/features/auth/session';

/** Hands the low layers what they need of the high ones. Runs before the first request. */
export function connectLayers() {
  connectPipeline({
    endSession,
    reportFailure({ url, error }) {
      void sendTelegramReport({ name: 'error API', msg: error });
      void Analytic.onErrorResponseAPI({ url, error: error.slice(0, 100) });
    },
  });
}
