import { useDashboard } from '@/features/hosts/dashboard';
import { useAppSelector } from '@/store/hooks';
import { levelNameOf } from './popups/perkora';

/** What the summary box shows to a subscriber and a guest alike. */
export function useSummary() {
  const { quota } = useDashboard();
  const credits = useAppSelector(state => state.planRemaining.credits);
  const levelName = useAppSelector(levelNameOf);
  const badge = useAppSelector(state => state.loyalty.profile?.imagePerkora);
  return { quota, credits, levelName, imagePerkora: badge ? { key: badge } : ('' as const) };
}
