import { useAppSelector } from '@/store/hooks';
import { levelNameOf } from './popups/perkora';

/** What the summary box shows to a subscriber and a guest alike. */
export function useSummary() {
  const credits = useAppSelector(state => state.planRemaining.credits);
  const levelName = useAppSelector(levelNameOf);
  const badge = useAppSelector(state => state.loyalty.profile?.imagePerkora);
  return { credits, levelName, imagePerkora: badge ? { key: badge } : ('' as const) };
}
