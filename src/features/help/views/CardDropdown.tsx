import { useState } from 'react';
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';

type Props<Choice> = {
  data?: readonly Choice[];
  /** Against its name, a callback: it gets the chosen title. */
  selectedValue?: (title: string) => unknown;
  getValue?: (choice: Choice) => unknown;
};

export function CardDropdown<Choice extends { title: string }>({ data, selectedValue, getValue }: Props<Choice>) {
  const [isOpen, setOpen] = useState(false);
  const [selectedTitle, setSelectedTitle] = useState<string>();
  const isSelected = selectedTitle !== undefined;

  function choose(choice: Choice) {
    setOpen(false);
    setSelectedTitle(choice.title);
    selectedValue?.(choice.title);
    getValue?.(choice);
  }

  return (
    <View style={[styles.frame, isOpen && styles.open]}>
      <Pressable testID="ProblemPicker" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        {isSelected ? (
          <Text translate={false} md bold>
            {selectedTitle}
          </Text>
        ) : (
          <Text md bold text="text.selectYourProblem" />
        )}
        <Icon name={isOpen ? 'kv-arrow-up' : 'kv-arrow-down'} size={moderateScale(24)} />
      </Pressable>
      {isOpen &&
        data?.map((choice, index) => (
          <Pressable
            key={index}
            testID={`Problem${index}`}
            hitSlop={0}
            onPress={() => choose(choice)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text translate={false} bold={!isSelected} color={Color.grey100}>
              {choice.title}
            </Text>
          </Pressable>
        ))}
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  frame: { overflow: 'hidden', borderWidth: 1, borderColor: Color.grey25, borderRadius: moderateScale(12) },
  open: { borderColor: Color.skyBlue100 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs, padding: s },
  row: { padding: s, borderTopWidth: 1, borderTopColor: Color.grey15 },
  pressed: { backgroundColor: Color.skyBlue25 },
});
