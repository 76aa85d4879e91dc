import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Input, KeyboardSafeView, Loaded, METRICS, NavBar, ScrollView, sheet, Theme, useLoad } from '@/components';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeSearchKeyword, changeSelectedCategory, type FaqEntry } from '@/store/slices/faq';
import { faqGetfrequentlyQuestions } from '../faq/actions';
import { useNoCategory } from '../faq/selectedCategory';
import { SuggestionPanel } from '../faq/SuggestionPanel';
import { useSuggestions } from '../faq/useSuggestions';
import { WaitingQuestions } from '../faq/WaitingQuestions';
import { FaqList } from '../views/FaqList';

export function PopularFaq() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(state => state.faq.category);
  const [text, setText] = useState('');
  useEffect(() => void Analytic.onLoadHelpPopularFAQ(), []);
  useNoCategory();
  const load = useLoad(faqGetfrequentlyQuestions());
  const { change, suggestions } = useSuggestions({
    text,
    onChange(next) {
      setText(next);
      dispatch(changeSearchKeyword(next));
    },
  });

  function search() {
    Analytic.onPressHelpSearchPopularFAQ({ query: text });
    AppRouteNavigate('SEARCHRESULT', { searchKeywordParam: text, searchTypeParam: 'search' });
  }

  function open({ title, category_alias, field_faq_alias: alias }: FaqEntry) {
    const category = categories.find(each => each.category_alias === category_alias);
    Analytic.onPressHelpPopularFAQArticle({ article_title: title });
    if (!alias) return;
    if (category) dispatch(changeSelectedCategory(category));
    AppRouteNavigate('FAQDETAIL', { alias });
  }

  function leave() {
    Analytic.onPressHelpBackButtonPopularFAQ();
    AppGoBack();
  }

  return (
    <KeyboardSafeView testID="screen-PopularFaq" style={styles.page}>
      <NavBar title="faq.navbar" onPressLeft={leave} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.search}>
          <Input
            bold
            label="form.label.faqSearch"
            value={text}
            rightIcon="kv-search"
            rightIconLabelID="IconBtnSearchHelp"
            returnKeyType="search"
            onPressIcon={search}
            onSubmitEditing={search}
            onChangeText={change}
          />
        </View>
        <SuggestionPanel entries={suggestions} text={text} onPress={open}>
          <View style={styles.content}>
            <Loaded form="page" load={load} placeholder={<WaitingQuestions />}>
              <FaqList title="faq.frequentlyQuestion" data={load.data} onPress={open} />
            </Loaded>
          </View>
        </SuggestionPanel>
      </ScrollView>
    </KeyboardSafeView>
  );
}

const { m } = METRICS.gutter;

const styles = sheet({
  page: { backgroundColor: Theme.light },
  search: { paddingHorizontal: m, paddingTop: m },
  content: { padding: m },
});
