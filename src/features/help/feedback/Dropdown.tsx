import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

type Props<Choice> = {
  testID: string;
  rowID: string;
  isOpen: boolean;
  onToggle: (isOpen: boolean) => unknown;
  prompt: TextKey;
  /** Stands in the prompt's place. */
  chosen?: string;
  choices?: readonly Choice[];
  onChoose: (choice: Choice) => unknown;
  hasBoldRows?: boolean;
};

/** A header that opens the list of choices under it. */
export function Dropdown<Choice extends { title: string }>(props: Props<Choice>) {
  const { isOpen, chosen, choices, hasBoldRows = true } = props;
  return (
    <View style={[styles.frame, isOpen && styles.open]}>
      <Pressable
        testID={props.testID}
        aria-expanded={isOpen}
        onPress={() => props.onToggle(!isOpen)}
        style={styles.header}
      >
        {chosen === undefined ? (
          <Text md bold text={props.prompt} style={styles.words} />
        ) : (
          <Text translate={false} md bold style={styles.words}>
            {chosen}
          </Text>
        )}
        <Icon name={isOpen ? 'kv-arrow-up' : 'kv-arrow-down'} size={moderateScale(24)} />
      </Pressable>
      {isOpen &&
        choices?.map((choice, index) => (
          <Pressable
            key={index}
            testID={`${props.rowID}${index}`}
            hitSlop={0}
            onPress={() => props.onChoose(choice)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text translate={false} bold={hasBoldRows} color={Color.grey100}>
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
  words: { flexShrink: 1 },
  row: { padding: s, borderTopWidth: 1, borderTopColor: Color.grey15 },
  pressed: { backgroundColor: Color.skyBlue25 },
});
