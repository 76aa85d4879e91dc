import { useState } from 'react';
import { View } from 'react-native';
import { underCover } from '@/api/underCover';
import { briefly, Image, Loaded, METRICS, moderateScale, Pagination, sheet, useLoad } from '@/components';
import { ChatButton } from '@/features/chat/ChatButton';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeSelectedCategory, type FaqCategory, type FaqEntry } from '@/store/slices/faq';
import { faqGetRelatedTopicList } from '../faq/actions';
import { SearchHeading } from '../faq/SearchHeading';
import { WaitingQuestions } from '../faq/WaitingQuestions';
import { findQuestions, type Found, type Search } from '../faq/searchSteps';
import { useRestoredCategory } from '../faq/selectedCategory';
import { FaqList } from '../views/FaqList';
import { FaqNavigation } from '../views/FaqNavigation';

declare module '@/navigation/routes' {
  interface RouteParams {
    SEARCHRESULT: {
      searchKeywordParam?: string;
      searchTypeParam?: Search['kind'];
      previousSelectedCategory?: Partial<FaqCategory> | null;
    };
  }
}

export function SearchResult({ route: { params } }: ScreenProps<'SEARCHRESULT'>) {
  const before = params?.previousSelectedCategory;
  const keyword = String(params?.searchKeywordParam ?? '');
  const kind = params?.searchTypeParam === 'tag' ? 'tag' : 'search';
  useRestoredCategory(before);
  // From the home page a further search comes back to the page that is open.
  return <Results key={`${kind} ${keyword}`} opening={{ keyword, kind, tagName: before?.category_name, page: 0 }} />;
}

function Results({ opening }: { opening: Search }) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(state => state.faq.category);
  const selectedCategory = useAppSelector(state => state.faq.selectedCategory);
  const [text, setText] = useState(opening.kind === 'tag' ? '' : opening.keyword);
  // Turning to another page of a tag leaves the list in its place until the next one is there.
  const [search, setSearch] = useState({ ...opening, isTurning: false, round: 0 });
  const questions = findQuestions(search);
  const load = useLoad(search.isTurning ? underCover(questions) : questions, {
    key: search,
    enabled: search.keyword !== '',
    // What was found stays, and so does what follows from it.
    renews: false,
  });

  const [last, setLast] = useState<Found>();
  if (load.data && load.data !== last) setLast(load.data);
  const found = load.data ?? last ?? { ...opening, results: [], suggestion: '' };
  const { kind, results, pagers, lateSuggestion } = found;
  const late = useLoad(lateSuggestion ?? (async () => ''), {
    key: { keyword: found.keyword, isOld: load.data === undefined },
    enabled: lateSuggestion !== undefined,
    renews: false,
  });
  const suggestion = found.suggestion || late.data || '';
  const hasResults = results.length > 0;
  const findRelated = faqGetRelatedTopicList({ params: { q: suggestion } });
  const related = useLoad(hasResults ? briefly(findRelated) : findRelated, {
    key: { suggestion, hasResults },
    enabled: suggestion !== '',
    renews: false,
  });

  // What was found for the typed word serves when the corrected one has nothing to offer, or not soon.
  const isOfNoUse = hasResults && !related.isLoading && !related.data?.length;
  const correction = isOfNoUse ? '' : suggestion;
  const isRecommending = correction !== '' || results.length === 0;
  const isNew = load.isLoading && !search.isTurning;
  const find = (next: Partial<typeof search>) => setSearch({ ...search, ...next, round: search.round + 1 });

  function searchText() {
    if (text) find({ keyword: text, kind: 'search', page: 0, isTurning: false });
  }

  function open({ field_faq_alias: alias, field_faq_category, category_alias }: FaqEntry) {
    const name = kind === 'tag' && (field_faq_category || category_alias);
    const category = categories.find(each => each.category_alias === name);
    if (!category) return AppRoutePush('FAQDETAIL', { alias });
    dispatch(changeSelectedCategory(category));
    AppRoutePush('FAQDETAIL', { alias, previousSelectedCategory: selectedCategory });
  }

  return (
    <FaqNavigation
      page="faqPage"
      searchInputValue={text}
      onSearchInputChange={setText}
      onSearchIconPress={searchText}
      onSearchInputSubmit={searchText}
      scrollToTop={search.isTurning && !load.isLoading && !load.hasFailed}
      floating={<ChatButton page="SEARCHRESULT" />}
    >
      <View testID="screen-SearchResult" style={styles.content}>
        <Loaded
          form="page"
          load={{ ...load, isLoading: isNew, isLost: load.isLost && !last }}
          placeholder={<WaitingQuestions />}
        >
          <SearchHeading {...found} suggestion={correction} isRecommending={isRecommending} />
          {correction === '' ? (
            <FaqList data={results} keyword={found.keyword} onPress={open} />
          ) : (
            <Loaded load={related} placeholder={<WaitingQuestions />}>
              <FaqList data={related.data} keyword={correction} onPress={open} />
            </Loaded>
          )}
          {results.length === 0 && suggestion === '' && (
            <Image source="img-popup-notfound" resizeMode="contain" style={styles.nothing} />
          )}
          {kind === 'tag' && !!pagers && pagers.pages > 1 && (
            <Pagination
              currentPage={pagers.current_page + 1}
              itemPerPage={pagers.items_per_page}
              totalItems={parseInt(String(pagers.count), 10) || 0}
              maxPage={4}
              onPageChange={page => find({ ...opening, page: page - 1, isTurning: true })}
            />
          )}
        </Loaded>
      </View>
    </FaqNavigation>
  );
}

const styles = sheet({
  // The chat button lies over the last rows.
  content: { gap: METRICS.gutter.s, padding: METRICS.gutter.m, paddingTop: METRICS.gutter.s, paddingBottom: 128 },
  nothing: { height: moderateScale(180) },
});
