// One line for each helper group. A name that two groups export does not compile.
export * from '@/utils/device';
export * from '@/utils/durations';
export * from '@/utils/navParams';
export * from '@/utils/numbers';
export * from '@/utils/orderStatus';
export * from '@/utils/values';
export * from '@/utils/sealHelper';
export * from '@/utils/storage';
export * from '@/analytics/errorLog';
export * from '@/api/signingHelper';
export * from '@/utils/androidPermissions';
export * from '@/utils/dates';
export * from '@/utils/html';
export * from '@/utils/insights';
export * from '@/utils/links';
export * from '@/utils/listeners';
export * from '@/utils/lists';
export * from '@/utils/location';
export * from '@/utils/maintenance';
export * from '@/utils/networkInfo';
export * from '@/utils/news';
export * from '@/utils/numberPatterns';
export * from '@/utils/partnerPages';
export * from '@/utils/picturePicking';
export * from '@/utils/pictureSharing';
export * from '@/utils/places';
export * from '@/utils/records';
export * from '@/utils/texts';
export * from '@/utils/useSetState';
export * from '@/utils/versions';
export * from '@/utils/videoLinks';
export * from '@/utils/webPages';
export * from '@/components/isEndScroll';
export * from '@/components/organisms/coachmark/coachmarkSteps';
export {
  mappingDataProductDetail,
  mappingPackageValue,
  mappingSelectedTier,
} from '@/features/catalogue/detail/productValues';
export * from '@/features/vouchers/validity';
export * from '@/features/discover/locationOffers';
export * from '@/features/orders/amounts';
export * from '@/features/orders/flashSaleDraft';
export * from '@/features/orders/simRequestStatus';
export * from '@/features/help/chatAddress';
export * from '@/features/help/inAppReview';
export * from '@/features/settings/inAppUpdateHelper';
export * from '@/features/settings/remoteConfigHelper';
export * from '@/features/settings/switches';
export * from '@/features/music/mixtapePlayerHelper';
export * from '@/features/notifications/notificationHelper';
export * from '@/features/delivery/accountRules';
export * from '@/features/activation/legacyErrorPopup';
export * from '@/features/auth/guestModeHelper';
