/*
 * Shows the help categories as a grid of tiles, and a press on a tile opens its category. The
 * categories are read from the store, where the load puts them, and topicTiles turns them into
 * tiles. A grid of placeholders is handed to Loaded for the time before there is content.
 */
import { View } from 'react-native';
import { Loaded, METRICS, NavBar, ScrollView, sheet, Text, Theme, useLoad } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { inSilence } from '@/store/visits';
import { faqGetCategory } from '../faq/actions';
import { CategoryGrid, WaitingGrid } from '../faq/CategoryGrid';
import { openCategory } from '../faq/openCategory';
import { topicTiles } from '../faq/rules';

export function Topic() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(state => state.faq.category);
  // Categories left by an earlier visit count as content, so when their renewal fails they stay on
  // screen and no popup is raised.
  const load = useLoad(inSilence(faqGetCategory()), { hasContent: categories.length > 0 });

  return (
    <View testID="screen-Topic" style={styles.page}>
      <NavBar title="faq.navbar" onPressLeft={AppGoBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" lg bold text="faq.text.allTopic" />
        <Loaded form="page" load={load} placeholder={<WaitingGrid side={70} />}>
          <CategoryGrid tiles={topicTiles(categories)} onPress={category => void dispatch(openCategory(category))} />
        </Loaded>
      </ScrollView>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  content: { gap: METRICS.gutter.m, padding: METRICS.gutter.m, paddingTop: METRICS.gutter.s },
});
