import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { logFailure, ModalWebView, useClosing, useScreenCalls } from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { openInAppBrowser } from '@/utils/webPages';
import { checkIsJoinVanilla, initDataKelvoSpace, type Entry } from './entry';
import { onCommunityLink } from './linkEvent';
import { ModalTnCKelvoSpace } from './views/ModalTnCKelvoSpace';

/** Takes the user from a community link into the forum, also while another screen lies over its host. */
export function CommunityEntry() {
  const language = useLanguage();
  const info = useAppSelector(state => state.kelvospace.info);
  const calls = useScreenCalls();
  const [shown, setShown] = useState<'terms' | 'page'>();
  const [termsPage, setTermsPage] = useState('');
  const [agree, setAgree] = useState(false);
  const thread = useRef('');
  const subscription = useRef<{ remove(): void }>(undefined);

  function goOn(entry: Entry) {
    if (entry.next === 'terms') setShown('terms');
    if (entry.next !== 'forum') return;
    Analytic.onLoadWebViewKelvoSpace();
    openInAppBrowser(entry.address).catch(logFailure);
  }

  // The operations show their own failures.
  const run = (step: Thunk<Entry>) => calls.ask(step, { onDone: goOn, onFail: doNothing });

  const enter = useEffectEvent((address: string) => {
    thread.current = address || thread.current;
    run(checkIsJoinVanilla(thread.current));
  });
  useEffect(() => {
    const own = onCommunityLink(address => enter(address));
    subscription.current = own;
    return () => own.remove();
  }, []);
  useClosing(() => subscription.current?.remove());

  return (
    <>
      <ModalTnCKelvoSpace
        lang={language}
        data={info}
        typeInfo="tnc"
        tncType="detail-page"
        agree={agree}
        visible={shown === 'terms'}
        onPressRadioButton={() => setAgree(!agree)}
        onPressTop={() => {
          setShown(undefined);
          run(initDataKelvoSpace(thread.current));
        }}
        onPressBottom={() => setShown(undefined)}
        handleTnCKelvoSpace={url => {
          setTermsPage(url);
          setShown('page');
        }}
      />
      <ModalWebView uri={termsPage} modalVisible={shown === 'page'} onRequestClose={() => setShown('terms')} />
    </>
  );
}
