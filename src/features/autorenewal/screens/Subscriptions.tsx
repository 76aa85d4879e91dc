/*
 * Draws the menu of subscription services as one card of rows. The entries are computed on each
 * render from the settings in the store and from the YouTube Premium address, which is loaded
 * separately, so that row can join the others later. Below the card stand the state of that load
 * and, if needed, that of settings which could not be had.
 */
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, Loaded, METRICS, moderateScale, NavigationContainer, ScrollView, sheet, useLoad } from '@/components';
import { CardProfileMenuItem, type MenuPress } from '@/features/profile/views/CardProfileMenuItem';
import { useSwitch } from '@/features/settings/switches';
import { useLostSettings } from '@/features/startSettings/useShelf';
import { transformText } from '@/languages/languageHelper';
import { AppRouteNavigate } from '@/navigation/reference';
import { runtimeRoute } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { subscriptionMenu, youtubePage } from '../subscriptionMenu';

export function Subscriptions() {
  const language = useLanguage();
  // The switch serves as the key because the result of youtubePage depends on it: with the switch
  // off no address is looked up.
  const youtube = useLoad(youtubePage(), { key: useSwitch('YOUTUBE_PREMIUM_SUBSCRIPTION') });
  const entries = subscriptionMenu(
    useAppSelector(state => state.setting),
    youtube.data,
  );

  // Switches and entry points decide which rows exist, so losing them could leave the menu short
  // without a word. The second Loaded below is drawn only when this holds something.
  const lost = useLostSettings(['switches', 'entryPoints']);

  // One handler serves all rows, each passing its own destination and parameters. The title
  // arrives as a translation key and is turned into the user's language before it is reported.
  const open: MenuPress = (destination, _, title, params) => {
    Analytic.onClickMenuProfile({ menu_name: transformText(title, language) });
    AppRouteNavigate(runtimeRoute(destination), params);
  };

  return (
    <NavigationContainer title="navbar.subscriptions" containerStyle={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View testID="SubscriptionMenu" style={styles.card}>
          {entries.map(({ isNew, ...entry }, place) => (
            <CardProfileMenuItem
              key={entry.title}
              {...entry}
              isSubsciptions
              isShowTag
              tagTranslate
              tagColor={Color.freshOrange125}
              tagValue={isNew ? 'button.profile.new' : ''}
              analyticPrefix="account"
              isUnderline={place < entries.length - 1}
              onPress={open}
            />
          ))}
        </View>
        <Loaded load={youtube} />
        {lost && <Loaded load={lost} />}
      </ScrollView>
    </NavigationContainer>
  );
}

const styles = sheet({
  page: { backgroundColor: Color.grey15 },
  content: { padding: METRICS.gutter.s },
  card: { overflow: 'hidden', borderRadius: moderateScale(16), backgroundColor: Color.white },
});
