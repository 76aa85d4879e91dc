import { flagCaughtFault } from '@/libraries/caughtFault';
import { onErrorResponseAPI } from './errorEvent';
import { sendTelegramReport } from './errorLog';

/** Any message may quote what was being drawn. Only the engine's own are kept, less what could be a value. */
function describe(error: unknown) {
  if (!(error instanceof Error)) return 'Error';
  if (!(error instanceof TypeError || error instanceof ReferenceError)) return error.name;
  return `${error.name}: ${error.message.replace(/\S*[\d@/=]\S*/g, '…')}`.slice(0, 100);
}

export function reportDrawFailure(place: string, error: unknown) {
  flagCaughtFault(error);
  const description = describe(error);
  void sendTelegramReport({ name: `error screen ${place}`, msg: description });
  onErrorResponseAPI({ error_name: 'errorScreen', url: place, error: description });
}
