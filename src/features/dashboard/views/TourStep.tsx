import type { ReactNode } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { Coachmark } from '@/components';

type Props = { name: string; order: number; isActive: boolean; children: ReactNode };

function report(typeButton: 'next' | 'prev' | 'close') {
  insider.userClickCoachmarkUpdates({ screen: 'updates', typeButton });
  Analytic.userClickCoachmarkUpdates({ screen: 'Updates', typeButton });
}

/** A step of the tour that the guest's updates tab runs. */
export function TourStep(props: Props) {
  return (
    <Coachmark
      {...props}
      tourKey="coachmark_guest_updates"
      onPressNext={() => report('next')}
      onPressPrev={() => report('prev')}
      onPressClose={() => report('close')}
    />
  );
}
