declare module '@/navigation/routes' {
  interface RouteParams {
    DISCOVERALL: TabParams<'COMICLIST' | 'DISCOVERALLNEWS'>;
  }
}

export {};
