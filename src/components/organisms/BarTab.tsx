import type { ReactNode } from 'react';
import type { tabsOf } from '@/navigation/tabBar';
import { Pressable } from '../controls/Pressable';
import { RuntimeText } from '../controls/Text';
import { Color, sheet } from '../theme';

type Props = {
  tab: ReturnType<typeof tabsOf>[number];
  /** In place of the tab's own label. */
  text?: string;
  testID?: string;
  /** What marks it while it is active. */
  children?: ReactNode;
};

export function BarTab({ tab: { isActive, label, select }, text = label, testID, children }: Props) {
  return (
    <Pressable role="tab" testID={testID} aria-selected={isActive} hitSlop={0} onPress={select} style={styles.tab}>
      <RuntimeText md bold={isActive} color={isActive ? Color.grey100 : Color.grey75} text={text} />
      {children}
    </Pressable>
  );
}

const styles = sheet({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
