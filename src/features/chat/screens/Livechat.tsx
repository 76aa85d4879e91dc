import { useRef, useState } from 'react';
import {
  NavigationContainer,
  sheet,
  Theme,
  useBlur,
  useFocus,
  useHasFocus,
  WebFailure,
  WebLoading,
} from '@/components';
import { WebView, type WebViewHandle } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setLiveChatVisible } from '@/store/slices/livechat';
import { setUriLiveChat } from '../liveChatActions';

/** Starts the chat anew at each visit, and whenever another page has handed over since. */
export function Livechat() {
  const dispatch = useAppDispatch();
  const handedOver = useAppSelector(state => state.livechat.uri);
  const hasFocus = useHasFocus();
  const [uri, setUri] = useState('');
  const [visits, setVisits] = useState(0);
  if (hasFocus && uri !== handedOver) setUri(handedOver);

  useFocus(() => {
    setVisits(count => count + 1);
    // Its own answers are not announced meanwhile.
    dispatch(setLiveChatVisible(true));
    // Some pages lead here without a word about themselves.
    if (!handedOver) void dispatch(setUriLiveChat());
  });
  useBlur(() => dispatch(setLiveChatVisible(false)));

  return (
    <NavigationContainer containerStyle={styles.page}>
      {visits > 0 && uri !== '' && <Chat key={`${visits} ${uri}`} uri={uri} />}
    </NavigationContainer>
  );
}

function Chat({ uri }: { uri: string }) {
  const username = useAppSelector(state => state.profile.name ?? '');
  const email = useAppSelector(state => state.profile.email ?? '');
  const msisdn = useAppSelector(state => state.profile.phone ?? '');
  const view = useRef<WebViewHandle>(null);
  return (
    <WebView
      ref={view}
      testID="Chat"
      source={{ uri, headers: { username, email, msisdn } }}
      cacheEnabled
      startInLoadingState
      renderLoading={() => <WebLoading />}
      renderError={() => <WebFailure onRetry={() => view.current?.reload()} />}
    />
  );
}

const styles = sheet({ page: { backgroundColor: Theme.light } });
