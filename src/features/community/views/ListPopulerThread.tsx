import { View } from 'react-native';
import { METRICS, moderateScale, sheet } from '@/components';
import { hasEarned } from '../hub/items';
import { CardPopulerThread } from './CardPopulerThread';
import { orPlaceholders, ThreadListHeader, type ThreadListProps } from './threadParts';

export function ListPopulerThread(props: ThreadListProps) {
  const { listThread, kStamp, lang, isCompletedMission, onPressCarding } = props;
  return (
    <View style={styles.section}>
      <ThreadListHeader {...props} />
      <View style={styles.cards}>
        {orPlaceholders(listThread).map((thread, index) => (
          <CardPopulerThread
            key={index}
            data={thread}
            kStamp={kStamp}
            language={lang}
            isCompletedMission={isCompletedMission || hasEarned(thread)}
            onPress={() => thread && onPressCarding?.(thread, 'thread')}
          />
        ))}
      </View>
    </View>
  );
}

const styles = sheet({
  section: { gap: METRICS.gutter.xxxs, marginTop: METRICS.gutter.s },
  cards: { gap: moderateScale(10) },
});
