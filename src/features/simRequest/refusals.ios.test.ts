import { startTestBackend } from '@test/backend';
import type { OperationName } from '@/api/endpoints';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { getOTPRequestNewSIM, postReactivationNewSim, submitOTPRequestSIM, submitTicketSimCard } from './actions';
import { postPrepaidUnRegistration } from './unregistration/actions';

it.each<[OperationName, Thunk<unknown>]>([
  ['requestOTPSIMCard', getOTPRequestNewSIM()],
  ['requestSIMSubmitOTP', submitOTPRequestSIM({})],
  ['submitTicketSIMCard', submitTicketSimCard()],
  ['postReactivationNewSim', postReactivationNewSim({})],
  ['unRegistrationSim', postPrepaidUnRegistration({})],
])('%s tells why it refuses, also with an HTTP error', async (operation, step) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const refusal = { status: 0, error_code: 'CSERR005' };
  backend.fail(operation, { httpStatus: 400, body: refusal });
  expect(await store.dispatch(step).catch((failure: unknown) => failure)).toMatchObject(refusal);
});
