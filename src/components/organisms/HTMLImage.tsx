import { useState } from 'react';
import { View } from 'react-native';
import { AlternativeText } from '@/components/controls/HtmlPicture';
import { Image } from '@/components/controls/Image';
import { usePictureFailure } from '@/components/kit/usePictureFailure';
import { Color, METRICS, sheet } from '@/components/theme';

type Props = {
  source?: { uri?: string | null };
  /** Drawn when `source` holds no address. */
  uri?: string | null;
  alt?: string | null;
};

function FlowPicture({ uri, alt }: { uri: string; alt: Props['alt'] }) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [hasFailed, noteFailure] = usePictureFailure(uri);

  if (hasFailed) return <AlternativeText alt={alt} />;
  return (
    // Two views, because a phone works out a ratio's height before it limits the width.
    <View style={[styles.box, { width: size?.width ?? '100%' }]}>
      <View
        accessible={!!alt}
        role="img"
        aria-label={alt ?? undefined}
        style={[styles.shape, size ? { aspectRatio: size.width / size.height } : styles.waiting]}
      >
        <Image
          source={{ uri }}
          resizeMode="contain"
          onLoad={({ source: { width, height } }) => width && height && setSize({ width, height })}
          onError={noteFailure}
          style={styles.picture}
        />
      </View>
    </View>
  );
}

/** A picture in its own size, or as wide as the text column where that is less. */
export function HTMLImage({ source, uri, alt }: Props) {
  const address = source?.uri || uri;
  return address ? <FlowPicture key={address} uri={address} alt={alt} /> : null;
}

const styles = sheet({
  box: { maxWidth: '100%', alignSelf: 'center', marginVertical: METRICS.gutter.xs },
  shape: { width: '100%' },
  waiting: { aspectRatio: 16 / 9, backgroundColor: Color.grey15 },
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
