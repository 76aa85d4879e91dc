import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/organisms/Loading';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';
import { CONST } from '@/config/CONST';
import { WebView, type WebViewHandle, type WebViewProps } from '@/libraries/webView';
import { isOnHostOf, mayReceiveToken } from '@/utils/addresses';
import { Button } from './Button';
import { Image } from './Image';
import { Text } from './Text';

type Headers = Record<string, string>;

export type WebViewKitProps = Omit<
  WebViewProps,
  'source' | 'cacheEnabled' | 'startInLoadingState' | 'renderLoading' | 'onShouldStartLoadWithRequest'
> & {
  /** The address is read once: another one needs a new `key`. */
  source?: { uri?: string | null; html?: string };
  /** Sent with the first load. A page opened with headers cannot leave its address. */
  headers?: Headers;
  /** The forum's own sign-on token, never the session's. It is sent to the forum's host alone. */
  forumToken?: string;
};

const headersFor = (address: string, headers: Headers) =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'authorization' || mayReceiveToken(address)),
  );

// The forum's addresses all contain "space", and its pages must link freely.
const mayLeadTo = (start: string, url: string) => url === start || url === `${start}/` || start.includes('space');

export function WebViewKit({ ref, source = {}, headers = {}, forumToken, onLoad, ...settings }: WebViewKitProps) {
  const view = useRef<WebViewHandle>(null);
  const [uri] = useState(source.uri || CONST.url.website);
  const [isLoading, setLoading] = useState(true);
  useImperativeHandle(ref, () => view.current as WebViewHandle);

  const { html } = source;
  const hasSignOn = forumToken !== undefined;
  const isForum = hasSignOn && isOnHostOf(uri, CONST.url.forum);
  const signOn = hasSignOn && { Authorization: isForum && forumToken ? `Bearer ${forumToken}` : '' };
  const hasHeaders = !html && (hasSignOn || Object.keys(headers).length > 0);

  return (
    <WebView
      renderError={() => <LoadFailure onRetry={() => view.current?.reload()} />}
      {...settings}
      ref={view}
      source={html ? { html } : { uri, ...(hasHeaders && { headers: { ...headersFor(uri, headers), ...signOn } }) }}
      cacheEnabled={false}
      startInLoadingState={isLoading}
      renderLoading={() => (
        <View style={styles.cover}>
          <Loading style={styles.spinner} />
        </View>
      )}
      onShouldStartLoadWithRequest={({ url }) => !hasHeaders || isForum || mayLeadTo(uri, url)}
      onLoad={event => {
        setLoading(false);
        onLoad?.(event);
      }}
    />
  );
}

/** Stands in for the package's own, which prints error codes in English. */
function LoadFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={[styles.cover, styles.failure]}>
      <Image source="img-popup-technic" imgWidth={moderateScale(200)} />
      <Text h3 center text="popup.title.default" />
      <Button name="WebViewRetry" small title="popup.ctaFailed" onPress={onRetry} style={styles.retry} />
    </View>
  );
}

const styles = sheet({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Color.white },
  spinner: { opacity: 1, backgroundColor: Color.white },
  failure: { alignItems: 'center', justifyContent: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.m },
  retry: { minWidth: moderateScale(160) },
});
