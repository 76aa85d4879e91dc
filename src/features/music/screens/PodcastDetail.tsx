import { KeyboardSafeView, NavBar, sheet, Theme, WebViewKit } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { isWebAddress } from '@/utils/addresses';

declare module '@/navigation/routes' {
  interface RouteParams {
    PODCASTDETAIL: { uri?: string; title?: string };
  }
}

export function PodcastDetail({ navigation, route: { params } }: ScreenProps<'PODCASTDETAIL'>) {
  const uri = String(params?.uri ?? '').trim();
  const title = String(params?.title ?? 'Podcast');
  return (
    <KeyboardSafeView testID="screen-PodcastDetail" style={styles.page}>
      <NavBar white translate={false} title={title} onPressLeft={navigation.goBack} style={styles.bar} />
      {isWebAddress(uri) && <WebViewKit key={uri} source={{ uri }} scalesPageToFit androidLayerType="software" />}
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Theme.light },
  bar: { backgroundColor: Theme.primary() },
});
