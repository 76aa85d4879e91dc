import type { TitledPopup } from '@/components';
import type { TextKey } from '@/languages/types';

export type CodePopupTexts = { title: TextKey; desc: TextKey; leftButtonTitle: TextKey };

export const CODE_EXPIRED = '3006';

type Row = CodePopupTexts & { action?: 'clearCode' | 'requestCode' };

const wrong = { title: 'otp.popup.wrongTitle', desc: 'otp.popup.wrongDesc' } as const;

const locked: Row = {
  title: 'otp.popup.threeTimesSubmitTitle',
  desc: 'otp.popup.threeTimesSubmitDesc',
  leftButtonTitle: 'otp.popup.threeTimesSubmitBtn',
};

const rows = new Map<string, Row>([
  ['3004', { ...wrong, leftButtonTitle: 'otp.popup.wrongBtn', action: 'clearCode' }],
  ['3003', { ...wrong, leftButtonTitle: 'otp.popup.wrongTryAgainBtn', action: 'requestCode' }],
  [
    CODE_EXPIRED,
    {
      title: 'otp.popup.timeoutTitle',
      desc: 'otp.popup.timeoutDesc',
      leftButtonTitle: 'otp.popup.timeOutBtn',
      action: 'requestCode',
    },
  ],
  ['6000', locked],
  ['6001', locked],
  ['20002', { title: 'otp.popup.failedTitle', desc: 'otp.popup.failedDesc', leftButtonTitle: 'otp.popup.failedBtn' }],
  [
    '30600',
    {
      title: 'otp.popup.failedWithinMinutesTitle',
      desc: 'otp.popup.failedWithinMinutesDesc',
      leftButtonTitle: 'otp.popup.failedWithinMinutesBtn',
    },
  ],
]);

/** Whether the service has said why. */
export const isKnownRefusal = (code: unknown) => rows.has(String(code));

const otherwise: Row = {
  title: 'otp.popup.defaultTitle',
  desc: 'otp.popup.defaultDesc',
  leftButtonTitle: 'otp.popup.defaultBtn',
  action: 'clearCode',
};

export type CodeActions = { clearCode: () => unknown; requestCode: () => unknown };

/**
 * The popup for a refusal by the service that sends codes to a signed-in user.
 * A screen without a code field passes no actions, and has no use for the popups about a typed code.
 */
export function codeRefusalPopup(code: unknown, minutes: unknown, actions?: CodeActions): TitledPopup {
  const row = rows.get(String(code));
  const { action, ...texts } = row && (actions || !row.action) ? row : otherwise;
  return {
    type: 'unknown',
    ...texts,
    descParams: { minutes: Math.trunc(Number(minutes)) || 0 },
    onPressLeft: action && actions?.[action],
  };
}
