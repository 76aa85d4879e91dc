import { Color, Text, type PictureSource } from '@/components';
import { doNothing } from '@/store/shapes';
import { InboxRow } from './InboxRow';

type Props = Partial<Record<'title' | 'desc' | 'orderId' | 'expirationTime' | 'notificationTime', string>> & {
  hasRead?: boolean;
  image?: PictureSource | 'kv-notif-transaction';
  onPress?: () => unknown;
};

export function NotificationTrxItem({
  title = '',
  desc = '',
  orderId = '',
  expirationTime = '',
  notificationTime = '-',
  hasRead = false,
  image = 'kv-notif-transaction',
  onPress = doNothing,
}: Props) {
  return (
    <InboxRow
      name={`InboxOrder-${orderId}`}
      image={image}
      time={notificationTime}
      title={title}
      hasRead={hasRead}
      onPress={onPress}
    >
      <Text translate={false} caption lg color={Color.grey75}>
        {`Order ID: ${orderId}`}
      </Text>
      {[desc, expirationTime].filter(Boolean).map(words => (
        <Text key={words} translate={false} caption lg color={Color.red}>
          {words}
        </Text>
      ))}
    </InboxRow>
  );
}
