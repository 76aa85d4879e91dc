import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';

type Contact = { name: string; phone: string };
type Props = { data?: Partial<Contact>; onPress?: (contact: Contact) => unknown };

export function ContactItem({ data, onPress }: Props) {
  const name = data?.name ?? '';
  const phone = data?.phone ?? '';
  // By code point, or a name that begins with an emoji would show half of it.
  const [initial] = Array.from(name);

  return (
    <Pressable hitSlop={0} onPress={() => onPress?.({ name, phone: phone.replaceAll('+62', '0') })} style={styles.row}>
      <View aria-hidden style={styles.avatar}>
        <Text translate={false} bold color={Theme.light}>
          {initial}
        </Text>
      </View>
      <View style={styles.details}>
        <Text translate={false} bold>
          {name}
        </Text>
        <Text translate={false} color={Color.grey75}>
          {phone}
        </Text>
      </View>
    </Pressable>
  );
}

const AVATAR = moderateScale(32);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.s },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AVATAR / 2,
    backgroundColor: Theme.dark,
  },
  details: {
    flex: 1,
    gap: moderateScale(2),
    paddingVertical: moderateScale(12),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
});
