import type { FaqEntry, FaqRatingReasons } from '@/store/slices/faq';

export type ServerRecommendation = { title: string; alias: string };

export type ServerRatingReasons = {
  reason_note: string;
  description: string;
  reason_image: string;
  select_list: { reason_id: string | number; reason_text: string }[];
};

export const transformFAQconfig = ({ value_config }: { value_config?: number | string }) => ({
  min_length: value_config,
});

/** The first `limit`, or all of them. */
export const transformFAQSearchRecommendation = ({
  data,
  limit,
}: {
  data?: ServerRecommendation[] | null;
  limit?: number;
}): FaqEntry[] => (data ?? []).slice(0, limit).map(({ title, alias }) => ({ title, field_faq_alias: alias }));

export const transformerRatingReason = (reasons: ServerRatingReasons): FaqRatingReasons => ({
  note: reasons.reason_note,
  title: reasons.description,
  image: reasons.reason_image,
  lists: reasons.select_list.map(({ reason_id, reason_text }) => ({ id: reason_id, name: reason_text })),
});
