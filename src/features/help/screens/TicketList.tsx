/*
 * Lists the open and closed tickets and, when reached from a notification, lets the load open the
 * ticket it names. The list lives in the store: loadTickets fills it, and useLoad runs that step
 * again on focus, on return to the foreground and on a pull. The way back leads to the chat if the
 * chat lay beneath, otherwise one page back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Loaded, NavBar, sheet, Theme, useBackKey, useForeground, useLoad, useScreenCalls } from '@/components';
import { openChat } from '@/features/chat/liveChatActions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { loadTickets, openTicket } from '../tickets/actions';
import { TicketListContainer } from '../views/TicketListContainer';

declare module '@/navigation/routes' {
  interface RouteParams {
    TICKETLIST: { ticketId?: string | number; isNotification?: boolean };
  }
}

export function TicketList({ navigation, route }: ScreenProps<'TICKETLIST'>) {
  const tickets = useAppSelector(state => state.ticket.list);
  const isNotification = route.params?.isNotification ?? false;
  // An empty string means that there is no ticket to open. A ticketId without isNotification is
  // ignored, and a number such as 12 becomes '12'.
  const ticketId = isNotification ? String(route.params?.ticketId ?? '') : '';
  // Read once at the first render, so that later changes of the stack do not alter where back
  // leads.
  const [cameFromChat] = useState(() => navigation.getState().routes.at(-2)?.name === 'LIVECHAT');
  const { ask } = useScreenCalls();

  // A refresh asks for fresh tickets, and does not open the one of the notification again.
  const [loadedFor, setLoadedFor] = useState<string>();
  // Starts out false even for an empty ticketId, since loadedFor is undefined at first. After a
  // load for '12' it is true; a notification for '15' makes it false again, and that ticket is
  // opened.
  const isRefresh = loadedFor === ticketId;
  const step: Thunk = async dispatch => {
    await dispatch(loadTickets({ isFresh: isNotification || isRefresh, ticketToOpen: isRefresh ? '' : ticketId }));
    // Skipped when loadTickets rejects, so the next try still opens the ticket.
    setLoadedFor(ticketId);
  };
  // An older list would hide that the report of a notification has not come.
  const isWaitingForReport = ticketId !== '' && !isRefresh;
  const hasTickets = tickets.open.length + tickets.closed.length > 0;
  const load = useLoad(step, {
    key: ticketId,
    hasContent: hasTickets && !isWaitingForReport,
    reloadOnFocus: true,
  });
  useForeground(() => navigation.isFocused() && load.renew());

  const returnToChat = () => ask(openChat({ code: '16', payload: { page: 'FAQ' } }));
  useBackKey(returnToChat, { enabled: cameFromChat });

  return (
    <View testID="screen-TicketList" style={styles.page}>
      <NavBar title="navbar.problemReport" onPressLeft={() => (cameFromChat ? returnToChat() : navigation.goBack())} />
      <Loaded form="page" load={load}>
        {isLoading => (
          <TicketListContainer
            data={tickets}
            isRefresh={load.isRefreshing}
            isLoading={isLoading}
            onRefresh={load.refresh}
            onPressTicket={ticket => ask(openTicket(ticket))}
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Theme.light } });
