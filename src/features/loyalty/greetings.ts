/*
 * Loads the in-app rating content, reports birthday and monthversary entries to the server and
 * opens the birthday popup. greetOnBirthday takes its texts from the store, so getRatingContent
 * has to have finished first; otherwise there is no greeting to show.
 */
import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { aside } from '@/components';
import { setPopupBirthDay, setRatingContent, type RatingContentItem } from '@/store/slices/rating';
import type { Thunk } from '@/store/types';

type NotificationId = string | number;

export const getRatingContent = (): Thunk<RatingContentItem[]> => async dispatch => {
  const data = dataOf(await API.inAppRatingContent<ApiResponseBody<RatingContentItem[]>>());
  // Data that is no array is stored as an empty list, so that later searches through the content
  // still work.
  const content = Array.isArray(data) ? data : [];
  dispatch(setRatingContent(content));
  return content;
};

async function accepted(request: Promise<ApiResponseBody>) {
  const answer = await request;
  // Turns a refusal into a rejection that carries the body; without this line it would pass for a
  // success.
  if (!isSuccess(answer)) throw answer;
  return answer;
}

export const postUpdateBirthdayReward =
  (payload: RequestPayload & { body: { notif_id: NotificationId } }): Thunk<ApiResponseBody> =>
  () =>
    accepted(API.notifUpdateBirthdayReward(payload));

export const postUpdateMonthversary =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  () =>
    accepted(API.notifUpdateMonthversary(payload));

/** Shows the stored greeting to a subscriber who is here, and tells the server that the inbox entry, if named, has been used. */
export const greetOnBirthday =
  (notificationId?: NotificationId): Thunk =>
  async (dispatch, getState, visit) => {
    const { profile, rating } = getState();
    const greeting = rating.content.find(entry => entry?.type === 'birthday');
    // Checked before the request below, so an entry is not reported as used when no greeting is
    // shown.
    if (!profile.isActivated || !greeting || !visit.isHere()) return;

    // Not awaited, so the popup does not wait for the server. An id of 0 or an empty text counts
    // as none.
    if (notificationId) void dispatch(aside(postUpdateBirthdayReward({ body: { notif_id: notificationId } })));
    // The language picks the fields: 'id' reads title_id, desc_id and cta_id. A missing one
    // becomes null.
    const language = profile.languagePreference;
    dispatch(
      setPopupBirthDay({
        visible: true,
        title: greeting[`title_${language}`] ?? null,
        desc: greeting[`desc_${language}`] ?? null,
        button: greeting[`cta_${language}`] ?? null,
        image: greeting.image ?? null,
      }),
    );
  };
