import { View } from 'react-native';
import {
  Coachmark,
  Color,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  type ContentIconKey,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';
import { KTAINMENT_TAB_DISCOVER, KTAINMENT_TAB_MIXTAPE, KTAINMENT_TAB_SPACE } from '@/utils/constants';
import { KSTAMP_TOUR } from './CardBannerKStamp';
import { HUB_RADIUS } from './hubLook';

export const GUEST_HUB_TOUR = 'coachmark_guest_ktainment';

type Props = {
  isGuestMode?: boolean;
  featureKelvoSpace?: boolean;
  onPressButton?: (type: string) => unknown;
  /** These two tell how a guest left the tour. */
  onPressStopCoachmark?: () => unknown;
  onPressCloseCoachmark?: () => unknown;
};

const menu: { type: string; title: TextKey; description: TextKey; icon: ContentIconKey }[] = [
  {
    type: KTAINMENT_TAB_MIXTAPE,
    title: 'ktainmentDetail.tab.mixtape',
    description: 'KTainment.menu.mixtapeDesc',
    icon: 'kv-audio',
  },
  {
    type: KTAINMENT_TAB_DISCOVER,
    title: 'ktainmentDetail.tab.discover',
    description: 'KTainment.menu.discoverDesc',
    icon: 'kv-discover',
  },
  {
    type: KTAINMENT_TAB_SPACE,
    title: 'ktainmentDetail.tab.space',
    description: 'KTainment.menu.spaceDesc',
    icon: 'kv-community',
  },
];

export function CardNavigationKtainment({
  isGuestMode = false,
  featureKelvoSpace = false,
  onPressButton,
  onPressStopCoachmark,
  onPressCloseCoachmark,
}: Props) {
  const tour = isGuestMode
    ? {
        order: 1,
        name: 'guest_card_menu',
        tourKey: GUEST_HUB_TOUR,
        onPressStop: onPressStopCoachmark,
        onPressClose: onPressCloseCoachmark,
      }
    : { order: 3, name: 'card_menu', tourKey: KSTAMP_TOUR };

  return (
    <Coachmark {...tour}>
      <Card name="HubMenu" radius={HUB_RADIUS} contentStyle={styles.card}>
        <View style={styles.heading}>
          <Text md bold role="heading" text="KTainment.menu.title" style={styles.title} />
          {!isGuestMode && (
            <View style={styles.chip}>
              <Text caption sm bold color={Color.white} text="KTainment.menu.freeQuota" />
            </View>
          )}
        </View>
        <View style={styles.buttons}>
          {menu
            .filter(({ type }) => featureKelvoSpace || type !== KTAINMENT_TAB_SPACE)
            .map(({ type, title, description, icon }) => (
              <Pressable
                key={type}
                name={`${title}Id`}
                onPress={() => onPressButton?.(type)}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              >
                <Image contentIcon source={icon} style={styles.icon} />
                <Text bold center>
                  {title}
                </Text>
                <Text caption sm center color={Color.grey75}>
                  {description}
                </Text>
              </Pressable>
            ))}
        </View>
      </Card>
    </Coachmark>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  card: { gap: moderateScale(12), padding: s },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs },
  title: { flexShrink: 1 },
  chip: { paddingHorizontal: xs, paddingVertical: xxxs, borderRadius: moderateScale(12), backgroundColor: Color.red },
  buttons: { flexDirection: 'row', gap: xs },
  button: {
    flex: 1,
    alignItems: 'center',
    gap: xxxs,
    paddingVertical: moderateScale(10),
    paddingHorizontal: xxxs,
    borderRadius: moderateScale(12),
    backgroundColor: Color.grey15,
  },
  pressed: { opacity: 0.8 },
  icon: { width: moderateScale(32), height: moderateScale(32) },
});
