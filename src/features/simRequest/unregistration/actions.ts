import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { CONST } from '@/config/CONST';
import type { Language } from '@/languages/types';
import { setRereveContent } from '@/store/slices/rereve';
import type { Thunk } from '@/store/types';

type SentStep = { image: string; step_number: number | string } & Record<`title_${Language}`, string>;

type UnregistrationContent = {
  guide?: SentStep[] | null;
  reason?: Record<Language, string>[] | null;
  tnc?: Partial<Record<`field_lt_url_${Language}`, string>>[] | null;
};

export const transformRereveGuide = (item: SentStep, language: Language) => ({
  image: `${CONST.url.cms}/${item.image}`,
  order: parseInt(String(item.step_number), 10),
  title: item[`title_${language}`],
});

export const transformReason = (item: Record<Language, string>, language: Language) => item[language];

function contentOf({ guide, reason, tnc }: UnregistrationContent, language: Language) {
  const terms = tnc?.[0];
  return {
    language,
    guide: guide?.map(item => transformRereveGuide(item, language)).sort((a, b) => a.order - b.order) ?? null,
    reason: reason?.map(item => transformReason(item, language)) ?? null,
    // Nobody can approve terms without an address, so those in the other language will do.
    tnc: terms?.[`field_lt_url_${language}`] || terms?.field_lt_url_id || terms?.field_lt_url_en || null,
  };
}

const REFUSED = 'getRereveContent_err_response';

export const getRereveContent = (): Thunk => async dispatch => {
  try {
    const answer = await API.getRereveContent<ApiResponseBody<UnregistrationContent[] | undefined>>();
    if (!isSuccess(answer)) throw REFUSED;
    if (answer.data) dispatch(setRereveContent(contentOf(answer.data[0], answer.reqLanguage === 'en' ? 'en' : 'id')));
  } catch (failure) {
    throw failure === REFUSED ? failure : 'getRereveContent_err';
  }
};

/** The content is written in one language, and kept for the user who comes back. */
export const loadRereveContent = (): Thunk => async (dispatch, getState) => {
  const { rereve, profile } = getState();
  if (rereve.language !== profile.languagePreference) await dispatch(getRereveContent());
};

/** A refusal rejects with the whole answer, whose `result_code` the form reads. */
export const postPrepaidUnRegistration =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  async () => {
    const answer = await API.unRegistrationSim<ApiResponseBody>({
      isShowDefaultErrorPopup: false,
      failsOn: noStatus,
      ...payload,
    });
    if (!isSuccess(answer)) throw answer;
    return answer;
  };
