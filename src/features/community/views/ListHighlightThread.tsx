import { View } from 'react-native';
import { List, METRICS, moderateScale, sheet } from '@/components';
import { hasEarned } from '../hub/items';
import { CardHighlightThread } from './CardHighlightThread';
import { orPlaceholders, ThreadListHeader, type ThreadListProps } from './threadParts';

export function ListHighlightThread(props: ThreadListProps) {
  const { listThread, kStamp, isCompletedMission, onPressCarding } = props;
  return (
    <View style={styles.section}>
      <ThreadListHeader {...props} />
      <List
        horizontal
        showsHorizontalScrollIndicator={false}
        data={orPlaceholders(listThread)}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <CardHighlightThread
            data={item}
            kStamp={kStamp}
            isCompletedMission={isCompletedMission || hasEarned(item)}
            onPress={onPressCarding}
          />
        )}
      />
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  section: { gap: gutter.xxxs, marginTop: gutter.s },
  row: { gap: moderateScale(10), paddingHorizontal: gutter.m },
});
