import { openCommunityLink } from '@/features/community/linkEvent';
import {
  DL_ARTICLE_DETAIL,
  DL_AUTORENEWAL_EWALLET,
  DL_CAMPAIGN,
  DL_COMIC,
  DL_COMIC_CHAPTER,
  DL_COMIC_PREVIEW,
  DL_DISCOVER,
  DL_FLASHSALE,
  DL_GUEST,
  DL_KELVOSKOP,
  DL_KELVOSPACE,
  DL_LOYALTY,
  DL_MINIGAME,
  DL_MIXTAPE,
  DL_PODCAST_DETAIL,
  DL_PODCAST_LANDING,
  DL_REFERRAL,
  DL_RODUZ_PACKAGE,
  DL_RODUZ_TOPPING,
  DL_SELECT_PACKAGE,
  DL_SIGNUP,
  DL_VIDEO,
} from '@/utils/constants';
import { openMiniGame, openMixtape, openPlayTab, openPodcastDetail, openPodcasts, openVideos } from './hubBranches';
import { openComicChapter, openComicPreview, openComics } from './comicBranches';
import { openCampaigns, openDiscover, openLinkedArticle } from './contentBranches';
import { openAsGuest, openJoin, openReferralLanding } from './newcomerBranches';
import { openWalletRenewal } from './paymentBranches';
import { openLoyalty } from './rewardBranches';
import type { LinkBranch } from './types';

/** By link type: the pages that accept it, and what it opens. */
export const linkBranches = new Map<string | undefined, LinkBranch>([
  [DL_SIGNUP, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_SELECT_PACKAGE, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_FLASHSALE, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_RODUZ_PACKAGE, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_RODUZ_TOPPING, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_REFERRAL, { pages: ['ONBOARDING', 'DASHBOARDIJOIN'], open: openReferralLanding }],
  [DL_AUTORENEWAL_EWALLET, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openWalletRenewal }],
  [DL_KELVOSPACE, { pages: ['DASHBOARD', 'NOTIFICATION'], open: ({ params }) => openCommunityLink(params.url) }],
  [DL_KELVOSKOP, { pages: ['DASHBOARD'], open: openPlayTab }],
  [DL_MIXTAPE, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openMixtape }],
  [DL_PODCAST_LANDING, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openPodcasts }],
  [DL_PODCAST_DETAIL, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openPodcastDetail }],
  [DL_MINIGAME, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openMiniGame }],
  [DL_VIDEO, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openVideos }],
  [DL_DISCOVER, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openDiscover }],
  [DL_ARTICLE_DETAIL, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openLinkedArticle }],
  [DL_CAMPAIGN, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openCampaigns }],
  [DL_COMIC, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openComics }],
  [DL_COMIC_PREVIEW, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openComicPreview }],
  [DL_COMIC_CHAPTER, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openComicChapter }],
  [DL_LOYALTY, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openLoyalty }],
  [DL_GUEST, { pages: ['ONBOARDING'], open: openAsGuest }],
]);
