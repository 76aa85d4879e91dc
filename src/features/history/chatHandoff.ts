import { openChat } from '@/features/chat/liveChatActions';
import type { TransactionRecord } from '@/store/slices/transaction';

export function chatAboutTransaction({ invoice, date, totalPrice, items }: TransactionRecord, issue?: string) {
  const plans = items.filter(item => item.title);
  const payload = {
    tiketId: '-',
    transactionId: invoice,
    transactionDate: date,
    transactionPrice: totalPrice,
    transactionIssue: issue || '-',
    transactionPlanName: plans.map(({ title }) => title.replace(/ /g, '-')).join('|'),
    transactionPlanType: plans.map(({ planType }) => planType).join('|'),
    page: 'TRANSACTIONHELP',
  };
  return openChat({ code: '1', payload });
}
