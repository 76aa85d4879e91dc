import { CONST } from '@/config/CONST';
import { sitePicture } from '@/features/settings/sitePicture';
import { sampleBadgesInfo, sampleBanners, sampleKstampInfo, sampleLeaders, sampleThreads } from './sampleForum';

const site = () => ({ forum: CONST.url.forum, picture: sitePicture });
const answer = <Data>(data: Data) => ({ status: 1, message: 'success', reqLanguage: 'id' as const, data });

export const guestAnswers = {
  profile: (language: string) =>
    answer({
      name: language === 'en' ? 'Guest Mode' : 'Mode Tamu',
      url: `${CONST.url.forum}/profile/guest`,
      points: 4950,
      rank: { rankID: 1, name: 'Kelvo services', userTitle: '<span>Kelvo services</span>' },
      badge: [],
    }),
  login: () => answer(`${CONST.url.forum}/entry/connect/JWTSSO/?authKey=kelvo&jwt=guest.sample.token`),
  highlight: (language: string) => answer(sampleThreads('highlight', site(), language)),
  popular: (language: string) => answer(sampleThreads('popular', site(), language)),
  badgesInfo: () => answer([sampleBadgesInfo(site())]),
  kstampInfo: () => answer([sampleKstampInfo(site())]),
  banners: () => answer(sampleBanners(site())),
  leaderboard: () => answer({ month: 4, year: 2023, list: sampleLeaders([331, 100, 15, 15, 14]) }),
};
