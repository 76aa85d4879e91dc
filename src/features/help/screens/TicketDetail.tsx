/*
 * Shows the ticket selected in the store, its purchase when one is found, and a footer button for
 * the action that actionFor picks. TicketDetail owns the page and the way back, while Ticket loads
 * the purchase, renews the ticket and maps the action to a title and a deed. The purchase lives in
 * the load of this page and not in the store's selected transaction, so selecting another one
 * elsewhere leaves it alone. Without a selected ticket only the nav bar is drawn.
 */
import { View } from 'react-native';
import {
  Button,
  Loaded,
  METRICS,
  NavBar,
  PageFooter,
  RuntimeText,
  ScrollView,
  sheet,
  Theme,
  useForeground,
  useLoad,
  useScreenCalls,
} from '@/components';
import { openChat, setUriLiveChat } from '@/features/chat/liveChatActions';
import { TransactionDetailPrintOut } from '@/features/history/views/TransactionDetailPrintOut';
import type { TextKey } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import type { TicketRecord } from '@/store/slices/ticket';
import { RateQrvUrlCreator } from '../tickets/ratingForm';
import { findTicketTransaction, renewTicket } from '../tickets/actions';
import { actionFor, chatAbout, type TicketAction } from '../tickets/rules';

declare module '@/navigation/routes' {
  interface RouteParams {
    TICKETDETAIL: { isFromActivationRoduzLegacy?: boolean };
  }
}

/**
 * The Record type makes the compiler demand a title here, and a deed in Ticket, for each
 * TicketAction that is added.
 */
const buttons: Record<TicketAction, TextKey> = {
  askMiora: 'button.askMiora2',
  checkRequest: 'requestSimCard.button.checkStatus',
  followUp: 'button.followUp',
  rate: 'button.rate',
};

function Ticket({ ticket }: { ticket: TicketRecord }) {
  const language = useLanguage();
  const simRequest = useAppSelector(state => state.simcard.statusRequestSIM);
  const { ask } = useScreenCalls();
  const load = useLoad(findTicketTransaction(ticket), { key: ticket.id });
  // Null until the purchase is found. The loader further down is drawn only while a ticket with an
  // order still lacks it, so a ticket without an order shows no wait.
  const transaction = load.data ?? null;
  // The ticket is already in the store, so this load is marked as given; its renew is handed to
  // the return to the foreground.
  const renewal = useLoad(renewTicket(ticket), { isGiven: true });
  useForeground(renewal.renew);
  const { isChangeSim } = ticket;
  const action = actionFor(ticket, simRequest.status);

  // Shared by askMiora and followUp. It takes whatever purchase is there at the time of the press,
  // which may still be null.
  const chat = () => ask(openChat(chatAbout(ticket, transaction)));
  const deeds: Record<TicketAction, () => unknown> = {
    askMiora: chat,
    followUp: chat,
    checkRequest: () => AppRouteNavigate('STATUSREQUEST'),
    rate: () => AppRouteNavigate('RATINGQRV', { ratingUrl: RateQrvUrlCreator(undefined, { ticketId: ticket.id }) }),
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <RuntimeText
          h3
          bold
          role="heading"
          translate={isChangeSim}
          text={isChangeSim ? 'ticket.status.changesim' : ticket.categoryType}
        />
        <TransactionDetailPrintOut
          data={transaction}
          ticket={ticket}
          lang={language}
          isChangeSim={isChangeSim}
          statusRequestNewSIM={simRequest}
        />
        {!!ticket.order && !transaction && <Loaded load={load} />}
      </ScrollView>
      {!!action && (
        <PageFooter margin={m}>
          <Button name="TicketAction" title={buttons[action]} transparent={action === 'rate'} onPress={deeds[action]} />
        </PageFooter>
      )}
    </>
  );
}

export function TicketDetail({ navigation, route }: ScreenProps<'TICKETDETAIL'>) {
  const dispatch = useAppDispatch();
  const ticket = useAppSelector(state => state.ticket.selected);

  // The dispatch has to come before goBack, because routes.at(-2) is the page beneath this one
  // only while this screen is still on top of the stack.
  function goBack() {
    // A chat that is opened later without a subject of its own begins with this one.
    void dispatch(setUriLiveChat({ code: '5', payload: { page: navigation.getState().routes.at(-2)?.name } }));
    if (route.params?.isFromActivationRoduzLegacy) {
      dispatch(setInsightType(INSIGHT.CHECK_TICKET_DETAIL_RODUZ_LEGACY));
    }
    navigation.goBack();
  }

  return (
    <View testID="screen-TicketDetail" style={styles.page}>
      <NavBar title="navbar.problemReport" onPressLeft={goBack} />
      {!!ticket && <Ticket ticket={ticket} />}
    </View>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  content: { gap: s, paddingHorizontal: m, paddingTop: s, paddingBottom: m },
});
