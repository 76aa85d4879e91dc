import { useState } from 'react';
import { View } from 'react-native';
import { build } from '@/config/build';
import { WebView } from '@/libraries/webView';

export function YoutubePlayer({ videoId, height }: { videoId: string; height: number }) {
  const [round, setRound] = useState(0);
  return (
    <View style={{ height }}>
      <WebView
        key={round}
        testID="YoutubePlayer"
        source={{
          uri: `${build.YOUTUBE_EMBED_URL}/${encodeURIComponent(videoId)}`,
          // The player refuses to play for an app that does not name itself.
          headers: { Referer: `https://${build.ANDROID_PACKAGE}` },
        }}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        scrollEnabled={false}
        onProcessEnded={() => setRound(round + 1)}
      />
    </View>
  );
}
