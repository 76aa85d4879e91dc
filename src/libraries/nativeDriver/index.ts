/** What to give `Animated` as `useNativeDriver`: a browser has none, and warns when asked for it. */
export const hasNativeDriver: boolean = true;
