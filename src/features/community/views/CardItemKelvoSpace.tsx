import { METRICS, sheet } from '@/components';
import type { ForumThread } from '@/store/slices/kelvospace';
import { CompactThread } from './threadParts';

type Props = { data?: ForumThread; isLast?: boolean; onPress?: (thread: ForumThread, kind: 'highlight') => unknown };

export function CardItemKelvoSpace({ data, isLast = false, onPress }: Props) {
  return <CompactThread data={data} onPress={onPress} style={!isLast && styles.spaced} />;
}

const styles = sheet({ spaced: { marginRight: METRICS.gutter.xs } });
