import { View } from 'react-native';
import { METRICS, sheet, Text } from '@/components';
import { filterStatus } from '@/features/tickets/status';
import { transformText } from '@/languages/languageHelper';
import type { TransactionRecord } from '@/store/slices/transaction';
import { STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP } from '@/utils/constants';
import { phoneText } from '@/utils/phoneNumbers';
import { detailTitle } from '../rules';
import { TextRow } from './detailRows';
import { ProblemTicketItem } from './ProblemTicketItem';
import { TicketDetailItem } from './TicketDetailItem';
import { TransactionDetailForm, type DetailActions } from './TransactionDetailForm';
import { TransactionDetailItem } from './TransactionDetailItem';

type Ticket = { id?: string | number } & Partial<
  Record<'displayStatus' | 'desc' | 'date' | 'time' | 'categoryName', string>
>;

type Props = DetailActions & {
  data?: TransactionRecord | null;
  ticket?: Ticket | null;
  lang?: 'id' | 'en';
  isChangeSim?: boolean;
  statusRequestNewSIM?: { status?: number | string | null };
};

function TicketAlone({ ticket, lang = 'id', isChangeSim, statusRequestNewSIM }: Props & { ticket: Ticket }) {
  const isOnItsWay = [STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP].includes(Number(statusRequestNewSIM?.status));
  const desc = isChangeSim && isOnItsWay ? transformText('ticket.status.message.inProgress', lang) : ticket.desc;
  const title = isChangeSim ? 'ticket.status.changesim' : ticket.categoryName;
  return (
    <>
      <TicketDetailItem date={ticket.date} time={ticket.time} title={title} translate={isChangeSim} />
      <TextRow bold={false} label="ticket.description" value={desc || '-'} />
    </>
  );
}

/** A transaction, a help ticket, or a ticket with its transaction. Has no outer margin. */
export function TransactionDetailPrintOut(props: Props) {
  const { data, ticket, lang = 'id', chatMiora, copyShipmentAWB, navigateToTracking, navigateToNonTelcoShop } = props;
  if (!data && !ticket) return null;

  const isTicket = Boolean(ticket);
  return (
    <View style={styles.block}>
      {!!ticket && (
        <>
          <ProblemTicketItem data={ticket} status={filterStatus(ticket.displayStatus)} />
          <Text bold text="ticket.issue" />
          {!data && <TicketAlone {...props} ticket={ticket} />}
        </>
      )}
      {!!data && (
        <>
          <TransactionDetailItem
            date={data.date}
            image={data.image}
            status={data.status}
            title={detailTitle(data, lang)}
            price={data.totalPrice}
            isTicket={isTicket}
          />
          <TransactionDetailForm
            {...data}
            {...{ ticket, isTicket, chatMiora, copyShipmentAWB, navigateToTracking, navigateToNonTelcoShop }}
            subscriptions={data.items}
            giftingRecipientNumber={phoneText(data.giftingRecipientNumber)}
            isHide={['reward', 'autorenewal', 'p2ptransfer'].includes(data.orderType)}
          />
        </>
      )}
    </View>
  );
}

const styles = sheet({ block: { gap: METRICS.gutter.s } });
