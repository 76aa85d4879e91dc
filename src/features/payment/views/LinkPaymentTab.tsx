/*
 * Replaces the tab bar of a material top tab navigator with one that has its own labels in two
 * languages and reports presses. The navigator's `state` decides which tabs exist and which is
 * active. `ewalletDetail` serves only to fill in the report.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, METRICS, moderateScale, Pressable, sheet, Text, Theme } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { EwalletState } from '@/store/slices/ewallet';
import { walletValues } from '../wallets/listSteps';

/**
 * `report` is the name of a method on `Analytic`. Without `as const` it would widen to a plain
 * string, and the lookup by that name would no longer be checked.
 */
const instructions = { id: 'Cara Top up', en: 'How To Top Up', report: 'onPressHowToTopUp' } as const;
const terms = { id: 'Syarat dan Ketentuan', en: 'Term and Condition', report: 'onPressTNCTab' } as const;

type Props = Pick<MaterialTopTabBarProps, 'state' | 'navigation'> & { ewalletDetail: EwalletState };

export function LinkPaymentTab({ state, navigation, ewalletDetail }: Props) {
  const language = useLanguage();

  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => {
        // Any route name other than this one gets the label and the report of the instructions.
        const tab = name === 'LINKPAYMENTTNC' ? terms : instructions;
        const isActive = state.index === index;

        // The event goes out first, so that a listener can prevent the switch. The report is sent
        // regardless, even for a press on the tab that is already active, but navigation needs an
        // inactive tab and no objection.
        function choose() {
          const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          Analytic[tab.report](walletValues(ewalletDetail));
          if (!isActive && !defaultPrevented) navigation.navigate(name);
        }

        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isActive}
            hitSlop={0}
            onPress={choose}
            style={[styles.tab, isActive && styles.active]}
          >
            <Text translate={false} caption lg center bold={isActive} color={isActive ? Theme.dark : Color.grey75}>
              {tab[language]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = sheet({
  bar: { flexDirection: 'row', marginHorizontal: METRICS.gutter.s },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: moderateScale(50),
    borderBottomWidth: moderateScale(2),
    borderBottomColor: Color.grey25,
  },
  active: { borderBottomColor: Theme.primary() },
});
