import type { ApiResponseBody } from '@/api/types';
import { getIsTrue } from '@/utils/values';

type Provider = { icon: string; name: string };

export type ServerNumberCheck = {
  admin_fee?: number;
  profile_id?: string | number;
  is_kelvo_user?: unknown;
  is_slva_prepaid_user?: unknown;
  provider?: Partial<Provider> | string | null;
  maximum_request_per_day?: unknown;
  already_request_to_this_num?: unknown;
  maximum_requested_to_this_num?: unknown;
};

export type NumberCheckAnswer = ApiResponseBody<ServerNumberCheck | null | undefined> & { is_kelvo_user?: unknown };

/** A refusal names the provider by its name alone. */
export function providerOf(provider: ServerNumberCheck['provider']): Provider {
  if (typeof provider === 'string') return { icon: '', name: provider };
  return { icon: provider?.icon || '', name: provider?.name || '' };
}

export function getValidateNumberTransformer(answer: NumberCheckAnswer) {
  const data = answer.data ?? {};
  return {
    adminFee: data.admin_fee,
    profileId: data.profile_id,
    isKelvoUser: getIsTrue(data.is_kelvo_user || answer.is_kelvo_user),
    isSlvaPrepaidUser: getIsTrue(data.is_slva_prepaid_user),
    provider: providerOf(data.provider),
    maximumRequestPerDay: getIsTrue(data.maximum_request_per_day),
    alreadyRequestToThisNum: getIsTrue(data.already_request_to_this_num),
    maximumRequestedToThisNum: getIsTrue(data.maximum_requested_to_this_num),
  };
}

export type ValidateNumberResult = ReturnType<typeof getValidateNumberTransformer>;
