import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';

export type Way = 'delivery' | 'pickup';

const TABS = [
  { way: 'delivery', title: 'roduz.delivery.send', icon: 'kv-delivery' },
  { way: 'pickup', title: 'roduz.delivery.take', icon: 'kv-booth' },
] as const;

export function WayTabs({ active, onChange }: { active: Way; onChange: (way: Way) => void }) {
  return (
    <View role="tablist" style={styles.bar}>
      {TABS.map(({ way, title, icon }) => {
        const isActive = way === active;
        return (
          <Pressable
            key={way}
            testID={`WayTab-${way}`}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(way)}
            style={[styles.tab, isActive && styles.active]}
          >
            <Image contentIcon source={isActive ? `${icon}-white` : icon} style={styles.icon} />
            <Text bold color={isActive ? Color.white : Color.black} text={title} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = sheet({
  bar: {
    flexDirection: 'row',
    padding: METRICS.gutter.xxxs,
    borderRadius: moderateScale(26),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.gutter.xs,
    height: moderateScale(44),
    borderRadius: moderateScale(22),
  },
  active: { backgroundColor: Color.skyBlue100 },
  icon: { width: moderateScale(24), height: moderateScale(24) },
});
