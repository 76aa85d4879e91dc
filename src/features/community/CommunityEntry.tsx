import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { logFailure, OverEveryPage, useClosing, useOneAtATime, whilePageStays } from '@/components';
import type { Thunk } from '@/store/types';
import { CommunityTerms } from './CommunityTerms';
import { checkIsJoinVanilla, initDataKelvoSpace, type Entry } from './entry';
import { openForum } from './forumPage';
import { onCommunityLink } from './linkEvent';

/** Takes the user from a community link into the forum, also while another screen lies over its host. */
export function CommunityEntry() {
  const oneAtATime = useOneAtATime();
  const [showsTerms, setShowsTerms] = useState(false);
  const thread = useRef('');
  const subscription = useRef<{ remove(): void }>(undefined);

  function goOn(entry: Entry) {
    if (entry.next === 'terms') setShowsTerms(true);
    if (entry.next !== 'forum') return;
    Analytic.onLoadWebViewKelvoSpace();
    openForum(entry.address).catch(logFailure);
  }

  const run = (step: Thunk<Entry>) => oneAtATime(() => whilePageStays(async dispatch => goOn(await dispatch(step))));

  const enter = useEffectEvent((address: string) => {
    thread.current = address;
    run(checkIsJoinVanilla(address));
  });
  useEffect(() => {
    const own = onCommunityLink(address => enter(address));
    subscription.current = own;
    return () => own.remove();
  }, []);
  useClosing(() => subscription.current?.remove());

  return (
    <OverEveryPage>
      <CommunityTerms
        visible={showsTerms}
        onContinue={() => {
          setShowsTerms(false);
          run(initDataKelvoSpace(thread.current));
        }}
        onCancel={() => setShowsTerms(false)}
      />
    </OverEveryPage>
  );
}
