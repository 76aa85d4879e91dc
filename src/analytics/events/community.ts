/*
 * Defines the events of the community space: its tab, threads, badges, kStamp popups, joining
 * popup and web view. Names are fixed except for the joining popup, where the place it was opened
 * from becomes part of the name.
 */
import { inProduction } from '../guards';
import { shortSlashedStamp, timeAndDate } from '../stamps';
import { event, eventsBuilding, eventWith, send } from './rows';

/**
 * Pasted into event names as it stands, so the capital matters: 'Detail' gives
 * kelvoSpaceDetail_popup_load.
 */
type EntryPoint = 'Main' | 'Detail';

/**
 * Receives the function itself, not its result, which would fix the time at module load.
 */
const timed = eventsBuilding(timeAndDate);

/**
 * joinPopup('_TnC_click') called with 'Main' sends kelvoSpaceMain_TnC_click.
 */
const joinPopup = (ending: string) => inProduction((entry: EntryPoint) => send(`kelvoSpace${entry}${ending}`));

/**
 * One call sends two events. Their time formats differ: a single date_and_time field in the first,
 * the fields of timeAndDate() in the second. Both are taken when the page opens or closes.
 */
const forumPage = (first: string, second: string) =>
  inProduction(() => {
    send(first, undefined, { date_and_time: shortSlashedStamp() });
    send(second, undefined, timeAndDate());
  });

export const analyticCommunity = {
  onLoadKTTabSpace: event('KT_TabSpace', 'KT_TabSpace'),
  onLoadKelvoSpacePage: timed('kelvoSpace_screenView', 'Kelvo Space'),
  onClickThread: eventWith<'article_id' | 'user_id'>('Space_Thread_Popular'),
  onClickHighlightThread: eventWith<'article_id'>('Space_Thread_Highlight'),
  onClickSeeAllThread: event('kelvoSpace_seeAllThread_click'),
  onClickExploreKelvoSpace: event('kelvoSpace_entry_click'),
  onClickIdeaBox: event('kelvoSpace_ideaBox_click'),
  onClickGetKstamp: event('kelvoSpace_kStampPopup_click'),
  onClickGetBadges: event('kelvoSpace_badgesPopup_click'),
  onClickBadgesProfile: event('kelvoSpace_badges_click'),
  onClickKStampInfo: event('kelvoSpace_kStampInfo_click'),
  onLoadPopUpKstamp: event('kelvoSpace_kStampPopup_load', 'Kelvo Space kStamp Popup'),
  onClickCancelKstamp: event('kelvoSpace_kStampPopup_cancel'),
  onClickBadgesInfo: event('kelvoSpace_BadgesInfo_click'),
  onLoadPopUpBadgesInfo: event('kelvoSpace_badgesPopup_load', 'Kelvo Space Badges Popup'),
  onClickBadgesCancel: event('kelvoSpace_badgesPopup_cancel'),
  onLoadPopUpJoinVanilla: inProduction((entry: EntryPoint) =>
    send(`kelvoSpace${entry}_popup_load`, `Kelvo Space ${entry} Entry`),
  ),
  onClickTnCKelvoSpace: joinPopup('_TnC_click'),
  onClickCancelKelvoSpace: joinPopup('_cancel_click'),
  onClickContinueKelvoSpace: joinPopup('_continue_click'),
  onLoadWebViewKelvoSpace: forumPage('kelvoSpace_webLoad', 'Space_Thread_load'),
  onCloseWebViewKelvoSpace: forumPage('kelvoSpace_webClosed', 'Space_Thread_close'),
};
