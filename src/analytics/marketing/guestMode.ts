/*
 * Reports what guests open and press, with event names that start with gm_ for the greater part
 * and profile_ or perkora_ for the last ones. Fixed names come from the builders in rows, which
 * add the production check and hand over to tag. Members whose name or parameters depend on the
 * press are written out with inProduction and call tag themselves. In both cases tag turns the
 * values into text, so an absent one arrives as an empty text.
 */
import type { CoachmarkPress } from '../events/guestMode';
import { inProduction } from '../guards';
import type { Fields } from '../params';
import { dateFirstStamp } from '../stamps';
import { tag, tagged, taggedFields, taggedFrom } from './rows';

/**
 * The screen given with the press wins over the one fixed here, which serves as fallback when
 * screen is empty or absent. With ownScreen 'zavez', no screen and typeButton 'next', the event is
 * gm_cmark_zavez_next.
 */
const coachmark = (ownScreen: string) =>
  inProduction(({ screen, typeButton }: CoachmarkPress) => tag(`gm_cmark_${screen || ownScreen}_${typeButton}`));

/**
 * Where a type or level is part of the event name, it is inserted unchanged, so each new value
 * creates a new event: type 'comic' gives gm_kt_comic_click from userClickDiscover but gm_kt_comic
 * from userClickVideo. The podcast and minigame clicks take their timestamp inside the callback,
 * at the moment of the press, while the mixtape clicks use the one the caller supplies. The
 * mixtape play click also accepts no song and then sends three empty texts.
 */
export const insiderGuestMode = {
  userClickTryGuestMode: tagged('gm_entrypoints_click'),
  onLoadPopupAuthGM: tagged('gm_popup_roduz_load'),
  userClickOrderSimCard: tagged('gm_popup_roduz_click'),
  userClickLogin: tagged('gm_popup_login_click'),
  userClickClose: tagged('gm_popup_close_click'),
  userClickCoachmarkZavez: coachmark('zavez'),
  userClickCoachmarkUpdates: coachmark('updates'),
  userClickCoachmarkKtainment: coachmark('ktainment'),
  onCLickProfileGM: tagged('gm_profile_click'),
  onClickReferralGM: tagged('gm_referral_click'),
  onLoadZavezGM: tagged('gm_tabkplan'),
  onLoadUpdatesGM: tagged('gm_tabupdates'),
  onLoadKtainmentGM: tagged('gm_tabktainment'),
  onClickStatusBoxZavezGM: tagged('gm_kplanstatusbox_click'),
  onClickUsageInfoZavezGM: tagged('gm_kplanusageinfo_click'),
  onClickGiftingZavezGM: tagged('gm_kplangifting_click'),
  onClickStatusBoxUpdatesGM: tagged('gm_uptstatusbox_click'),
  onClickCardingUpdatesGM: taggedFields('gm_uptcarding_click', 'type', 'title', 'order', 'category'),
  onClickCardKstampKtainmentGM: tagged('gm_kt_kstampcard_click'),
  onClickCardTabPlayKtainmentGM: tagged('gm_kt_tabplay'),
  onClickCardTabDiscoverKtainmentGM: tagged('gm_kt_tabdiscover'),
  onClickCardTabSpaceKtainmentGM: tagged('gm_kt_tabspace'),
  onMixtapeClickKtainmentGM: tagged('gm_kt_mixtape_click'),
  onMixtapeSeeAllKtainmentGM: tagged('gm_kt_audio_seeall'),
  onMixtapePlayClickKtainmentGM: inProduction((song?: Fields<'song_id' | 'song_title' | 'timestamp'>) =>
    tag('gm_kt_mixtapeplay_click', { songID: song?.song_id, songTitle: song?.song_title, timestamp: song?.timestamp }),
  ),
  onMixtapeSideBClickKtainmentGM: taggedFrom('gm_kt_mixtapesideb_click', {
    sideTitle: 'side_title',
    timestamp: 'timestamp',
  }),
  onPodcastClickKtainmentGM: tagged('gm_kt_podcast_click'),
  onPodcastTopClickKtainmentGM: inProduction(({ id, albumTitle }: Fields<never, 'id' | 'albumTitle'>) =>
    tag('gm_kt_podcasttop_click', { id, album_title: albumTitle, timestamp: dateFirstStamp() }),
  ),
  onArticleMenuClickKtainmentGM: tagged('gm_kt_articlemenu_click'),
  onComicMenuClickKtainmentGM: tagged('gm_kt_comicmenu_click'),
  onArticleClickKtainmentGM: tagged('gm_kt_article_click'),
  onClickComicKtainmentGM: tagged('gm_kt_comic_click'),
  onMinigamesSeeAllKtainmentGM: tagged('gm_kt_minigames_seeall'),
  onMinigamesClickKtainmentGM: inProduction(({ id, title }: Fields<never, 'id' | 'title'>) =>
    tag('gm_kt_minigames_click', { id, title, timestamp: dateFirstStamp() }),
  ),
  onDiscoverSeeAllKtainmentGM: tagged('gm_kt_discover_seeall'),
  onClickVideoSeeAllKtainmentGM: tagged('gm_kt_vidio_seeall'),
  onClickSpaceSeeAllKtainmentGM: tagged('gm_kt_space_seeall'),
  onClickRewardSeeAllKtainmentGM: tagged('gm_kt_reward_seeall'),
  userClickDiscover: inProduction(({ type }: { type: string }) => tag(`gm_kt_${type}_click`)),
  userClickVideo: inProduction(({ type }: { type: string }) => tag(`gm_kt_${type}`)),
  userClickSpace: taggedFields('gm_kt_space_click', 'type'),
  userClickRewards: taggedFields('gm_kt_rewards_click', 'type'),
  userClickButtonProfile: inProduction(({ type }: { type: string }) => tag(`profile_${type}`)),
  userViewLevelPerkora: inProduction(({ level }: { level: string }) => tag(`perkora_${level}`)),
};
