import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { ForumThread } from '@/store/slices/kelvospace';
import { CompactThread } from './threadParts';

type Props = {
  data?: ForumThread;
  kStamp?: number;
  isCompletedMission?: boolean;
  onPress?: (thread: ForumThread, kind: 'highlight') => unknown;
};

export function CardHighlightThread({ data, kStamp = 0, isCompletedMission = false, onPress }: Props) {
  const chip = kStamp > 0 && <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />;
  return <CompactThread data={data} chip={chip} onPress={onPress} />;
}
