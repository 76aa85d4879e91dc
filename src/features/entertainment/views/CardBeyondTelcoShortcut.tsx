import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Image, METRICS, moderateScale, scaledSize, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

type Props = Partial<Record<'label' | 'labelIcon' | 'labelColor' | 'image' | 'title' | 'desc' | 'testID', string>> & {
  playable?: boolean;
  isNew?: boolean;
  onPress?: () => unknown;
};

export const CardBeyondTelcoShortcut = memo(function CardBeyondTelcoShortcut(props: Props) {
  const { label, labelIcon, labelColor, image, title, desc, playable, isNew, testID, onPress } = props;
  return (
    <Card name={testID} onPress={onPress} radius={moderateScale(12)} style={styles.card}>
      <View style={styles.label}>
        {!!labelIcon && <Image source={{ uri: labelIcon }} resizeMode="contain" style={styles.labelIcon} />}
        <Text caption sm bold numberOfLines={1} translate={false} color={labelColor || Color.white}>
          {label}
        </Text>
      </View>
      <View style={styles.picture}>
        {!!image && <Image source={{ uri: image }} style={StyleSheet.absoluteFill} />}
        {playable && (
          <View style={styles.shade}>
            <View style={styles.play}>
              <Image source="kv-play" resizeMode="contain" style={styles.playMark} />
            </View>
          </View>
        )}
        {isNew && (
          <View style={styles.chip}>
            <Text caption sm bold text="button.profile.new" color={Color.white} />
          </View>
        )}
      </View>
      {!!(title || desc) && (
        <View style={styles.words}>
          <Text bold numberOfLines={2} translate={false}>
            {title}
          </Text>
          <Text caption md numberOfLines={2} translate={false} color={Color.grey75}>
            {desc}
          </Text>
        </View>
      )}
    </Card>
  );
});

const { xxxs, xxs, xs } = METRICS.gutter;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = sheet({
  card: { flexGrow: 1 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xxs,
    height: moderateScale(28),
    paddingHorizontal: moderateScale(10),
    backgroundColor: Color.grey100,
  },
  labelIcon: scaledSize(16),
  picture: { width: '100%', aspectRatio: 142 / 136, backgroundColor: Color.grey25 },
  shade: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: Color.transparentGrey20 },
  play: { ...scaledSize(44), ...centred, borderRadius: moderateScale(22), backgroundColor: Color.transparentGrey70 },
  playMark: scaledSize(20),
  chip: {
    position: 'absolute',
    left: xs,
    bottom: xs,
    paddingHorizontal: xs,
    paddingVertical: 2,
    borderRadius: moderateScale(10),
    backgroundColor: Color.lightRed,
  },
  words: { gap: xxxs, padding: moderateScale(10) },
});
