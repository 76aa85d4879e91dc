import type { ComponentType } from 'react';
import { Articles } from './Articles';
import { Basket } from './Basket';
import { Buttons } from './Buttons';
import { LevelPopup, LoyaltyCards } from './cards/LoyaltyCards';
import { OfferCards } from './cards/OfferCards';
import { JoinCards, PackageCards } from './cards/PackageCards';
import { QuotaCards } from './cards/QuotaCards';
import { SaleCards } from './cards/SaleCards';
import { CreditAndGoodsCards, ToppingCards } from './cards/ToppingCards';
import { Campaigns } from './Campaigns';
import { Composites } from './Composites';
import { Displays } from './Displays';
import { Fields } from './Fields';
import { ActivationInsights, OrderInsights } from './InsightCards';
import { MethodList, PaymentCards, VoucherCards } from './PaymentCards';
import { HelpCards } from './HelpCards';
import { Pictures } from './Pictures';
import { Stamps } from './Stamps';
import { Status } from './Status';
import { Popups } from './Popups';
import { ProductSheet } from './ProductSheet';
import { Reports } from './Reports';
import { RewardViews } from './RewardViews';
import { Sheets } from './Sheets';
import { WhatsNew } from './WhatsNew';
import { Texts } from './Texts';
import { Threads } from './Threads';
import { Tour } from './Tour';
import { TransactionCards, TransactionDetails } from './Transactions';
import { Bars } from './Bars';
import { Form } from './Form';
import { Lists } from './Lists';
import { Loads } from './Loads';
import { Marks } from './Marks';
import { Music } from './Music';
import { Outlets } from './Outlets';
import { NumberSheets } from './NumberSheets';
import { Pagers } from './Pagers';
import { PaymentPages } from './PaymentPages';

/** Each is shown at /gallery?page=<name>&lang=<id or en>. */
export const pages: Record<string, ComponentType> = {
  articles: Articles,
  campaigns: Campaigns,
  buttons: Buttons,
  texts: Texts,
  whatsNew: WhatsNew,
  stamps: Stamps,
  status: Status,
  insightOrders: OrderInsights,
  insightActivation: ActivationInsights,
  pictures: Pictures,
  fields: Fields,
  displays: Displays,
  form: Form,
  marks: Marks,
  music: Music,
  outlets: Outlets,
  threads: Threads,
  helpCards: HelpCards,
  cardsPackages: PackageCards,
  cardsJoin: JoinCards,
  cardsToppings: ToppingCards,
  cardsGoods: CreditAndGoodsCards,
  cardsLoyalty: LoyaltyCards,
  cardsOffers: OfferCards,
  cardsQuota: QuotaCards,
  cardsSale: SaleCards,
  levelPopup: LevelPopup,
  lists: Lists,
  loads: Loads,
  pagers: Pagers,
  basket: Basket,
  paymentCards: PaymentCards,
  paymentList: MethodList,
  paymentPages: PaymentPages,
  voucherCards: VoucherCards,
  transactionCards: TransactionCards,
  transactionDetails: TransactionDetails,
  bars: Bars,
  popups: Popups,
  productSheet: ProductSheet,
  reports: Reports,
  rewardViews: RewardViews,
  sheets: Sheets,
  numberSheets: NumberSheets,
  composites: Composites,
  tour: Tour,
};
