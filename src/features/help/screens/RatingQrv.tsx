import { useState } from 'react';
import { Color, Loading, NavigationContainer, sheet, useTimeout, WebViewKit } from '@/components';
import { isIos } from '@/libraries';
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

  const address = route.params?.ratingUrl;
  const form = isFormAddress(address) && {
    source: { uri: address },
    headers: { username: profile.name ?? '', email: formEmail(profile), msisdn: profile.phone ?? '' },
  };
  return (
    <NavigationContainer containerStyle={styles.white} navigationStyle={styles.white}>
      {isCovered ? <Loading style={styles.cover} /> : <WebViewKit {...form} />}
    </NavigationContainer>
  );
}

const styles = sheet({
  white: { backgroundColor: Color.white },
  cover: { opacity: 1, backgroundColor: Color.white },
});
