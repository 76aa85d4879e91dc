import { logFailure, useForeground } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { setIsLocationGranted } from '@/store/slices/lbo';
import { store } from '@/store/store';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';

const isKnown = () => store.getState().lbo.permission.location;

/** Runs when the user comes back from the phone's settings and has allowed the location there. */
export function useLocationGrant(onGranted: () => unknown) {
  const dispatch = useAppDispatch();

  async function check() {
    if (isKnown()) return;
    const answer = await Permission.checkPermission(PERMISSION_TYPE.location);
    if (answer !== PERMISSION_RESULT_TYPE.GRANTED || isKnown()) return;
    dispatch(setIsLocationGranted(true));
    await onGranted();
  }
  useForeground(() => check().catch(logFailure));
}
