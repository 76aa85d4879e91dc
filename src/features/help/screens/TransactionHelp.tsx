/*
 * Helps with one purchase: lists the help topics, fetches the answer to the chosen one, and offers
 * a chat about it where the answer allows. The purchase is taken from the store once, at mount,
 * and the topics come from a load. The answer sits in local state beside the issue it belongs to,
 * because the chat button needs both.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  Html,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  PageFooter,
  ScrollView,
  sheet,
  Text,
  useInsets,
  useLoad,
  useScreenCalls,
} from '@/components';
import { chatAboutTransaction } from '@/features/history/chatHandoff';
import { idsOf } from '@/features/history/rules';
import { TransactionDetailItem } from '@/features/history/views/TransactionDetailItem';
import { AppGoBack } from '@/navigation/reference';
import { useLanguage } from '@/store/hooks';
import type { FaqAnswer, FaqEntry } from '@/store/slices/faq';
import type { TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import { faqCategoryRelated, faqDetailCategory } from '../faq/actions';
import { offersChat } from '../faq/rules';
import { CardDropdown } from '../views/CardDropdown';

/**
 * Also serves a missing purchase, which is reported with an empty transaction_id and the ids of an
 * empty list.
 */
const subjectOf = (record: TransactionRecord | null) => ({
  transaction_id: record?.invoice ?? '',
  package_id: idsOf(record?.items ?? []),
});

export function TransactionHelp() {
  // Another one may be selected while this page lies beneath others.
  const [record] = useState(() => store.getState().transaction.selected);
  const lang = useLanguage();
  const { ask } = useScreenCalls();
  // The language is both the header and the key, so switching it fetches the topics again in the
  // new one.
  const topics = useLoad(faqCategoryRelated({ headers: { lang }, body: { data: 'transaction-helps' } }), { key: lang });
  const [shown, setShown] = useState<{ issue: string; answer: FaqAnswer }>();
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;

  // The record does not change while the page is mounted, so this reports once for each visit.
  useEffect(() => void Analytic.onLoadHelpTransDetail(subjectOf(record)), [record]);

  // The alias of an entry has two uses: it asks for the answer, and later it names the issue to
  // the chat. The title goes only to the analytics.
  function choose({ title, field_faq_alias: issue }: FaqEntry) {
    Analytic.onClickHelpTransDetail({ ...subjectOf(record), issues: title });
    // Clears the former answer before asking. Otherwise its text and its chat button would stay
    // under the new choice until the reply came, or for good if the request failed.
    setShown(undefined);
    ask(faqDetailCategory({ headers: { lang }, body: { data: issue } }), {
      onDone: answer => setShown({ issue, answer }),
    });
  }

  return (
    <View testID="screen-TransactionHelp" style={styles.page}>
      <NavBar title="navbar.faq" onPressLeft={AppGoBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <Text role="heading" h2 text="title.whatsProblem" />
        {!!record && (
          <TransactionDetailItem title="Vodazo" date={record.date} image={record.image} price={record.totalPrice} />
        )}
        <Loaded load={topics}>
          <CardDropdown data={topics.data} getValue={choose} />
        </Loaded>
        <View testID="HelpAnswer">
          <Html html={shown?.answer.body} baseStyle={styles.answer} tagsStyles={{ p: styles.paragraph }} />
        </View>
      </ScrollView>
      {!!record && !!shown?.answer.body && offersChat(shown.answer) && (
        <PageFooter>
          <Button name="HelpChat" title="button.chat" onPress={() => ask(chatAboutTransaction(record, shown.issue))} />
        </PageFooter>
      )}
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  content: { gap: s, paddingHorizontal: s, paddingTop: xs },
  answer: { fontSize: moderateScale(16), lineHeight: moderateScale(24), color: Color.grey100 },
  paragraph: { color: Color.grey75, lineHeight: moderateScale(26) },
});
