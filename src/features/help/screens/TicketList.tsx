import { useState } from 'react';
import { View } from 'react-native';
import { NavBar, sheet, Theme, useBackKey, useLoad, useScreenCalls } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { validateNavParam } from '@/utils/navParams';
import { HelpFailure } from '../faq/HelpFailure';
import { openChat } from '../liveChatActions';
import { loadTickets, openTicket } from '../tickets/actions';
import { TicketListContainer } from '../views/TicketListContainer';

declare module '@/navigation/routes' {
  interface RouteParams {
    TICKETLIST: { ticketId?: string | number; isNotification?: boolean };
  }
}

export function TicketList({ navigation, route }: ScreenProps<'TICKETLIST'>) {
  const tickets = useAppSelector(state => state.ticket.list);
  const isNotification = validateNavParam(route.params, 'isNotification', false);
  const ticketId = isNotification ? String(validateNavParam(route.params, 'ticketId', '')) : '';
  const [cameFromChat] = useState(() => navigation.getState().routes.at(-2)?.name === 'LIVECHAT');
  const { ask } = useScreenCalls();

  // A refresh asks for fresh tickets, and does not open the one of the notification again.
  const [loadedFor, setLoadedFor] = useState<string>();
  const isRefresh = loadedFor === ticketId;
  const load: Thunk = async dispatch => {
    await dispatch(loadTickets({ isFresh: isNotification || isRefresh, ticketToOpen: isRefresh ? '' : ticketId }));
    setLoadedFor(ticketId);
  };
  const { isLoading, isRefreshing, hasFailed, refresh, reload } = useLoad(load, { key: ticketId });

  const hasNothing = tickets.open.length + tickets.closed.length === 0;

  const returnToChat = () => ask(openChat({ code: '16', payload: { page: 'FAQ' } }));
  useBackKey(returnToChat, { enabled: cameFromChat });

  return (
    <View testID="screen-TicketList" style={styles.page}>
      <NavBar title="navbar.problemReport" onPressLeft={() => (cameFromChat ? returnToChat() : navigation.goBack())} />
      {hasFailed && hasNothing ? (
        <HelpFailure onRetry={reload} />
      ) : (
        <TicketListContainer
          data={tickets}
          isRefresh={isRefreshing}
          isLoading={isLoading || isRefreshing}
          onRefresh={refresh}
          onPressTicket={ticket => ask(openTicket(ticket))}
        />
      )}
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Theme.light } });
