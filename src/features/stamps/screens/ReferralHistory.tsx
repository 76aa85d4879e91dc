import { View } from 'react-native';
import {
  Button,
  Color,
  List,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  sheet,
  Skeleton,
  Text,
  usePaging,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { Footer } from '../referral/Footer';
import { Friend, NoFriends, Statistics } from '../referral/historyViews';
import { useShareButton } from '../referral/invitation';
import { loadHistoryPage } from '../referral/steps';

declare module '@/navigation/routes' {
  interface RouteParams {
    REFERRALHISTORY: { message?: string };
  }
}

export function ReferralHistory({ navigation, route }: ScreenProps<'REFERRALHISTORY'>) {
  const friends = useAppSelector(state => state.referral.historyList);
  const paging = usePaging(loadHistoryPage, {
    isLast: answer => answer.isLast,
    hasContent: friends.length > 0,
  });
  const shareButton = useShareButton({ message: route.params?.message });

  function ending() {
    if (friends.length === 0) {
      return (
        <Loaded
          load={paging}
          placeholder={[0, 1, 2].map(at => (
            <Skeleton key={at} width="100%" height={moderateScale(52)} style={styles.waiting} />
          ))}
          empty={<NoFriends />}
        />
      );
    }
    const more = paging.hasFirstPage ? paging.pressMore : paging.refresh;
    return (
      <Pressable name="MoreReferrals" disabled={paging.hasEnded} onPress={more} style={styles.ending}>
        <Text caption lg center color={Color.grey75} text={paging.hasEnded ? 'text.noLoadMore' : 'text.loadMore'} />
      </Pressable>
    );
  }

  return (
    <View testID="screen-ReferralHistory" style={styles.page}>
      <NavBar title="referral.navbarHistory" onPressLeft={() => navigation.goBack()} />
      <List
        testID="ReferralHistory"
        data={friends}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item }) => <Friend entry={item} />}
        ListHeaderComponent={<Statistics isKnown={friends.length > 0 || paging.lastAnswer !== undefined} />}
        ListFooterComponent={<>{ending()}</>}
        refreshing={paging.isRefreshing}
        onRefresh={paging.refresh}
        onEndReached={paging.loadMore}
        loadingMore={paging.isLoadingMore}
        contentContainerStyle={styles.content}
      />
      <Footer>
        <Button {...shareButton} title="referral.buttonShare" icon="kv-share-white" iconSize={16} />
      </Footer>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  content: { paddingHorizontal: m, paddingBottom: s },
  waiting: { marginTop: xs },
  ending: { paddingTop: m },
});
