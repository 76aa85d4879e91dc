import { underCover } from '@/api/underCover';
import { sideBySide } from '@/components';
import { getPageSetting } from '@/features/hosts/content/actions';
import { getRatingContent } from '@/features/loyalty/greetings';
import { getFeatureStatus, getGlobalConfigs } from '@/features/settings/actions';
import { takeFromStart } from '@/features/settings/startAnswers';
import { isSwitchOn } from '@/features/settings/switches';
import { getReferralContent } from '@/features/loyalty/referralActions';
import { refreshSimRequestStatus } from '@/features/tickets/simRequestStatus';
import { doNothing } from '@/store/shapes';
import { hasSwitches, markSetting, type StartSetting } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { inSilence, withVisit } from '@/store/visits';
import { handleAsync } from '@/utils/values';

const onTheirWay = new Map<StartSetting, Promise<boolean>>();

/** Nearly everybody has none, so a refusal is an answer too. */
const checkSimRequest = (): Thunk<unknown> => async (dispatch, getState) => {
  await onTheirWay.get('switches');
  const { profile, setting } = getState();
  if (!hasSwitches(setting)) return undefined;
  const name = profile.isActivated ? 'REQUEST_NEW_SIMCARD_ACTIVE_USER' : 'REQUEST_NEW_SIMCARD';
  return !isSwitchOn(setting.featureStatus, name) || dispatch(refreshSimRequestStatus());
};

/** What home pages are told at their start, with the way to ask for it. Guests have most of it built in. */
const requests: Record<StartSetting, () => Thunk<unknown>> = {
  switches: getFeatureStatus,
  simRequest: checkSimRequest,
  entryPoints: getGlobalConfigs,
  pages: () => getPageSetting({ params: { _sort: 'Order:ASC' } }),
  greetings: getRatingContent,
  invitation: getReferralContent,
};

/** Any page may show these. Those with greetings or the invitation ask for them by themselves. */
const SHOWN_ON_PAGES: StartSetting[] = ['switches', 'entryPoints', 'pages'];

// Some reject when they are lost. The others resolve with nothing, or with a text that says so.
const isAnswer = (answer: unknown) => answer !== undefined && typeof answer !== 'string';

const ask =
  (name: StartSetting): Thunk<boolean> =>
  async dispatch => {
    const request = handleAsync(dispatch(requests[name]()));
    const [answer] = await request.finally(() => onTheirWay.delete(name));
    dispatch(markSetting({ name, isLost: !isAnswer(answer) }));
    return isAnswer(answer);
  };

/** Resolves with whether it has come. Any page may wait for it, so it goes on when the one that has asked is left. */
export const loadSetting =
  (name: StartSetting): Thunk<boolean> =>
  (_, __, visit) => {
    const load = store.dispatch(withVisit(visit, ask(name)));
    onTheirWay.set(name, load);
    return load;
  };

/** For a home page. The splash has just asked for them with a stored session. */
export const refreshSwitches = (): Thunk => async dispatch => {
  if (!dispatch(takeFromStart('hasSwitches'))) await dispatch(loadSetting('switches'));
};

/** Waits for an answer that is on its way. */
export const awaitSetting =
  (name: StartSetting): Thunk =>
  async () => {
    await onTheirWay.get(name)?.catch(doNothing);
  };

const reload =
  (isWanted: (name: StartSetting) => boolean): Thunk<unknown> =>
  (dispatch, getState) => {
    const { lostSettings } = getState().setting;
    // In the order of the table: the switches come before what waits for them.
    const again = (Object.keys(requests) as StartSetting[]).filter(
      name => lostSettings.includes(name) && isWanted(name),
    );
    const load =
      (name: StartSetting): Thunk<unknown> =>
      dispatch =>
        onTheirWay.get(name) ?? dispatch(loadSetting(name));
    return dispatch(inSilence(sideBySide(again.map(load))));
  };

/** Asks once more for what was lost. Nobody has pressed for it, so nothing tells of another failure. */
export const loadLostSettings = () => reload(() => true);

export const loadLostSwitches = () => reload(name => name === 'switches');

export const loadLostSettingsOfPages = () => reload(name => SHOWN_ON_PAGES.includes(name));

/** For what cannot do without the switches: waits for the first ones, and asks once more if they were lost. */
export const awaitSwitches = (): Thunk => async (dispatch, getState) => {
  if (hasSwitches(getState().setting)) return undefined;
  const load = onTheirWay.get('switches');
  if (load) {
    await load.catch(doNothing);
    return dispatch(awaitSwitches());
  }
  await dispatch(underCover(loadSetting('switches')));
};
