/*
 * Shows five stars, of which the user picks one as a rating. The component keeps its own count of
 * filled stars, and a new non-zero rateValue replaces it. Both a press and a given value are
 * reported through onRateChange.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View, type ImageStyle, type StyleProp } from 'react-native';
import { METRICS, sheet } from '@/components/theme';
import { Image } from './Image';
import { Pressable } from './Pressable';

interface Props {
  /** 0 leaves the stars as they are. */
  rateValue?: number;
  onRateChange?: (rating: number) => void;
  imageSoure?: 'kv-star' | 'kv-rating' | '';
  styleImage?: StyleProp<ImageStyle>;
}

const stars = [1, 2, 3, 4, 5];

/**
 * Rounds up and stays within 0 to 5: 3.2 fills 4 stars, since 3 < 3.2 but 4 is not, and 9 fills 5.
 */
const starsFor = (rating: number) => stars.filter(star => star - 1 < rating).length;

export function RatingStar({ rateValue = 0, onRateChange, imageSoure, styleImage }: Props) {
  const [filled, setFilled] = useState(starsFor(rateValue));
  const [givenValue, setGivenValue] = useState(rateValue);
  // Sets the state while rendering, so the old stars are never painted for a new value. Object.is
  // also treats NaN as equal to itself; with !== a NaN would render without end.
  if (!Object.is(rateValue, givenValue)) {
    setGivenValue(rateValue);
    if (rateValue) setFilled(starsFor(rateValue));
  }

  // Calls the latest onRateChange without making it a dependency, so a new callback alone causes
  // no second report. A non-zero value is also reported on mount.
  const reportGiven = useEffectEvent(() => onRateChange?.(starsFor(rateValue)));
  useEffect(() => {
    if (rateValue) reportGiven();
  }, [rateValue]);

  const emptyStar = imageSoure || 'kv-star';
  return (
    <View role="radiogroup" style={styles.row}>
      {stars.map(star => (
        <Pressable
          key={star}
          role="radio"
          aria-checked={star === filled}
          accessibilityLabel={`${star}/${stars.length}`}
          onPress={() => {
            setFilled(star);
            onRateChange?.(star);
          }}
        >
          <Image
            contentIcon
            source={star <= filled ? `${emptyStar}-fill` : emptyStar}
            style={[styles.star, styleImage]}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: METRICS.gutter.m },
  star: { width: 40, height: 40, marginHorizontal: 7 },
});
