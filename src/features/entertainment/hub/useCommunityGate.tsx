import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { briefly, useScreenCalls } from '@/components';
import { getContentTnCKelvoSpace, getHighlightThread, getProfileVanilla } from '@/features/community/actions';
import { CommunityTerms } from '@/features/community/CommunityTerms';
import { askForEmail } from '@/features/community/entry';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const openCommunity = () => AppRouteNavigate('KTAINMENTDETAIL', { screen: 'KELVOSPACE' });

const joinForum = underCover(async dispatch => {
  await dispatch(getProfileVanilla());
  await dispatch(briefly(getHighlightThread(true)));
});

/** The way into the community: an e-mail address, then its terms, then the tab. */
export function useCommunityGate() {
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  const hasEmail = useAppSelector(state => Boolean(state.profile.email));
  const hasJoined = useAppSelector(state => state.profile.isJoinVanilla);
  const [showsTerms, setShowsTerms] = useState(false);

  function enter() {
    if (!hasEmail) return void dispatch(askForEmail());
    if (hasJoined) return openCommunity();
    ask(underCover(getContentTnCKelvoSpace()), {
      onDone() {
        Analytic.onLoadPopUpJoinVanilla('Main');
        setShowsTerms(true);
      },
    });
  }

  function join() {
    setShowsTerms(false);
    ask(joinForum, {
      onDone() {
        Analytic.onClickContinueKelvoSpace('Main');
        openCommunity();
      },
    });
  }

  const terms = (
    <CommunityTerms
      tncType="entry-point"
      visible={showsTerms}
      onRead={() => Analytic.onClickTnCKelvoSpace('Main')}
      onContinue={join}
      onCancel={() => {
        Analytic.onClickCancelKelvoSpace('Main');
        setShowsTerms(false);
      }}
    />
  );
  return { enter, terms };
}
