import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import type { ForumProfile } from '@/store/slices/kelvospace';
import type { OnPressInfo } from '../hub/items';
import { shortName } from '../wording';
import { cardLook } from './cardLook';
import { InfoLabel } from './InfoLabel';

type Props = { name?: string; rank?: ForumProfile['rank']; onPressInfo?: OnPressInfo };

const LINE = moderateScale(24);

export function CardProfileKelvoSpace({ name = '', rank, onPressInfo }: Props) {
  return (
    <View style={[cardLook.card, cardLook.wide, styles.card]}>
      <View style={[cardLook.row, styles.line]}>
        {name ? (
          <Text lg bold testID="SpaceName" translate={false} numberOfLines={1}>
            {shortName(name)}
          </Text>
        ) : (
          <Skeleton width={moderateScale(130)} height={LINE} radius={6} />
        )}
        <InfoLabel text="kelvoSpace.text.kStamp" name="SpaceKstampInfo" onPress={() => onPressInfo?.('kstamp')} />
      </View>
      <View style={[cardLook.row, styles.line]}>
        {rank?.name ? (
          <View style={styles.rank}>
            <Text caption sm bold translate={false} numberOfLines={1} color={Color.grey100}>
              {rank.name}
            </Text>
          </View>
        ) : (
          <Skeleton width={moderateScale(80)} height={LINE} radius={LINE / 2} />
        )}
        <Text caption md color={Color.grey75} text="kelvoSpace.text.letsGetKstamp" />
      </View>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: { gap: gutter.xs, marginTop: gutter.s, padding: moderateScale(14) },
  line: { justifyContent: 'space-between', minHeight: LINE },
  rank: {
    flexShrink: 1,
    justifyContent: 'center',
    height: LINE,
    paddingHorizontal: moderateScale(10),
    borderRadius: LINE / 2,
    backgroundColor: Color.sunnyYellow50,
  },
});
