import { FloatingChat, useInsets, useScreenCalls } from '@/components';
import type { RouteName } from '@/navigation/routes';
import { openChat } from './liveChatActions';

/** The help pages' way to Miora, who hears which page it was. */
export function ChatButton({ page, onPress }: { page: RouteName; onPress?: () => unknown }) {
  const { ask } = useScreenCalls();
  const { bottom } = useInsets();
  return (
    <FloatingChat
      name="ChatCsFaqId"
      bottom={bottom}
      onPress={() => {
        onPress?.();
        ask(openChat({ code: '5', payload: { page } }));
      }}
    />
  );
}
