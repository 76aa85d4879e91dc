import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  sheet,
  StatusBarInk,
  Text,
  useNavBarSize,
  useStepBack,
  WebViewKit,
} from '@/components';
import { CONST } from '@/config/CONST';
import type { TextKey } from '@/languages/types';
import type { ScreenProps } from '@/navigation/routes';
import { isWebAddress } from '@/utils/addresses';
import { NETFLIX, YOUTUBE_PREMIUM } from '@/utils/constants';

declare module '@/navigation/routes' {
  interface RouteParams {
    SUBSCRIPTIONSWEBVIEW: { type?: string; url?: string };
  }
}

export function SubscriptionsWebview({ route: { params } }: ScreenProps<'SUBSCRIPTIONSWEBVIEW'>) {
  const size = useNavBarSize();
  const stepBack = useStepBack();
  const services = new Map<string, { title: TextKey; address: string }>([
    [NETFLIX, { title: 'navbar.netflixWebview', address: CONST.urlNetflix }],
    [YOUTUBE_PREMIUM, { title: 'navbar.youtubePremiumWebview', address: params?.url ?? '' }],
  ]);
  const service = services.get(params?.type ?? NETFLIX);

  return (
    <View testID="screen-SubscriptionsWebview" style={styles.page}>
      <View style={[styles.header, size]}>
        <StatusBarInk color={Color.black} />
        <View style={styles.side}>
          <Icon name="kv-close" size={moderateScale(24)} objectId="SubscriptionClose" onPress={stepBack} />
          <View style={styles.divider} />
        </View>
        <View style={styles.title}>
          <Image contentIcon source="kv-logo" style={styles.logo} />
          <Text bold role="heading" numberOfLines={1} text={service?.title} />
        </View>
        <View style={styles.side} />
      </View>
      {isWebAddress(service?.address) && (
        <WebViewKit
          key={service?.address}
          source={{ uri: service?.address }}
          scalesPageToFit
          javaScriptEnabled
          androidLayerType="software"
        />
      )}
    </View>
  );
}

const { gutter } = METRICS;
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  header: { ...row, paddingHorizontal: gutter.s },
  side: { ...row, gap: moderateScale(12), width: moderateScale(48) },
  divider: { width: 1, height: moderateScale(24), backgroundColor: Color.grey25 },
  title: { ...row, flex: 1, justifyContent: 'center', gap: gutter.xs },
  logo: { width: 24, height: 24 },
});
