import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { Color, Image, moderateScale, sheet, Zoomable } from '@/components';

interface PictureProps {
  uri: string;
  frame: { width: number; height: number };
  onLoaded: () => unknown;
  /** The picture's height for each unit of its width. */
  onMeasured?: (ratio: number) => unknown;
}

/**
 * What stands in for a lost picture does not shape the page: it is low, and would bring the chapter's end into view
 * as if it had been read.
 */
function Picture({ uri, frame, onLoaded, onMeasured }: PictureProps) {
  const [isLost, setLost] = useState(false);
  return (
    <Image
      source={isLost ? 'img-banner-base' : { uri }}
      resizeMode="contain"
      style={frame}
      onError={() => setLost(true)}
      onLoad={({ source }) => !isLost && source.width > 0 && onMeasured?.(source.height / source.width)}
      onLoadEnd={() => void onLoaded()}
    />
  );
}

interface Props extends Omit<PictureProps, 'frame'> {
  width: number;
  height: number;
  scrolls: 'across' | 'down';
  /** Its picture is not asked for yet. */
  isEmpty: boolean;
  isLoading: boolean;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  onPress: () => unknown;
}

export const PageCover = () => (
  <View testID="ComicPageLoading" pointerEvents="none" style={styles.cover}>
    <Image source="loading" style={styles.loading} />
  </View>
);

export function PageSlot({ uri, width, height, isEmpty, isLoading, onPress, onLoaded, onMeasured, ...zoom }: Props) {
  const frame = { width, height };
  return (
    <View testID="ComicPage" style={frame}>
      {!isEmpty && (
        <Zoomable {...zoom} frame={frame}>
          <Pressable accessible={false} onPress={() => onPress()}>
            <Picture uri={uri} frame={frame} onLoaded={onLoaded} onMeasured={onMeasured} />
          </Pressable>
        </Zoomable>
      )}
      {(isEmpty || isLoading) && <PageCover />}
    </View>
  );
}

const styles = sheet({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.grey15,
  },
  loading: { width: moderateScale(48), height: moderateScale(48) },
});
