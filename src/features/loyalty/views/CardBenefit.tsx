/*
 * Draws one benefit as an icon beside a title and an HTML description. A locked benefit gets a
 * fading tint and a lock laid over the same icon, without moving the text.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Color, FONTS, Html, Image, METRICS, moderateScale, sheet } from '@/components';
import { seeThrough } from '../pictures';

type Props = { title?: string; desc?: string; icon?: string; isLocked?: boolean; bgColor?: string };

const tight = { p: { marginVertical: 0 } };

/**
 * The empty default for `title` matters because it goes into a template string, where undefined
 * would be printed as a word. An `icon` containing 'https:' is loaded as an address, and other
 * values are passed on as a picture key.
 */
export function CardBenefit({ title = '', desc, icon = '', isLocked, bgColor = Color.freshOrange100 }: Props) {
  return (
    <View testID={isLocked ? 'LockedBenefit' : 'Benefit'} style={styles.card}>
      <Image
        source={icon.includes('https:') ? { uri: icon } : { key: icon }}
        resizeMode="contain"
        style={styles.icon}
      />
      {isLocked && (
        <>
          <LinearGradient
            colors={[bgColor, seeThrough(bgColor)]}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.5, y: 0 }}
            style={[StyleSheet.absoluteFill, styles.tint]}
          />
          <Image contentIcon source="kv-lock-benefit" style={[styles.icon, styles.lock]} />
        </>
      )}
      <View style={styles.lines}>
        <Html html={`<b>${title}</b>`} />
        <Html html={desc} baseStyle={styles.desc} tagsStyles={tight} />
      </View>
    </View>
  );
}

/**
 * Used for both the icon's width and the lock's negative margin, which must match. With 36, the
 * lock is pulled back from 36 to 0 and ends at 36 again, so the text starts at the same place
 * locked or not.
 */
const ICON = moderateScale(36);
const GAP = moderateScale(12);

const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: GAP,
    overflow: 'hidden',
    borderRadius: GAP,
    backgroundColor: Color.grey15,
  },
  icon: { width: ICON, height: ICON },
  tint: { opacity: 0.7 },
  lock: { marginLeft: -ICON },
  lines: { flex: 1, gap: METRICS.gutter.xxxs, marginLeft: GAP },
  desc: { fontSize: FONTS.size.XS, color: Color.grey100 },
});
