import { useRef, useState } from 'react';
import { Color, Loading, NavigationContainer, sheet, useTimeout, WebFailure, WebLoading } from '@/components';
import { isIos, WebView, type WebViewHandle } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { formEmail, isFormAddress } from '../tickets/ratingForm';

declare module '@/navigation/routes' {
  interface RouteParams {
    RATINGQRV: { ratingUrl: string };
  }
}

const COVERED_FOR = 500;

export function RatingQrv({ route }: ScreenProps<'RATINGQRV'>) {
  const profile = useAppSelector(state => state.profile);
  const [isCovered, setCovered] = useState(isIos);
  useTimeout(() => setCovered(false), COVERED_FOR, { enabled: isIos });

  const view = useRef<WebViewHandle>(null);
  const uri = route.params?.ratingUrl;
  const headers = { username: profile.name ?? '', email: formEmail(profile), msisdn: profile.phone ?? '' };
  return (
    <NavigationContainer containerStyle={styles.white} navigationStyle={styles.white}>
      {isCovered && <Loading style={styles.cover} />}
      {!isCovered && isFormAddress(uri) && (
        // A `WebViewKit` with headers would keep the form from leading on to another page.
        <WebView
          ref={view}
          source={{ uri, headers }}
          cacheEnabled={false}
          startInLoadingState
          renderLoading={() => <WebLoading />}
          renderError={() => <WebFailure onRetry={() => view.current?.reload()} />}
        />
      )}
    </NavigationContainer>
  );
}

const styles = sheet({
  white: { backgroundColor: Color.white },
  cover: { opacity: 1, backgroundColor: Color.white },
});
