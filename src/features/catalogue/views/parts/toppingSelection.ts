export type ToppingGroupSelection = { name: string; title: string; image: string; isRecommendation: boolean };
