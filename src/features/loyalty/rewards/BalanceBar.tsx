/*
 * Draws the top bar of the rewards pages over a faint pattern, with the title, the coin balance
 * and a share button. The balance comes from useCoins rather than from the props, so the bar keeps
 * it current by itself. The caller decides the title, the path to share and where back leads.
 */
import { StyleSheet, View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  Lost,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  RuntimeText,
  sheet,
  Text,
  useOneAtATime,
} from '@/components';
import { useCoins } from '../coins';
import { shareRewards } from './sharing';

/**
 * translate is handed on with title: leave it on for a text key, and pass false for words to be
 * shown as they are, such as a name.
 */
type Props = { title: string; translate?: boolean; sharedPath: string; onBack: () => void };

export function BalanceBar({ title, translate = true, sharedPath, onBack }: Props) {
  // The presence of onRetry decides what is drawn: a retry control in place of the figure, or else
  // the balance. A balance of 0 is shown as 0, and only null or undefined becomes '-'.
  const { coins, onRetry } = useCoins();
  const oneAtATime = useOneAtATime();
  return (
    <View style={styles.ground}>
      <Image source="img-bg-pattern" style={[StyleSheet.absoluteFill, styles.pattern]} />
      <NavBar
        white
        vodazo
        onPressLeft={onBack}
        customTitle={
          <RuntimeText
            md
            bold
            role="heading"
            numberOfLines={2}
            color={Color.white}
            translate={translate}
            text={title}
          />
        }
        customIconRight={
          <View style={styles.row}>
            <View style={styles.balance}>
              <Image contentIcon source="kv-point" imgWidth={moderateScale(18)} />
              {onRetry ? (
                <Lost white form="figure" onRetry={onRetry} />
              ) : (
                <Text testID="BarBalance" translate={false} bold color={Color.white}>
                  {coins ?? '-'}
                </Text>
              )}
            </View>
            <Pressable
              name="ShareRewards"
              spoken="button.share"
              onPress={() => oneAtATime(() => shareRewards(sharedPath))}
              style={styles.share}
            >
              <Icon name="kv-share-bold" size={FONTS.size.XL} color={Color.white} />
            </Pressable>
          </View>
        }
      />
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;
/**
 * as const keeps 'row' and 'center' as literal types; widened to string they would not fit the
 * style type when spread below.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The pattern is the first child and lies absolutely positioned behind the bar, and ground clips
 * whatever part of it reaches past the edge.
 */
const styles = sheet({
  ground: { overflow: 'hidden', backgroundColor: Color.skyBlue125 },
  // Faint, so that white words stay readable on it.
  pattern: { width: '100%', height: '100%', opacity: 0.35 },
  row,
  balance: {
    ...row,
    gap: xxxs,
    marginLeft: xs,
    paddingVertical: xxxs,
    paddingHorizontal: xs,
    borderRadius: s,
    backgroundColor: Color.darkTransparent25,
  },
  share: { paddingVertical: xs, paddingLeft: moderateScale(12), paddingRight: s },
});
