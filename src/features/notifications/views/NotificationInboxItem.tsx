import { Color, Text, useNow } from '@/components';
import type { InboxItem } from '@/store/slices/notification';
import { whenItCame } from '../inbox/dates';
import { InboxRow } from './InboxRow';

export type PressedEntry = Pick<InboxItem, 'url' | 'notifId'> &
  Partial<Pick<InboxItem, 'date' | 'title' | 'desc' | 'hasRead'>>;

type Props = Pick<InboxItem, 'url' | 'notifId' | 'date' | 'title' | 'desc' | 'hasRead'> & {
  image?: InboxItem['image'];
  language: string;
  onPress: (entry: PressedEntry) => unknown;
};

export function NotificationInboxItem({ url, title, desc, date, image, notifId, hasRead, language, onPress }: Props) {
  const now = useNow();
  const isRead = hasRead === 1;
  return (
    <InboxRow
      name={`Inbox-${notifId}`}
      image={image || 'kv-notif-update'}
      time={whenItCame(date, language, now)}
      title={title}
      hasRead={isRead}
      onPress={isRead && !url ? undefined : () => onPress({ url, notifId, date, title, desc, hasRead })}
    >
      <Text translate={false} caption lg color={Color.grey100}>
        {desc}
      </Text>
    </InboxRow>
  );
}
