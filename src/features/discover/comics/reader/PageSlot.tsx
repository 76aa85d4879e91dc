import { Pressable, View } from 'react-native';
import { Color, Image, moderateScale, sheet, usePictureFailure, Zoomable } from '@/components';

interface PictureProps {
  uri: string;
  frame: { width: number; height: number };
  onLoaded: (uri: string) => unknown;
  /** Takes the picture's height for each unit of its width. */
  onMeasured: (uri: string, ratio: number) => unknown;
}

/**
 * What stands in for a lost picture does not shape the page: it is low, and would bring the chapter's end into view
 * as if it had been read.
 */
function Picture({ uri, frame, onLoaded, onMeasured }: PictureProps) {
  const [isLost, noteFailure] = usePictureFailure(uri);
  return (
    <Image
      source={isLost ? 'img-banner-base' : { uri }}
      resizeMode="contain"
      style={frame}
      onError={noteFailure}
      onLoad={({ source }) => !isLost && source.width > 0 && onMeasured(uri, source.height / source.width)}
      onLoadEnd={() => void onLoaded(uri)}
    />
  );
}

interface Props extends Omit<PictureProps, 'frame'> {
  index: number;
  width: number;
  height: number;
  scrolls: 'across' | 'down';
  /** Its picture is not asked for yet. */
  isEmpty: boolean;
  isLoading: boolean;
  isZoomed: boolean;
  onZoom: (index?: number) => unknown;
  onPress: () => unknown;
}

export const PageCover = () => (
  <View testID="ComicPageLoading" pointerEvents="none" style={styles.cover}>
    <Image source="loading" style={styles.loading} />
  </View>
);

/** Give it the same handlers at every draw: then a picture that arrives redraws its own page alone. */
export function PageSlot(props: Props) {
  const { uri, index, width, height, scrolls, isEmpty, isLoading, isZoomed } = props;
  const { onZoom, onPress, onLoaded, onMeasured } = props;
  const frame = { width, height };
  return (
    <View testID="ComicPage" style={frame}>
      {!isEmpty && (
        <Zoomable
          frame={frame}
          scrolls={scrolls}
          isZoomed={isZoomed}
          onZoomChange={isEnlarged => void onZoom(isEnlarged ? index : undefined)}
        >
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
