import { openChat } from '@/features/chat/liveChatActions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { MessagePage, MessageText } from '../views/MessagePage';

export function DontHaveKtp({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const chat = () => dispatch(openChat({ code: '11', payload: { page: 'CHANGESIMNOKTP' } }));
  return (
    <MessagePage
      testID="screen-DontHaveKtp"
      barTitle="requestSimCard.navbar.dontHaveKTP"
      picture="img-dont-have-ktp"
      title="requestSimCard.activeUser.titleEntry"
      actions={[{ title: 'requestSimCard.button.chatMiora', onPress: chat }]}
      onBack={() => navigation.goBack()}
    >
      <MessageText text="requestSimCard.activeUser.subTitleNoKtp" />
    </MessagePage>
  );
}
