import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { reportDrawFailure } from '@/analytics/drawFailure';
import { Button } from '@/components/controls/Button';
import { StatusBarInk } from '@/components/organisms/StatusBarInk';
import { Theme } from '@/components/theme';
import { AppRouteReset } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { setLoading } from '@/store/slices/modal';
import { Boundary } from './Boundary';
import { FailureNotice } from './FailureNotice';

// The start knows where this user's home is.
const startAnew = () => AppRouteReset({ index: 0, routes: [{ name: 'SPLASHSCREEN' }] });

function FailedScreen({ drawAgain }: { drawAgain: () => void }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const wasAway = useRef(false);

  // A tab stays mounted for the whole run, so each new visit is its next chance.
  useEffect(() => {
    if (!isFocused) wasAway.current = true;
    else if (wasAway.current) drawAgain();
  }, [isFocused, drawAgain]);

  return (
    <FailureNotice>
      <StatusBarInk color={Theme.dark} />
      <Button
        name="leave-failure"
        title={navigation.canGoBack() ? 'button.back' : 'button.backToDashboard'}
        onPress={() => (navigation.canGoBack() ? navigation.goBack() : startAnew())}
      />
    </FailureNotice>
  );
}

export function ScreenBoundary({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { name } = useRoute();

  function onError(error: unknown) {
    reportDrawFailure(name, error);
    // Over a screen that is out of sight, the cover is another's.
    if (navigation.isFocused()) dispatch(setLoading(false));
  }

  return (
    <Boundary onError={onError} fallback={drawAgain => <FailedScreen drawAgain={drawAgain} />}>
      {children}
    </Boundary>
  );
}
