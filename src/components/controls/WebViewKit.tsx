import { useImperativeHandle, useRef, useState } from 'react';
import { CONST } from '@/config/CONST';
import { WebView, type WebViewHandle, type WebViewProps } from '@/libraries/webView';
import { isOnHostOf, mayReceiveToken } from '@/utils/addresses';
import { WebFailure, WebLoading } from './webCovers';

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

export function WebViewKit({ ref, source = {}, headers = {}, forumToken, ...settings }: WebViewKitProps) {
  const view = useRef<WebViewHandle>(null);
  const [uri] = useState(source.uri || CONST.url.website);
  useImperativeHandle(ref, () => view.current as WebViewHandle);

  const { html } = source;
  const hasSignOn = forumToken !== undefined;
  const isForum = hasSignOn && isOnHostOf(uri, CONST.url.forum);
  const signOn = hasSignOn && { Authorization: isForum && forumToken ? `Bearer ${forumToken}` : '' };
  const hasHeaders = !html && (hasSignOn || Object.keys(headers).length > 0);

  return (
    <WebView
      renderError={() => <WebFailure onRetry={() => view.current?.reload()} />}
      {...settings}
      ref={view}
      source={html ? { html } : { uri, ...(hasHeaders && { headers: { ...headersFor(uri, headers), ...signOn } }) }}
      cacheEnabled={false}
      startInLoadingState
      renderLoading={() => <WebLoading />}
      onShouldStartLoadWithRequest={({ url }) => !hasHeaders || isForum || mayLeadTo(uri, url)}
    />
  );
}
