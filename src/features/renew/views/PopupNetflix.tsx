import { memo } from 'react';
import { View } from 'react-native';
import { BottomSheet, Button, Color, Image, METRICS, moderateScale, Overlay, sheet, Text } from '@/components';
import { SheetHeading } from '../toppings/SheetHeading';

type Props = { visible?: boolean; onPress?: () => unknown };

export const PopupNetflix = memo(function PopupNetflix({ visible = false, onPress }: Props) {
  return (
    <Overlay visible={visible} animation="fade" testID="NetflixNotice" onRequestClose={onPress}>
      <BottomSheet>
        <View style={styles.content}>
          <SheetHeading onClose={onPress}>
            <Text lg bold role="heading" text="popup.title.hasNetflixSubscription" />
          </SheetHeading>
          <View style={styles.row}>
            <View style={styles.words}>
              <Text caption lg color={Color.grey75} style={styles.desc} text="popup.desc.hasNetflixSubscription" />
              <Button small title="button.ok" debounceDuration={0} onPress={() => onPress?.()} />
            </View>
            <Image source="img-popup-netflix" resizeMode="contain" imgWidth={moderateScale(115)} />
          </View>
        </View>
      </BottomSheet>
    </Overlay>
  );
});

const { xs, s } = METRICS.gutter;

const styles = sheet({
  content: { gap: xs, padding: moderateScale(20), paddingBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: s },
  words: { flex: 1, gap: s },
  desc: { lineHeight: moderateScale(19) },
});
