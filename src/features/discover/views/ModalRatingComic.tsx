import { useState } from 'react';
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  RatingStar,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import type { SelectedComic } from '@/store/slices/comic';

type FormProps = {
  comic?: SelectedComic;
  value: number;
  onClose: () => unknown;
  onSubmitRate: (stars: number) => unknown;
};

/** Mounted anew each time the sheet opens, so the stars start from the value given. */
function Form({ comic, value, onClose, onSubmitRate }: FormProps) {
  const [stars, setStars] = useState(value);
  return (
    <BottomSheet>
      <View style={styles.header}>
        <Icon name="kv-close" size={moderateScale(24)} objectId="ComicRatingClose" onPress={() => void onClose()} />
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Image source={{ uri: comic?.image }} style={styles.cover} />
        <Text lg bold center translate={false}>
          {comic?.title ?? ''}
        </Text>
        <RatingStar imageSoure="kv-rating" rateValue={value} onRateChange={setStars} styleImage={styles.star} />
        <Button
          name="ComicRatingSubmit"
          title="comic_preview.button.give_rating"
          disabled={stars === 0}
          onPress={() => {
            onSubmitRate(stars);
            onClose();
          }}
          style={styles.button}
        />
      </ScrollView>
    </BottomSheet>
  );
}

type Props = Partial<FormProps> & { visible?: boolean };

export function ModalRatingComic({ comic, value = 0, visible = false, onClose, onSubmitRate }: Props) {
  const close = () => onClose?.();
  return (
    <Overlay visible={visible} animation="fade" testID="ComicRating" onRequestClose={close}>
      <Form comic={comic} value={value} onClose={close} onSubmitRate={stars => onSubmitRate?.(stars)} />
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  header: { flexDirection: 'row', justifyContent: 'flex-end', padding: gutter.s, paddingBottom: 0 },
  content: { alignItems: 'center', gap: gutter.s, paddingHorizontal: gutter.m },
  cover: {
    width: moderateScale(104),
    height: moderateScale(139),
    borderRadius: moderateScale(10),
    backgroundColor: Color.grey25,
  },
  star: { width: moderateScale(40), height: moderateScale(40) },
  button: { alignSelf: 'stretch' },
});
