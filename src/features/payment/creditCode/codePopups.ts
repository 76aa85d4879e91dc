import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { CODE_EXPIRED, codeRefusalPopup, type CodeActions } from '@/features/auth/code/codePopups';
import { isRefusal, refusalCode } from '../failures';

type Report = `on${'Load' | 'Press'}${string}OTP` & keyof typeof Analytic;
type Reports = { shown?: Report[]; pressed?: Report[] };

const blocked: Reports = { shown: ['onLoadBlockPeriodOTP'], pressed: ['onPressBlockPeriodOTP'] };

const reportsByCode = new Map<string, Reports>([
  ['3004', { shown: ['onLoadWrongCodeOTP'] }],
  ['3003', { shown: ['onLoadResendCodeOTP'], pressed: ['onPressResendCodeOTP'] }],
  [CODE_EXPIRED, { shown: ['onLoadExpiredCodeOTP'], pressed: ['onPressExpiredCodeOTP'] }],
  ['6000', blocked],
  ['6001', blocked],
  ['20002', { shown: ['onLoadFailedSentOTP'] }],
]);

const report = (names: Report[] = []) => names.forEach(name => Analytic[name]());

function show(popup: ReturnType<typeof codeRefusalPopup>, { shown, pressed }: Reports = {}) {
  report(shown);
  return showPopup({
    ...popup,
    onPressLeft() {
      report(pressed);
      popup.onPressLeft?.();
    },
  });
}

export function showCodeRefusal(answer: unknown, actions: CodeActions) {
  const code = refusalCode(answer);
  const minutes = isRefusal(answer) ? answer.block_remaining : 0;
  return show(codeRefusalPopup(code, minutes, actions), reportsByCode.get(code));
}

export const showCodeExpiry = (actions: CodeActions) =>
  show(codeRefusalPopup(CODE_EXPIRED, 0, actions), {
    shown: ['onLoadExpiredCodeOTP', 'onLoadResendCodeOTP'],
    pressed: ['onPressResendCodeOTP', 'onPressExpiredCodeOTP'],
  });
