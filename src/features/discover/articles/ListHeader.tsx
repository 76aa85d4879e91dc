import { useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { Color, Icon, METRICS, ModalFilter, moderateScale, Pressable, sheet, Text, useScreenCalls } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { loadCategories } from '../feed/loadFeed';
import { allArticles, type ArticleCategory, type ArticleSort } from './listAddress';

type Props = {
  isGuest: boolean;
  category: ArticleCategory;
  sort: ArticleSort;
  onCategory: (category: ArticleCategory) => void;
  onSort: (sort: ArticleSort) => void;
};

const sorts: { id: ArticleSort; text: `article.sort.${ArticleSort}`; testId: string }[] = [
  { id: 'new', text: 'article.sort.new', testId: 'txtTerbaruFilterArtikel' },
  { id: 'populer', text: 'article.sort.populer', testId: 'txtTerpopularFilterArtikel' },
];

export function ListHeader({ isGuest, category, sort, onCategory, onSort }: Props) {
  const language = useLanguage();
  const sections = useAppSelector(state => state.news.discoverSectionFilter);
  const [open, setOpen] = useState<'category' | 'sort'>();
  const categories = [{ ...allArticles, label: transformText('article.filter.all', language) }, ...sections];
  const close = () => setOpen(undefined);
  const { ask } = useScreenCalls();

  function openCategories() {
    Analytic.onPressFilterDiscoverAll('article');
    const show = () => setOpen('category');
    if (sections.length > 0) show();
    else ask(underCover(loadCategories(isGuest)), { onDone: show });
  }

  return (
    <View style={styles.header}>
      <Pressable name="ArticleCategory" onPress={openCategories} style={[styles.choice, styles.shrinking]}>
        <Text bold translate={false} numberOfLines={1} style={styles.shrinking}>
          {categories.find(({ id }) => id === category.id)?.label}
        </Text>
        <Icon name="kv-arrow-down" size={moderateScale(16)} />
      </Pressable>
      <Pressable
        name="ArticleSort"
        onPress={() => {
          Analytic.onPressSortDiscoverAll('article');
          setOpen('sort');
        }}
        style={styles.choice}
      >
        <Icon name="kv-sort" size={moderateScale(16)} />
        <Text text={`article.sort.${sort}`} />
      </Pressable>
      <ModalFilter
        isCloseSelected={false}
        title="article.sort.title"
        testId="btnCloseFilterArtikel"
        data={sorts}
        listKey={{ keyDisplay: 'text', keyValue: 'id', keyTestId: 'testId' }}
        translateItem
        value={sort}
        visible={open === 'sort'}
        onRequestClose={close}
        setValue={({ id }) => {
          onSort(id);
          Analytic.onPressSortConfirmDiscoverAll('article', { sort_type: id });
          close();
        }}
      />
      <ModalFilter
        isCloseSelected={false}
        title="article.filter.title"
        testId="btnCloseFilterCategoryArticle"
        data={categories}
        listKey={{ keyDisplay: 'label', keyValue: 'id', keyTestId: 'id' }}
        value={category.id}
        visible={open === 'category'}
        onRequestClose={close}
        setValue={chosen => {
          onCategory(chosen);
          Analytic.onPressFilterConfirmDiscoverAll('article', { section: chosen.label });
          close();
        }}
      />
    </View>
  );
}

const { xxs, s, m } = METRICS.gutter;

const styles = sheet({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: s,
    paddingVertical: moderateScale(12),
    paddingHorizontal: m,
    backgroundColor: Color.white,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: xxs },
  shrinking: { flexShrink: 1 },
});
