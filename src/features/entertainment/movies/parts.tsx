import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { Movie } from '@/store/slices/movie';

type Props = { movie: Partial<Movie>; onPress?: () => unknown };

export const Partner = ({ movie, onPress }: Props) => (
  <Pressable name="MoviePartner" onPress={() => onPress?.()} style={styles.row}>
    <Image source={{ uri: movie.companyIcon }} style={styles.logo} />
    <Text caption md translate={false} numberOfLines={1} color={Color.grey75}>
      {movie.companyName}
    </Text>
  </Pressable>
);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: METRICS.gutter.xxs },
  logo: {
    width: moderateScale(20),
    height: moderateScale(20),
    borderRadius: moderateScale(10),
    backgroundColor: Color.grey15,
  },
});
