import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Input,
  METRICS,
  NavigationContainer,
  ScrollView,
  sheet,
  Theme,
  useTimer,
  type ScrollViewHandle,
} from '@/components';
import { AppRoutePush } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { changeSelectedCategory, type FaqCategory } from '@/store/slices/faq';
import { CategoryStrip } from '../faq/CategoryStrip';
import { SuggestionPanel } from '../faq/SuggestionPanel';
import { useSuggestions } from '../faq/useSuggestions';

// In a browser the field loses the focus before the press on a suggestion has ended.
const PRESS_TIME = 300;

type Props = {
  /** A page that names itself opens a tab's category on a page of its own; without a name it shows it in place. */
  page?: 'faqDetail' | 'faqPage';
  searchInputValue?: string;
  onSearchInputChange: (text: string) => unknown;
  onSearchIconPress: () => unknown;
  onSearchInputSubmit: () => unknown;
  /** Each time this turns true the page scrolls to its top. */
  scrollToTop?: boolean;
  /** Stays in its place while the page scrolls, out of the way of the suggestions. */
  floating?: ReactNode;
  children: ReactNode;
};

/** The frame of the help pages: search field, categories, and the page's own content below them. */
export function FaqNavigation({ page, searchInputValue = '', scrollToTop = false, ...props }: Props) {
  const dispatch = useAppDispatch();
  const area = useRef<ScrollViewHandle>(null);
  const [hasFocus, setFocus] = useState(false);
  const leaving = useTimer(() => setFocus(false));
  const { change, suggestions } = useSuggestions({
    text: searchInputValue,
    onChange: props.onSearchInputChange,
    fallbackLength: 2,
  });

  useEffect(() => {
    if (scrollToTop) area.current?.scrollTo({ y: 0, animated: true });
  }, [scrollToTop]);

  const offered = hasFocus ? suggestions : [];

  const searchWith = (search: () => unknown) => () => {
    setFocus(false);
    // The search page shows its results in place.
    Keyboard.dismiss();
    search();
  };

  function choose(category: FaqCategory, title: string) {
    Analytic.onClickArticleCategoryHelp({ article_category: title });
    dispatch(changeSelectedCategory(category));
    if (page) AppRoutePush('CATEGORYDETAIL');
  }

  return (
    <NavigationContainer title="navbar.faq" containerStyle={styles.page}>
      <ScrollView ref={area}>
        <View style={styles.search}>
          <Input
            bold
            label="form.label.faqSearch"
            value={searchInputValue}
            rightIcon="kv-search"
            rightIconLabelID="IconBtnSearchHelp"
            returnKeyType="search"
            onPressIcon={searchWith(props.onSearchIconPress)}
            onSubmitEditing={searchWith(props.onSearchInputSubmit)}
            onChangeText={change}
            onFocus={() => {
              leaving.stop();
              setFocus(true);
            }}
            onBlur={() => leaving.start(PRESS_TIME)}
          />
        </View>
        <CategoryStrip onChoose={choose} />
        <SuggestionPanel
          entries={offered}
          text={searchInputValue}
          onPress={({ field_faq_alias: alias }) => AppRoutePush('FAQDETAIL', { alias })}
        >
          {props.children}
        </SuggestionPanel>
      </ScrollView>
      {offered.length === 0 && props.floating}
    </NavigationContainer>
  );
}

const styles = sheet({
  page: { backgroundColor: Theme.light },
  search: { paddingHorizontal: METRICS.gutter.m, paddingTop: METRICS.gutter.xs },
});
