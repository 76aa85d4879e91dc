import type { TabParams } from '@/navigation/routes';
import { tabNavigator } from '@/navigation/tabNavigator';
import { ComicList } from './screens/ComicList';
import { DiscoverAllNews } from './screens/DiscoverAllNews';
import { NavbarDiscoverAll } from './views/NavbarDiscoverAll';

declare module '@/navigation/routes' {
  interface RouteParams {
    DISCOVERALL: TabParams<'DISCOVERALLNEWS' | 'COMICLIST'>;
  }
}

export const DiscoverAllTab = tabNavigator({
  tabs: { DISCOVERALLNEWS: () => DiscoverAllNews, COMICLIST: () => ComicList },
  bar: NavbarDiscoverAll,
  barPosition: 'top',
});
