import { View } from 'react-native';
import { Color, Image, moderateScale, RuntimeText, sheet, Text } from '@/components';

type Props = { title?: string; date?: string; time?: string; translate?: boolean };

export function TicketDetailItem({ title, date = '00-00-0000', time = '00:00', translate = false }: Props) {
  return (
    <View style={styles.card}>
      <Image contentIcon source="kv-help" style={styles.icon} />
      <View style={styles.words}>
        <RuntimeText bold translate={translate} text={title} />
        <Text caption md color={Color.grey75} text="text.separatorDate" params={{ date, time }} />
      </View>
    </View>
  );
}

const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: moderateScale(12),
  },
  icon: { width: moderateScale(40), height: moderateScale(40) },
  words: { flex: 1, gap: moderateScale(2) },
});
