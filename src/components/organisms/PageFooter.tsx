import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useInsets } from '../controls/useInsets';
import { Color, METRICS, sheet } from '../theme';

type Props = {
  /** The margin of the page's content. */
  margin?: number;
  children: ReactNode;
};

export function PageFooter({ margin = METRICS.gutter.s, children }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return <View style={[styles.footer, { paddingHorizontal: margin, paddingBottom }]}>{children}</View>;
}

const styles = sheet({
  footer: {
    paddingTop: METRICS.gutter.s,
    borderTopWidth: 1,
    borderTopColor: Color.grey15,
    backgroundColor: Color.white,
  },
});
