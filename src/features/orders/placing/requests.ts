import type { ProductId } from '@/store/catalogueRecords';
import type { ChosenAttribute } from '@/store/slices/order';
import type { PickupPoint } from '@/store/slices/pickup';

type ReceiverPart = 'name' | 'city' | 'number' | 'address' | 'longlat' | 'zipcode' | 'district' | 'subdistrict';

export type ReceiverFields = Record<`shipping_receiver_${ReceiverPart}`, string>;

export type CourierFields = ReceiverFields & { shipping_type: string | 0; shipping_fee: number; delivery_cost: number };

export type NonTelcoShippingInfo = CourierFields & { item_weight: string | number };

export type PickupFields = {
  store_code: PickupPoint['id'];
  shipping_type: string;
  pay_on_premise: NonNullable<PickupPoint['pay_on_premise']>;
  shipping_from_name?: string;
  shipping_from_number?: string;
  shipping_from_address?: string;
  shipping_from_longlat: string;
  shipping_from_zipcode?: string;
  booth_type?: string | null;
  booth_id?: PickupPoint['id'];
  store_sla?: PickupPoint['sla'];
  store_districtid?: PickupPoint['district_id'];
};

export type OrderItem = {
  plan_id: ProductId;
  charge_id?: ProductId | null;
  plan_type: string;
  plan_name?: string;
  plan_price: number | null;
  campaign_id?: ProductId;
  plan_description?: string;
  is_flash_sale?: boolean;
  is_nontelco?: boolean;
  is_autorenewal?: true;
  merchandise_id?: ProductId;
  variant_id?: ProductId;
  attribute?: ChosenAttribute[];
  shipping_information?: NonTelcoShippingInfo;
};

export type CreateOrderRequest = {
  item: OrderItem[];
  user_id: string | number;
  bonus_amount: number | null;
  /** Items, bonus and delivery cost. The server takes the voucher off. */
  payment_amount: number;
  voucher_code: string | null;
  is_flash_sale: boolean;
  is_autorenewal: boolean;
  referral_code?: string;
};

export type JoinOrderRequest = CreateOrderRequest & { msisdn: string; session_id: string };

export type GiftOrderRequest = CreateOrderRequest & { a_party_msisdn?: string; b_party_msisdn?: string; note: string };

export type SimOrderRequest = Pick<CreateOrderRequest, 'item' | 'user_id' | 'payment_amount'> & {
  is_change_sim?: boolean | number;
};
