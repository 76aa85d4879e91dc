import { sitePicture } from '@/features/settings/sitePicture';
import { sampleGames, toServerGame } from './sampleGames';

export const miniGameListGuestRecord = (language: string) => ({
  status: 1,
  message: 'success',
  reqLanguage: 'en' as const,
  data: sampleGames.map(game => toServerGame(game, language, sitePicture)),
});
