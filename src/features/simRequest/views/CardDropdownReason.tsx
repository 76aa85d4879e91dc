import { useState } from 'react';
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';

type Props = {
  list?: readonly string[];
  selectedValue?: string | null;
  onPress?: (text: string, index: number) => void;
};

export function CardDropdownReason({ list, selectedValue = '', onPress }: Props) {
  const [isOpen, setOpen] = useState(false);

  function choose(text: string, index: number) {
    setOpen(false);
    onPress?.(text, index);
  }

  return (
    <View style={styles.card}>
      <Pressable testID="UnregReason" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        {isOpen || !selectedValue ? (
          <Text color={Color.grey75} text="title.identityUnRegistration.unregReasonTitle" />
        ) : (
          <Text bold color={Color.grey100} translate={false}>
            {selectedValue}
          </Text>
        )}
        <Icon name={isOpen ? 'kv-arrow-up' : 'kv-arrow-down'} size={moderateScale(24)} />
      </Pressable>
      {isOpen &&
        list?.map((text, index) => (
          <Pressable
            key={index}
            testID={`UnregReason-${index}`}
            hitSlop={0}
            onPress={() => choose(text, index)}
            style={[styles.row, index < list.length - 1 && styles.divided]}
          >
            <Text bold color={Color.grey100} translate={false}>
              {text}
            </Text>
          </Pressable>
        ))}
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: { paddingHorizontal: gutter.s, borderWidth: 1, borderRadius: gutter.s, borderColor: Color.grey25 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: gutter.xs,
    paddingVertical: gutter.s,
  },
  row: { paddingVertical: gutter.s },
  divided: { borderBottomWidth: 1, borderBottomColor: Color.grey25 },
});
