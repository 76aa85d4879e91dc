import { Pressable, View } from 'react-native';
import { Color, Image, moderateScale, sheet, Zoomable } from '@/components';

interface Props {
  uri: string;
  width: number;
  height: number;
  scrolls: 'across' | 'down';
  /** Its picture is not asked for yet. */
  isEmpty: boolean;
  isLoading: boolean;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  onPress: () => unknown;
  onLoaded: () => unknown;
  /** The picture's height for each unit of its width. */
  onMeasured?: (ratio: number) => unknown;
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
            <Image
              source={{ uri }}
              resizeMode="contain"
              style={frame}
              onLoad={({ source }) => source.width > 0 && onMeasured?.(source.height / source.width)}
              onLoadEnd={() => void onLoaded()}
            />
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
