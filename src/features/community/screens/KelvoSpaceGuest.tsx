import { useFocus, useScreenCalls } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import type { Thunk } from '@/store/types';
import { KelvoSpaceView } from '../hub/KelvoSpaceView';
import { guestOperations, loadHub, loadMissingTexts } from '../hub/loading';

const loadSample: Thunk<unknown> = dispatch =>
  Promise.all([dispatch(loadHub(guestOperations)), dispatch(loadMissingTexts(guestOperations))]);

export function KelvoSpaceGuest() {
  const calls = useScreenCalls();
  useFocus(() => calls.ask(loadSample));

  return (
    <KelvoSpaceView
      isGuest
      testID="screen-KelvoSpaceGuest"
      onPressInfo={navigateToJoinKelvo}
      onPressCarding={navigateToJoinKelvo}
    />
  );
}
