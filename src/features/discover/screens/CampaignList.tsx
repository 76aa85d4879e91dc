import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  RuntimeText,
  ScrollView,
  sheet,
  useHasFocus,
  useInsets,
  useLoad,
  useNotRenewed,
  useScreenCalls,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { CampaignItem } from '@/store/slices/campaign';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import { getParamsFromLinking } from '@/utils/links';
import { ownEntry } from '@/utils/values';
import { getCampaignList } from '../campaigns/actions';
import { selectCampaign } from '../campaigns/opening';
import { CardCampaignList } from '../views/CardCampaignList';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** The campaign's `analyticEvent`, in spite of the name that links give it. */
    CAMPAIGNLIST: { campaignType?: string };
  }
}

export function CampaignList({ navigation, route: { params } }: ScreenProps<'CAMPAIGNLIST'>) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const banner = useAppSelector(state => state.campaign.banner);
  const list = useAppSelector(state => state.campaign.list);
  const hasFocus = useHasFocus();
  const { ask } = useScreenCalls();
  const paddingBottom = METRICS.gutter.m + useInsets().bottom;
  const campaigns = Object.values(list ?? {}).sort((a, b) => a.order - b.order);
  const load = useLoad(getCampaignList(), { key: lang, hasContent: campaigns.length > 0 });

  const old = useNotRenewed(load);

  // Only at the opening: a link that is stored later is for another page.
  const takeStoredLink = useEffectEvent(() => {
    const stored = getParamsFromLinking(store.getState().deeplink.url)?.campaignType;
    if (!stored) return;
    dispatch(clearDeeplinkUrl());
    navigation.setParams({ campaignType: stored });
  });
  useEffect(() => takeStoredLink(), []);

  const linked = params?.campaignType;
  const isLinkLost = Boolean(linked) && load.hasFailed && !ownEntry(list, linked);

  function select(campaign?: CampaignItem) {
    if (linked) navigation.setParams({ campaignType: undefined });
    if (campaign && navigation.isFocused()) ask(selectCampaign(campaign));
  }

  // A held campaign may have changed or ended, so a link waits for the load. After a lost one it waits for another try.
  const isReady = hasFocus && !load.isRunning && !isLinkLost;
  const openLinked = useEffectEvent(() => select(ownEntry(list, linked)));
  useEffect(() => {
    if (isReady) openLinked();
  }, [isReady, linked]);

  return (
    <View testID="screen-CampaignList" style={styles.page}>
      <NavBar title={banner?.navTitle || 'Campaign'} translate={false} onPressLeft={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <RuntimeText md bold role="heading" translate={false}>
          {banner?.pageTitle[lang]}
        </RuntimeText>
        <Loaded
          form="page"
          load={load}
          placeholder={[0, 1, 2].map(place => (
            <CardCampaignList key={place} isLoading />
          ))}
          empty="campaign.empty"
        >
          {linked && old && <Loaded load={old} />}
          {campaigns.map(campaign => (
            <CardCampaignList key={campaign.analyticEvent} lang={lang} data={campaign} onPress={select} />
          ))}
        </Loaded>
      </ScrollView>
    </View>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { flexGrow: 1, gap: moderateScale(12), paddingTop: s, paddingHorizontal: m },
});
