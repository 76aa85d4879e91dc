import { Analytic } from '@/analytics/Analytic';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { API } from '@/api/API';
import { recorder } from '@/libraries/reportRecorder';
import { offerControls } from '@/libraries/standIn';
import { store } from '@/store/store';
import * as actionIndex from '@/indexes/actionIndex';
import * as func from '@/indexes/func';
import * as sealHelper from '@/utils/sealHelper';
import * as storage from '@/utils/storage';

async function dispatchByName(name: string, ...args: unknown[]) {
  const create = (actionIndex as Record<string, unknown>)[name];
  if (typeof create !== 'function') throw new Error(`The action index has no ${name}`);
  const action = create(...args);
  // Some operations need no store and are already running.
  return typeof action === 'function' || action?.type ? store.dispatch(action) : action;
}

export function offerAppControls() {
  offerControls('actions', { dispatch: dispatchByName });
  offerControls('api', API);
  offerControls('reports', recorder);
  offerControls('Analytic', Analytic);
  offerControls('insider', insider);
  offerControls('dynatrace', dynatrace);
  offerControls('appsFlyer', appsFlyerTracker);
  offerControls('store', { dispatch: store.dispatch, getState: store.getState });
  offerControls('storage', { ...storage, ...sealHelper });
  offerControls('func', func);
}
