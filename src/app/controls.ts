import { Analytic } from '@/analytics/Analytic';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { API } from '@/api/API';
import { recorder } from '@/libraries/reportRecorder';
import { offerControls } from '@/libraries/standIn';
import { store } from '@/store/store';
import * as func from '@/indexes/func';
import * as sealHelper from '@/utils/sealHelper';
import * as storage from '@/utils/storage';

export function offerAppControls() {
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
