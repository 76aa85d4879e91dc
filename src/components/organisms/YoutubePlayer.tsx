/*
 * Plays one video in a web view of a given height, and covers it with a retry view when the page
 * fails to load.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Lost } from '@/components/kit/Loaded';
import { Color, sheet } from '@/components/theme';
import { build } from '@/config/build';
import { WebView, type WebViewHandle } from '@/libraries/webView';

/**
 * `videoId` is encoded so that it stays a single path segment: 'a/b' becomes 'a%2Fb'.
 */
export function YoutubePlayer({ videoId, height }: { videoId: string; height: number }) {
  // Lets the retry button reload the same web view instead of mounting a new one.
  const view = useRef<WebViewHandle>(null);
  return (
    <View style={{ height }}>
      <WebView
        ref={view}
        testID="YoutubePlayer"
        source={{
          uri: `${build.YOUTUBE_EMBED_URL}/${encodeURIComponent(videoId)}`,
          // The player refuses to play for an app that does not name itself.
          headers: { Referer: `https://${build.ANDROID_PACKAGE}` },
        }}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        scrollEnabled={false}
        renderError={() => (
          <View style={styles.lost}>
            <Lost onRetry={() => view.current?.reload()} />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The error view fills the player's box, with a background of its own to hide what lies behind.
 */
const styles = sheet({
  lost: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: Color.white },
});
