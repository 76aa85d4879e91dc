import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Button, Color, Image, METRICS, moderateScale, NavBar, sheet, useInsets } from '@/components';
import { QrCode } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useShareButton } from '../referral/invitation';

declare module '@/navigation/routes' {
  interface RouteParams {
    REFERRALQRCODE: { shareUrl?: string; message?: string };
  }
}

const SIDE = 200;

export function MyQRCode({ navigation, route: { params } }: ScreenProps<'REFERRALQRCODE'>) {
  const shareButton = useShareButton({ message: params?.message, isReported: true });
  const marginBottom = useInsets().bottom + METRICS.gutter.s;

  useEffect(() => void Analytic.ShareReferralCodeQR(), []);

  return (
    <View testID="screen-MyQRCode" style={styles.page}>
      <NavBar title="navbar.referralCode" onPressLeft={() => navigation.goBack()} />
      <View style={styles.content}>
        <Image source="img-referral-guy" resizeMode="contain" style={styles.picture} />
        <View style={styles.card}>
          <View style={styles.square}>{!!params?.shareUrl && <QrCode value={params.shareUrl} size={SIDE} />}</View>
        </View>
      </View>
      <Button
        {...shareButton}
        transparent
        title="referral.buttonShare"
        icon="kv-share"
        iconSize={18}
        style={[styles.button, { marginBottom }]}
      />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: xs, paddingBottom: s },
  // Gives way on a low window, so that the whole code can be scanned.
  picture: { flexShrink: 1, width: moderateScale(220), height: METRICS.window.height * 0.22 },
  card: { padding: m, borderWidth: moderateScale(6), borderColor: Color.skyBlue100, borderRadius: m + xs },
  square: { width: SIDE, height: SIDE },
  button: { marginHorizontal: m },
});
