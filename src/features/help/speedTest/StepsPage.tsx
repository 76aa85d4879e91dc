/*
 * Lays out a page of the speed test: nav bar, picture, steps as HTML, and the caller's buttons in
 * the footer. The caller reads its own steps from the store and passes them in; when they are
 * empty, the load here fetches the content, and the filled store then redraws the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  FONTS,
  Html,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  PageFooter,
  ScrollView,
  sheet,
  Theme,
  useLoad,
  type PictureKey,
} from '@/components';
import { getSpeedTestContent } from './actions';

type Props = { testID: string; picture: PictureKey; steps: string; onBack: () => void; children: ReactNode };

/** Steps against a slow line, over the buttons that lead on. */
export function StepsPage({ testID, picture, steps, onBack, children }: Props) {
  // One request brings the steps of both pages, so the second page finds its own already given
  // once the first has loaded. An empty string counts as not given.
  const load = useLoad(getSpeedTestContent(), { isGiven: !!steps, hasContent: !!steps });
  return (
    <View testID={testID} style={styles.page}>
      <NavBar title="navbar.speedTest" onPressLeft={onBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        <Loaded load={load}>
          <Html html={steps} baseStyle={styles.steps} />
        </Loaded>
      </ScrollView>
      <PageFooter margin={m}>
        <View style={styles.buttons}>{children}</View>
      </PageFooter>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  content: { gap: s, paddingHorizontal: m, paddingBottom: m },
  picture: { width: '100%', height: moderateScale(220) },
  steps: { fontSize: FONTS.size.M, lineHeight: moderateScale(24), fontFamily: FONTS.type.regular, color: Theme.dark },
  buttons: { gap: xs },
});
