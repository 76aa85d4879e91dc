import { View } from 'react-native';
import { Color, METRICS, Pressable, sheet, Text, Theme, useNow } from '@/components';
import type { InboxItem } from '@/store/slices/notification';
import { timeAgo } from '@/utils/dates';
import { formatDay } from '@/utils/time';
import { CardVoucher } from './CardVoucher';
import type { PressedEntry } from './NotificationInboxItem';

type Props = Pick<InboxItem, 'url' | 'title' | 'desc' | 'date' | 'notifId' | 'hasRead' | 'voucher' | 'image'> & {
  showVoucher?: boolean;
  onPress: (entry: PressedEntry) => unknown;
};

export function NotificationRewardItem({ url, title, desc, date, image, notifId, hasRead, ...rest }: Props) {
  const { voucher, showVoucher = true, onPress } = rest;
  const now = useNow();
  const isRead = hasRead === 1;
  const isOpen = !isRead || Boolean(url);
  const ink = isRead ? Theme.dark : Theme.light;
  const press = () => onPress({ url, notifId, title, desc, date });

  return (
    <View style={[styles.row, isRead && styles.read]}>
      <Pressable name={`Inbox-${notifId}`} disabled={!isOpen} onPress={press} style={styles.words}>
        {/* The date of a reward is Indonesian in every language. */}
        <Text translate={false} caption md color={ink} style={styles.time}>
          {timeAgo(date, 'id', now)}
        </Text>
        <Text translate={false} bold color={ink}>
          {title}
        </Text>
        <Text translate={false} caption lg color={ink}>
          {desc}
        </Text>
      </Pressable>
      {isOpen && showVoucher && (
        <CardVoucher
          image={image}
          title={voucher.title}
          expiredDate={formatDay(voucher.date, 'DD/MM/YYYY', 'id')}
          onPress={press}
          style={styles.voucher}
        />
      )}
    </View>
  );
}

const { xxs, s, m } = METRICS.gutter;

const styles = sheet({
  row: { gap: 14, paddingVertical: s, paddingHorizontal: m, backgroundColor: Color.darkishGreen },
  read: { backgroundColor: Theme.grey('15') },
  time: { textAlign: 'right' },
  words: { gap: xxs },
  voucher: { marginBottom: 0 },
});
