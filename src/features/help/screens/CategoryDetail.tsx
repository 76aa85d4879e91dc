import { useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, Html, Loaded, METRICS, moderateScale, sheet, Text, useHasFocus, useLoad } from '@/components';
import { ChatButton } from '@/features/chat/ChatButton';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { FaqCategory } from '@/store/slices/faq';
import { faqCategoryRelated } from '../faq/actions';
import { readableDescription } from '../faq/rules';
import { useRestoredCategory } from '../faq/selectedCategory';
import { WaitingQuestions } from '../faq/WaitingQuestions';
import { FaqList } from '../views/FaqList';
import { FaqNavigation } from '../views/FaqNavigation';

declare module '@/navigation/routes' {
  interface RouteParams {
    CATEGORYDETAIL: { previousSelectedCategory?: Partial<FaqCategory> | null };
  }
}

/** The selected category, except that the pages above this one may select others meanwhile. */
function useOwnCategory() {
  const selected = useAppSelector(state => state.faq.selectedCategory);
  const hasFocus = useHasFocus();
  const [own, setOwn] = useState(selected);
  if (hasFocus && selected && own !== selected) setOwn(selected);
  return own;
}

export function CategoryDetail({ route: { params } }: ScreenProps<'CATEGORYDETAIL'>) {
  const lang = useLanguage();
  const category = useOwnCategory();
  const [text, setText] = useState('');
  useRestoredCategory(params?.previousSelectedCategory);

  const data = category?.category_alias;
  const questions = useLoad(faqCategoryRelated({ headers: { is_by_category: '1', lang }, body: { data } }), {
    key: [data, lang],
    enabled: !!data,
    reloadOnFocus: true,
  });

  const search = () =>
    AppRoutePush('SEARCHRESULT', {
      searchKeywordParam: text,
      searchTypeParam: 'search',
      previousSelectedCategory: category,
    });

  return (
    <FaqNavigation
      searchInputValue={text}
      onSearchInputChange={setText}
      onSearchIconPress={search}
      onSearchInputSubmit={search}
      floating={<ChatButton page="CATEGORYDETAIL" onPress={() => Analytic.onClickLiveChatAtHelpPage()} />}
    >
      <View testID="screen-CategoryDetail" style={styles.content}>
        {!!category && (
          <View testID="CategoryHead" style={styles.head}>
            <View role="heading">
              <Text html translate={false} h2>
                {category.category_title}
              </Text>
            </View>
            <Html html={readableDescription(category)} baseStyle={styles.description} />
          </View>
        )}
        <Loaded load={questions} placeholder={<WaitingQuestions />}>
          <FaqList
            data={questions.data}
            onPress={({ field_faq_alias: alias }) =>
              AppRoutePush('FAQDETAIL', { alias, previousSelectedCategory: category })
            }
          />
        </Loaded>
      </View>
    </FaqNavigation>
  );
}

const styles = sheet({
  // The chat button lies over the last rows.
  content: { padding: METRICS.gutter.m, paddingTop: METRICS.gutter.s, paddingBottom: 128 },
  head: { gap: 16, marginBottom: METRICS.gutter.xs },
  description: { color: Color.grey75, lineHeight: moderateScale(22) },
});
