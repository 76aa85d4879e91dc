import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Icon,
  Input,
  KeyboardSafeView,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  Text,
  Theme,
  useAtOpening,
  useInsets,
  useLoad,
  useSettled,
  useUpToDate,
  type LoadState,
} from '@/components';
import { ChatButton } from '@/features/chat/ChatButton';
import { getLastThreeTransaction } from '@/features/history/actions';
import { openSimCardEntry } from '@/features/simRequest/entry';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeSearchKeyword } from '@/store/slices/faq';
import { inSilence } from '@/store/visits';
import { faqGetCategory } from '../faq/actions';
import { CategoryGrid, WaitingGrid } from '../faq/CategoryGrid';
import { FurtherHelp } from '../faq/FurtherHelp';
import { HelpTransactions } from '../faq/HelpTransactions';
import { loadExtras } from '../faq/homeSteps';
import { openCategory } from '../faq/openCategory';
import { menuTiles } from '../faq/rules';
import { useNoCategory } from '../faq/selectedCategory';
import { SuggestionPanel } from '../faq/SuggestionPanel';
import { useSuggestions } from '../faq/useSuggestions';
import { loadTickets } from '../tickets/actions';
import { CardBannerFaq } from '../views/CardBannerFaq';

declare module '@/navigation/routes' {
  interface RouteParams {
    FAQ: { isNotifRequestSim?: boolean | string };
  }
}

const MENU_LENGTH = 8;

export function Faq({ route }: ScreenProps<'FAQ'>) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const { change, suggestions } = useSuggestions({
    text,
    onChange(next) {
      setText(next);
      dispatch(changeSearchKeyword(next));
    },
  });
  useEffect(() => void Analytic.onLoadHelp(), []);
  useNoCategory();
  const extras = useLoad(loadExtras());
  const hasOpenTicket = useAppSelector(state => state.ticket.list.open.length > 0);
  const tickets = useLoad(loadTickets({ isFresh: true }), { hasContent: hasOpenTicket });
  const hasPurchases = useAppSelector(state => state.transaction.lastThree.length > 0);
  const purchases = useUpToDate('lastPurchases', getLastThreeTransaction(), {
    hasContent: hasPurchases,
    asksAtOpening: true,
  });
  const hasTopics = useAppSelector(state => state.faq.categoryMenu.length > 0);
  const [hadTopics] = useState(hasTopics);
  const { bottom } = useInsets();
  const topics = useLoad(inSilence(faqGetCategory()), { hasContent: hasTopics });
  useAtOpening(openSimCardEntry(), { enabled: route.params?.isNotifRequestSim === true });
  // Topics that the phone has already wait for nothing.
  const areTopicsSettled = useSettled(hadTopics || (!topics.isLoading && !tickets.isLoading));
  const arePurchasesSettled = useSettled(!purchases.isLoading);

  // A line that has lost the topics has lost the rest of the page too.
  const reload = () => [topics, extras, tickets, purchases].forEach(load => load.reload());

  function search() {
    Analytic.onPressHelpSearchKeyword({ query: text });
    AppRouteNavigate('SEARCHRESULT', { searchKeywordParam: text, searchTypeParam: 'search' });
  }

  function openTickets() {
    Analytic.onPressHelpStatusTicket();
    AppRouteNavigate('TICKETLIST');
  }

  function openPopular() {
    Analytic.onPressHelpPopularFAQ();
    AppRouteNavigate('POPULARFAQ');
  }

  return (
    <KeyboardSafeView testID="screen-Faq" style={styles.page}>
      <NavBar white title="faq.navbar" id="FaqTitleId" style={styles.bar} onPressLeft={AppGoBack} />
      <ScrollView>
        <View style={styles.band}>
          <Text role="heading" h2 color={Theme.light} text="faq.text.greeting" />
        </View>
        <Input
          noBorder
          translatePlaceholder
          placeholder="faq.text.placeholderSearch"
          value={text}
          inputID="SearchInputId"
          rightIcon="kv-search"
          rightIconLabelID="LupId"
          returnKeyType="search"
          onPressIcon={search}
          onSubmitEditing={search}
          onChangeText={change}
          containerStyle={styles.search}
        />
        <SuggestionPanel
          entries={suggestions}
          text={text}
          onPress={({ field_faq_alias: alias }) => AppRouteNavigate('FAQDETAIL', { alias })}
        >
          <View style={[styles.content, { paddingBottom: CHAT_ROOM + bottom }]}>
            {areTopicsSettled ? (
              <>
                {hasOpenTicket && <CardBannerFaq onPress={openTickets} />}
                <Topics load={{ ...topics, reload }} />
                <CardBannerFaq isTicket={false} onPress={openPopular} />
                <HelpTransactions isLoading={purchases.isLoading} />
                {arePurchasesSettled && <FurtherHelp />}
              </>
            ) : (
              <WaitingGrid side={75} />
            )}
          </View>
        </SuggestionPanel>
      </ScrollView>
      {suggestions.length === 0 && <ChatButton page="FAQ" onPress={() => Analytic.onClickLiveChatAtHelpPage()} />}
    </KeyboardSafeView>
  );
}

function Topics({ load }: { load: LoadState }) {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.faq.categoryMenu);
  const hasMore = useAppSelector(state => state.faq.category.length > MENU_LENGTH);

  return (
    <View style={styles.topics}>
      <View style={styles.header}>
        <Text role="heading" md bold text="faq.text.chooseTopic" />
        {hasMore && (
          <Pressable name="AllTopics" onPress={() => AppRouteNavigate('TOPIC')} style={styles.all}>
            <Text text="faq.text.seeAllTopic" />
            <Icon name="kv-forward" color={Color.skyBlue50} />
          </Pressable>
        )}
      </View>
      <Loaded load={load} placeholder={<WaitingGrid side={75} />}>
        <CategoryGrid tiles={menuTiles(menu)} onPress={category => void dispatch(openCategory(category))} />
      </Loaded>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;
const FIELD = moderateScale(48);

/** The chat button lies over the page's end. */
const CHAT_ROOM = moderateScale(88);

const styles = sheet({
  page: { backgroundColor: Theme.light },
  bar: { backgroundColor: Theme.primary() },
  band: { paddingHorizontal: m, paddingTop: xs, paddingBottom: FIELD / 2 + m, backgroundColor: Theme.primary() },
  search: {
    ...METRICS.shadow,
    height: FIELD,
    justifyContent: 'center',
    marginTop: -FIELD / 2,
    marginHorizontal: m,
    paddingHorizontal: s,
    borderRadius: FIELD / 2,
    backgroundColor: Theme.light,
  },
  content: { gap: m, padding: m },
  topics: { gap: s },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  all: { flexDirection: 'row', alignItems: 'center', gap: xs },
});
