import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text, type PictureKey } from '@/components';
import type { TextKey } from '@/languages/types';
import { hasNativeDriver } from '@/libraries';
import type { StepState } from './checks';

const TURN_TIME = 2000;

function Spinner() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_TIME,
        easing: Easing.linear,
        useNativeDriver: hasNativeDriver,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Image animated contentIcon source="kv-reload" style={[styles.mark, { transform: [{ rotate }] }]} />;
}

type Props = { number: number; picture: PictureKey; text: TextKey; hasBadge: boolean; state?: StepState };

export function CheckStepRow({ number, picture, text, hasBadge, state }: Props) {
  return (
    <View style={styles.row}>
      <Image source={picture} imgWidth={moderateScale(112)} />
      <View style={styles.words}>
        <View style={styles.label}>
          <Text bold translate={false}>{`STEP ${number}`}</Text>
          {hasBadge && (
            <View
              testID={`Step${number}-${state ?? 'open'}`}
              style={[styles.badge, state === 'passed' && styles.passed]}
            >
              {state === 'running' ? <Spinner /> : <Image contentIcon source="kv-check-light" style={styles.mark} />}
            </View>
          )}
        </View>
        <Text color={Color.grey75} text={text} style={styles.text} />
      </View>
    </View>
  );
}

const { gutter } = METRICS;
const BADGE = moderateScale(22);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.s, marginTop: gutter.m },
  words: { flex: 1, gap: gutter.xxxs },
  label: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs, height: BADGE },
  text: { lineHeight: moderateScale(20) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: Color.grey25,
  },
  passed: { backgroundColor: Color.skyBlue100 },
  mark: { width: moderateScale(12), height: moderateScale(12) },
});
