declare module '@/navigation/routes' {
  interface RouteParams {
    DISCOVERALL: TabParams<'COMICLIST' | 'DISCOVERALLNEWS'>;
    VIDEO: { slug?: string; isGuestMode?: boolean };
  }
}

export {};
