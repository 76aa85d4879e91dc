import { View } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';
import type { GiftHistoryEntry } from '@/store/slices/gifting';
import { phoneText } from '@/utils/phoneNumbers';

type Props = {
  list?: GiftHistoryEntry[];
  title?: TextKey | '';
  onPressHistory?: (entry: GiftHistoryEntry) => unknown;
};

/** Scrolls with the form that it stands in. */
export function GiftHistoryList({ list = [], title, onPressHistory }: Props) {
  if (list.length === 0) return null;
  return (
    <View testID="GiftHistory">
      <Text bold text={title} />
      {list.map((entry, index) => (
        <Pressable key={index} hitSlop={0} onPress={() => onPressHistory?.(entry)} style={styles.row}>
          <Text html text="gift.history.destination" params={{ number: phoneText(entry.msisdn) }} />
          <Text caption md color={Color.grey75} text="gift.history.message" params={{ message: entry.note || '-' }} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = sheet({
  row: {
    gap: moderateScale(2),
    paddingVertical: METRICS.gutter.xs,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
});
