import { CONST } from '@/config/CONST';
import { sitePicture } from '@/features/settings/sitePicture';
import { sampleGames, toServerGame } from './sampleGames';

const answer = <Data>(data: Data) => ({ status: 1, message: 'success', reqLanguage: 'en' as const, data });

export const miniGameGuestRecord = () =>
  answer({
    title: "Let's Play Games!",
    sub_title: "It's time to break the record for the highest score",
    banner_title: 'Mini Games',
    banner_desc: "Dare to high score in Kelvo game? Let's play now!",
    banner_img: sitePicture('home-minigame'),
    game_url: CONST.minigames.url,
  });

export const miniGameListGuestRecord = (language: string) =>
  answer(sampleGames.map(game => toServerGame(game, language, sitePicture)));
