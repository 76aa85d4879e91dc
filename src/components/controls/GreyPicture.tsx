import type { ImageContentFit } from 'expo-image';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import Svg, { FeColorMatrix, Filter, Image } from 'react-native-svg';

const aspects: Partial<Record<ImageContentFit, string>> = { cover: 'xMidYMid slice', fill: 'none' };

/** Drawn as a vector filter because iOS has no grey-scale style. */
export function GreyPicture({ source, contentFit }: { source: ImageSourcePropType; contentFit: ImageContentFit }) {
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Filter id="grey">
        <FeColorMatrix type="saturate" values="0" />
      </Filter>
      <Image
        href={source}
        width="100%"
        height="100%"
        preserveAspectRatio={aspects[contentFit] ?? 'xMidYMid meet'}
        filter="url(#grey)"
      />
    </Svg>
  );
}
