import { useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Button, Color, Loaded, METRICS, sheet, Skeleton, Text, useLoad, useScreenCalls } from '@/components';
import { openChat } from '@/features/chat/liveChatActions';
import { getRereveContent } from '@/features/simRequest/unregistration/actions';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { FaqCategory, FaqEntry } from '@/store/slices/faq';
import { inSilence } from '@/store/visits';
import { AnswerBody, type Tag } from '../faq/AnswerBody';
import { openAnswerPage, readQuestion, readRelated, type ShownAnswer } from '../faq/answerSteps';
import { offersChat } from '../faq/rules';
import { useRestoredCategory } from '../faq/selectedCategory';
import { useRating } from '../faq/useRating';
import { FaqList } from '../views/FaqList';
import { FaqNavigation } from '../views/FaqNavigation';
import { ModalFaqRatingReason } from '../views/ModalFaqRatingReason';
import { RatingSmile } from '../views/RatingSmile';

declare module '@/navigation/routes' {
  interface RouteParams {
    FAQDETAIL: { alias?: string; previousSelectedCategory?: Partial<FaqCategory> | null };
  }
}

/** Leads to the unregistration, which then finds its content in the store. */
const UNREGISTRATION = 'cara-unreg-SIM-Card';

type Related = Pick<FaqEntry, 'id' | 'field_faq_alias'> & { round: number };

export function FaqDetail({ route: { params } }: ScreenProps<'FAQDETAIL'>) {
  const alias = String(params?.alias ?? '');
  useRestoredCategory(params?.previousSelectedCategory);
  // A link may name another answer while the page is open.
  return <AnswerPage key={alias} alias={alias} />;
}

function AnswerPage({ alias }: { alias: string }) {
  const selectedCategory = useAppSelector(state => state.faq.selectedCategory);
  const page = useLoad(openAnswerPage(alias));
  const { ask } = useScreenCalls();
  const [chosen, setChosen] = useState<Related>({ field_faq_alias: '', round: 0 });
  // One that was lost would later take the place of the answer that is being read.
  const opening = useLoad(readQuestion(chosen), { key: chosen, enabled: chosen.round > 0, renews: false });
  const [opened, setOpened] = useState<ShownAnswer>();
  if (opening.data && opening.data !== opened) setOpened(opening.data);
  const [text, setText] = useState('');
  const shown = opened ?? page.data ?? undefined;
  const rating = useRating(shown);
  const related = useLoad(inSilence(readRelated(page.data?.answer)), { enabled: !!page.data }).data ?? [];
  useLoad(getRereveContent(), { enabled: shown?.answer.faq_alias === UNREGISTRATION });

  function openRelated(question: FaqEntry) {
    Analytic.onClickRelatedQuestion({ article_id: question.id });
    setChosen({ id: question.id, field_faq_alias: question.field_faq_alias, round: chosen.round + 1 });
  }

  function openTag({ list_sub_category_alias: tag, list_sub_category_name: category_name }: Tag) {
    if (!tag) return;
    AppRoutePush('SEARCHRESULT', {
      searchKeywordParam: tag,
      searchTypeParam: 'tag',
      previousSelectedCategory: { ...selectedCategory, category_name },
    });
  }

  function search() {
    Analytic.onSearchArticleHelp({ query: text });
    AppRoutePush('SEARCHRESULT', {
      searchKeywordParam: text,
      searchTypeParam: 'search',
      previousSelectedCategory: selectedCategory,
    });
  }

  function chatAbout(faqTitle: string) {
    Analytic.onPressFAQChat();
    ask(openChat({ code: '3', payload: { faqTitle, page: 'FAQDETAIL' } }));
  }

  return (
    <FaqNavigation
      page="faqDetail"
      searchInputValue={text}
      onSearchInputChange={setText}
      onSearchIconPress={search}
      onSearchInputSubmit={search}
      scrollToTop={opening.isLoading}
    >
      <View testID="screen-FaqDetail" style={styles.content}>
        <Loaded
          form="page"
          load={{ ...page, isLoading: page.isLoading || opening.isLoading }}
          placeholder={<Waiting />}
          empty="text.answerGone"
        >
          {shown && (
            <>
              <AnswerBody answer={shown.answer} onPressTag={openTag} />
              <RatingSmile {...rating.row} />
              {offersChat(shown.answer) && (
                <View style={styles.chat}>
                  <Text md bold text="text.moreHelp" />
                  <Button name="AnswerChat" title="button.chat" onPress={() => chatAbout(shown.answer.title)} />
                </View>
              )}
              <View style={styles.related}>
                <FaqList
                  title="text.relatedQuestion"
                  data={related.filter(({ field_faq_alias }) => field_faq_alias !== shown.answer.faq_alias)}
                  onPress={openRelated}
                />
              </View>
            </>
          )}
        </Loaded>
      </View>
      <ModalFaqRatingReason {...rating.sheet} />
    </FaqNavigation>
  );
}

const Waiting = () => (
  <View testID="AnswerWaiting" style={styles.waiting}>
    <Skeleton width="100%" height={30} />
    {[0, 1, 2, 3].map(bar => (
      <Skeleton key={bar} width="80%" height={10} />
    ))}
  </View>
);

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  content: { gap: s, padding: m, paddingTop: s },
  chat: { gap: xs },
  related: { paddingTop: s, borderTopWidth: 1, borderColor: Color.grey25 },
  waiting: { gap: s },
});
