import { useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { underCover } from '@/api/underCover';
import { isStale, tellNotRefreshed, useBlur, useFocus, useScreenCalls, useStaleReturn } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { inSilence } from '@/store/visits';
import { isEmpty } from '@/utils/values';
import { CommunityTerms } from '../CommunityTerms';
import { askForEmail } from '../entry';
import { selectForumAddress } from '../forumAddress';
import type { HubItem, ItemKind, OnPressInfo } from '../hub/items';
import { KelvoSpaceView } from '../hub/KelvoSpaceView';
import { loadHub, loadMissingTexts, memberOperations } from '../hub/loading';
import { visitForum } from '../hub/visit';
import { ModalInfoKelvoSpace } from '../views/ModalInfoKelvoSpace';

declare module '@/navigation/routes' {
  interface RouteParams {
    KELVOSPACE: { url?: string };
  }
}

export function KelvoSpace({ navigation, route: { params } }: ScreenProps<'KELVOSPACE'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const hasEmail = useAppSelector(state => Boolean(state.profile.email));
  const hasJoined = useAppSelector(state => state.profile.isJoinVanilla);
  const info = useAppSelector(state => state.kelvospace.info);
  // A list that is missing says so in its place.
  const hasThreads = useAppSelector(
    ({ kelvospace: { thread } }) => thread.highlight.length * thread.populer.length > 0,
  );
  const [shown, setShown] = useState<'terms' | 'badges'>();
  const [refreshing, setRefreshing] = useState(false);
  const [threads, setThreads] = useState<'loading' | 'loaded' | 'lost'>('loading');
  const presses = useScreenCalls();
  const loads = useScreenCalls();
  const texts = useScreenCalls();
  const isMember = hasEmail && hasJoined;
  const askedAt = useRef(0);

  function open(item: HubItem, kind: ItemKind) {
    presses.ask(selectForumAddress({ url: item.url, isFromLink: kind === 'deeplink' }), {
      onDone(address) {
        setShown(undefined);
        presses.send(visitForum(address, item, kind));
      },
    });
  }

  function openLinkedThread() {
    const url = params?.url ?? '';
    if (!url || !navigation.isFocused()) return;
    open({ url: String(url) }, 'deeplink');
    navigation.setParams({ url: '' });
  }

  function load(isRefresh: boolean) {
    const endRefresh = () => setRefreshing(false);
    setThreads('loading');
    const onProfile = hasJoined ? endRefresh : openLinkedThread;
    setRefreshing(isRefresh);
    const now = Date.now();
    const renewsAll = isRefresh || isStale(askedAt.current, now);
    askedAt.current = now;
    loads.callOff();
    loads.ask(inSilence(loadHub(memberOperations, { renewsAll, onProfile })), {
      onDone: () => setThreads('loaded'),
      onFail() {
        askedAt.current = 0;
        endRefresh();
        setThreads('lost');
        if (isRefresh && hasThreads) dispatch(tellNotRefreshed());
      },
    });
  }

  function enter() {
    // Whoever has only just accepted the terms gets no login address until the profile has made them a member.
    if (hasJoined) openLinkedThread();
    load(false);
  }

  function checkIsJoinVanilla() {
    if (isMember) enter();
    else if (!hasEmail) dispatch(askForEmail(() => navigation.isFocused() && navigation.pop()));
    else {
      Analytic.onLoadPopUpJoinVanilla('Detail');
      setShown('terms');
    }
    texts.callOff();
    texts.ask(inSilence(loadMissingTexts(memberOperations, { withTerms: hasEmail && !hasJoined })), {
      onFail: () => setThreads('lost'),
    });
  }

  useFocus(() => {
    insider.onLoadKelvoSpacePage();
    Analytic.onLoadKelvoSpacePage();
    checkIsJoinVanilla();
  });
  useStaleReturn(askedAt, () => isMember && load(false));
  useBlur(() => {
    setShown(undefined);
    setRefreshing(false);
  });

  const onPressInfo: OnPressInfo = kind => {
    if (kind === 'kstamp') {
      Analytic.onClickKStampInfo();
      Analytic.onLoadPopUpKstamp();
      navigation.navigate('KSTAMP', { screen: 'REDEEMKSTAMP' });
      return;
    }
    Analytic.onClickBadgesInfo();
    const show = () => {
      Analytic.onLoadPopUpBadgesInfo();
      setShown('badges');
    };
    if (isEmpty(info.badges)) presses.ask(underCover(memberOperations.badgesInfo()), { onDone: show });
    else show();
  };

  // The hub lies open when the terms could not be loaded, and a pull or a tap must not join the forum without them.
  const refresh = () => (isMember ? load(true) : checkIsJoinVanilla());
  function loadAnew() {
    setThreads('loading');
    if (isMember) load(false);
    else checkIsJoinVanilla();
  }
  const onPressCarding = (item: HubItem, kind: ItemKind) => (isMember ? open(item, kind) : checkIsJoinVanilla());

  return (
    <>
      <KelvoSpaceView
        testID="screen-KelvoSpace"
        threads={{ isLoading: threads === 'loading', isLost: threads === 'lost', reload: loadAnew }}
        refreshing={refreshing}
        setRefreshing={refresh}
        onPressInfo={onPressInfo}
        onPressCarding={onPressCarding}
      />
      <ModalInfoKelvoSpace
        lang={language}
        data={info}
        typeInfo="badges"
        visible={shown === 'badges'}
        onPressTop={onPressCarding}
        onPressBottom={() => {
          Analytic.onClickBadgesCancel();
          setShown(undefined);
        }}
      />
      <CommunityTerms
        visible={shown === 'terms'}
        onRead={() => Analytic.onClickTnCKelvoSpace('Detail')}
        onContinue={() => {
          setShown(undefined);
          enter();
          Analytic.onClickContinueKelvoSpace('Detail');
        }}
        onCancel={() => {
          setShown(undefined);
          Analytic.onClickCancelKelvoSpace('Detail');
          navigation.goBack();
        }}
      />
    </>
  );
}
