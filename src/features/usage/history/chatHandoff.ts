import { setUriLiveChat, toggleLiveChat } from '@/features/help/liveChatActions';
import type { TransactionRecord } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';

export const chatAboutTransaction =
  ({ invoice, date, totalPrice, items }: TransactionRecord, issue?: string): Thunk =>
  async dispatch => {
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
    await dispatch(setUriLiveChat({ code: '1', payload }));
    await dispatch(toggleLiveChat());
  };
