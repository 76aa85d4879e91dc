export { Modal } from '@/features/start/views/Modal';

export { Onboarding } from '@/features/start/screens/Onboarding';
export { SplashScreen } from '@/features/start/screens/SplashScreen';

export { ActivateSimCard } from '@/features/activation/screens/ActivateSimCard';
export { IdentityRegistration } from '@/features/activation/screens/IdentityRegistration';
export { PrepaidRegistration } from '@/features/activation/screens/PrepaidRegistration';
export { ReregisterNikNokkSuccess } from '@/features/activation/screens/ReregisterNikNokkSuccess';
export { ScanKTPIdentityRegistration } from '@/features/activation/screens/ScanKTPIdentityRegistration';

export { AuthMenu } from '@/features/auth/screens/AuthMenu';
export { MSISDNAuth } from '@/features/auth/screens/MSISDNAuth';
export { SocmedAuth } from '@/features/auth/screens/SocmedAuth';
export { UnbindList } from '@/features/auth/screens/UnbindList';
export { UnbindOTP } from '@/features/auth/screens/UnbindOTP';
export { UnbindSuccess } from '@/features/auth/screens/UnbindSuccess';

export { AutorenewalCancelSubscription } from '@/features/autorenewal/screens/AutorenewalCancelSubscription';
export { AutorenewalPackageDetail } from '@/features/autorenewal/screens/AutorenewalPackageDetail';
export { AutorenewalPackages } from '@/features/autorenewal/screens/AutorenewalPackages';
export { AutorenewalSelectData } from '@/features/autorenewal/screens/AutorenewalSelectData';
export { AutorenewalSelectTopping } from '@/features/autorenewal/screens/AutorenewalSelectTopping';
export { AutorenewalSubscription } from '@/features/autorenewal/screens/AutorenewalSubscription';
export { PaymentAutorenewal } from '@/features/autorenewal/screens/PaymentAutorenewal';
export { Subscriptions } from '@/features/autorenewal/screens/Subscriptions';

export { SubscriptionsAddonDetail } from '@/features/catalogue/screens/SubscriptionsAddonDetail';

export { VodazoCart } from '@/features/checkout/screens/VodazoCart';
export { VodazoCheckOut } from '@/features/checkout/screens/VodazoCheckOut';

export { KelvoSpace } from '@/features/community/screens/KelvoSpace';
export { KelvoSpaceDetail } from '@/features/community/screens/KelvoSpaceDetail';
export { KelvoSpaceGuest } from '@/features/community/screens/KelvoSpaceGuest';

export { Dashboard } from '@/features/dashboard/screens/Dashboard';
export { DashboardGuest } from '@/features/dashboard/screens/DashboardGuest';
export { DashboardRoduz } from '@/features/dashboard/screens/DashboardRoduz';

export { ChooseDelivery } from '@/features/delivery/screens/ChooseDelivery';
export { Contact } from '@/features/delivery/screens/Contact';
export { DeliveryMapGosend } from '@/features/delivery/screens/DeliveryMapGosend';
export { DeliveryOption } from '@/features/delivery/screens/DeliveryOption';
export { DeliverySim } from '@/features/delivery/screens/DeliverySim';
export { SearchAddress } from '@/features/delivery/screens/SearchAddress';
export { SearchAddressGosend } from '@/features/delivery/screens/SearchAddressGosend';

export { CampaignDetail } from '@/features/discover/screens/CampaignDetail';
export { CampaignList } from '@/features/discover/screens/CampaignList';
export { CampaignWebView } from '@/features/discover/screens/CampaignWebView';
export { ComicDetail } from '@/features/discover/screens/ComicDetail';
export { ComicList } from '@/features/discover/screens/ComicList';
export { ComicPreview } from '@/features/discover/screens/ComicPreview';
export { Discover } from '@/features/discover/screens/Discover';
export { DiscoverAllNews } from '@/features/discover/screens/DiscoverAllNews';
export { DiscoverDetail } from '@/features/discover/screens/DiscoverDetail';
export { DiscoverGuest } from '@/features/discover/screens/DiscoverGuest';
export { LocationBasedPromotion } from '@/features/nearby/screens/LocationBasedPromotion';

export { BioskopDetail } from '@/features/entertainment/screens/BioskopDetail';
export { Entertainment } from '@/features/entertainment/screens/Entertainment';
export { EntertainmentGuest } from '@/features/entertainment/screens/EntertainmentGuest';
export { KTainment } from '@/features/entertainment/screens/KTainment';
export { KTainmentDetail } from '@/features/entertainment/screens/KTainmentDetail';
export { KTainmentGuest } from '@/features/entertainment/screens/KTainmentGuest';
export { KtainmentDetailGuest } from '@/features/entertainment/screens/KtainmentDetailGuest';
export { SubscriptionsWebview } from '@/features/entertainment/screens/SubscriptionsWebview';
export { Video } from '@/features/entertainment/screens/Video';
export { VideoDetail } from '@/features/entertainment/screens/VideoDetail';

export { CreditTransfer } from '@/features/gifting/screens/CreditTransfer';
export { DetailRequestGift } from '@/features/gifting/screens/DetailRequestGift';
export { FormGift } from '@/features/gifting/screens/FormGift';
export { FormRequestGift } from '@/features/gifting/screens/FormRequestGift';
export { ListCreditsGift } from '@/features/gifting/screens/ListCreditsGift';
export { ListPackagesGift } from '@/features/gifting/screens/ListPackagesGift';
export { ListToppingsGift } from '@/features/gifting/screens/ListToppingsGift';
export { PackageGift } from '@/features/gifting/screens/PackageGift';
export { PaymentGift } from '@/features/gifting/screens/PaymentGift';
export { SuccessRequestGift } from '@/features/gifting/screens/SuccessRequestGift';

export { CategoryDetail } from '@/features/help/screens/CategoryDetail';
export { Faq } from '@/features/help/screens/Faq';
export { FaqDetail } from '@/features/help/screens/FaqDetail';
export { Feedback } from '@/features/help/screens/Feedback';
export { FeedbackConfirmation } from '@/features/help/screens/FeedbackConfirmation';
export { Livechat } from '@/features/chat/screens/Livechat';
export { NetworkMenu } from '@/features/help/screens/NetworkMenu';
export { PopularFaq } from '@/features/help/screens/PopularFaq';
export { RatingQrv } from '@/features/help/screens/RatingQrv';
export { SearchResult } from '@/features/help/screens/SearchResult';
export { SpeedTest } from '@/features/help/screens/SpeedTest';
export { SpeedTestProcess } from '@/features/help/screens/SpeedTestProcess';
export { Survey } from '@/features/help/screens/Survey';
export { TicketDetail } from '@/features/help/screens/TicketDetail';
export { TicketList } from '@/features/help/screens/TicketList';
export { Topic } from '@/features/help/screens/Topic';

export { ChooseAddOn } from '@/features/join/screens/ChooseAddOn';
export { ChooseFlashSale } from '@/features/join/screens/ChooseFlashSale';
export { ChooseNumber } from '@/features/join/screens/ChooseNumber';
export { ChoosePackages } from '@/features/join/screens/ChoosePackages';

export { BrandList } from '@/features/loyalty/screens/BrandList';
export { DetailBrand } from '@/features/loyalty/screens/DetailBrand';
export { DetailLoyaltyReward } from '@/features/loyalty/screens/DetailLoyaltyReward';
export { DetailVoucherReward } from '@/features/loyalty/screens/DetailVoucherReward';
export { KCoinHistory } from '@/features/loyalty/screens/KCoinHistory';
export { ListRewardByCategory } from '@/features/loyalty/screens/ListRewardByCategory';
export { LoyaltyRewardList } from '@/features/loyalty/screens/LoyaltyRewardList';
export { LoyaltyStatus } from '@/features/loyalty/screens/LoyaltyStatus';
export { MemberShipStatus } from '@/features/loyalty/screens/MemberShipStatus';
export { MemberShipStatusGuest } from '@/features/loyalty/screens/MemberShipStatusGuest';
export { RedeemSuccess } from '@/features/loyalty/screens/RedeemSuccess';
export { RewardList } from '@/features/loyalty/screens/RewardList';
export { VoucherList } from '@/features/loyalty/screens/VoucherList';

export { Podcast } from '@/features/music/screens/Podcast';
export { PodcastDetail } from '@/features/music/screens/PodcastDetail';
export { PodcastSelection } from '@/features/music/screens/PodcastSelection';

export { Notification } from '@/features/notifications/screens/Notification';
export { NotificationTransaction } from '@/features/notifications/screens/NotificationTransaction';
export { NotificationUpdate } from '@/features/notifications/screens/NotificationUpdate';
export { VoucherInboxDetail } from '@/features/notifications/screens/VoucherInboxDetail';

export { LinkPayment } from '@/features/payment/screens/LinkPayment';
export { LinkPaymentDetail } from '@/features/payment/screens/LinkPaymentDetail';
export { LinkPaymentWebView } from '@/features/payment/screens/LinkPaymentWebView';
export { OtpPulsa } from '@/features/payment/screens/OtpPulsa';
export { PaymentDana } from '@/features/payment/screens/PaymentDana';
export { PaymentDetail } from '@/features/payment/screens/PaymentDetail';
export { PaymentGoPay } from '@/features/payment/screens/PaymentGoPay';
export { PaymentJenius } from '@/features/payment/screens/PaymentJenius';
export { PaymentLinkAja } from '@/features/payment/screens/PaymentLinkAja';
export { PaymentOvo } from '@/features/payment/screens/PaymentOvo';
export { PaymentROduz } from '@/features/payment/screens/PaymentROduz';
export { PaymentRedeem } from '@/features/payment/screens/PaymentRedeem';
export { PaymentReqSim } from '@/features/payment/screens/PaymentReqSim';
export { PaymentShopeePay } from '@/features/payment/screens/PaymentShopeePay';
export { PaymentVOdazo } from '@/features/payment/screens/PaymentVOdazo';

export { PaymentConfirmation } from '@/features/paymentStatus/screens/PaymentConfirmation';
export { PaymentInstruction } from '@/features/paymentStatus/screens/PaymentInstruction';
export { PaymentMaintenance } from '@/features/paymentStatus/screens/PaymentMaintenance';
export { PickupInstructionAlfamart } from '@/features/paymentStatus/screens/PickupInstructionAlfamart';
export { PickupInstructionIndomaret } from '@/features/paymentStatus/screens/PickupInstructionIndomaret';

export { Pickup } from '@/features/pickup/screens/Pickup';
export { TrackOrder } from '@/features/pickup/screens/TrackOrder';
export { TrackSimCard } from '@/features/pickup/screens/TrackSimCard';

export { EditProfile } from '@/features/profile/screens/EditProfile';
export { Profile } from '@/features/profile/screens/Profile';
export { ProfileGuest } from '@/features/profile/screens/ProfileGuest';
export { SmsOtp } from '@/features/profile/screens/SmsOtp';

export { PersonalizeTopping } from '@/features/renew/screens/PersonalizeTopping';
export { VodazoCredit } from '@/features/renew/screens/VodazoCredit';
export { VodazoFlashSale } from '@/features/renew/screens/VodazoFlashSale';
export { VodazoPackage } from '@/features/renew/screens/VodazoPackage';
export { VodazoPage } from '@/features/renew/screens/VodazoPage';
export { VodazoTopping } from '@/features/renew/screens/VodazoTopping';

export { NonTelco } from '@/features/shop/screens/NonTelco';

export { DontHaveKtp } from '@/features/simRequest/screens/DontHaveKtp';
export { IdentityUnRegistration } from '@/features/simRequest/screens/IdentityUnRegistration';
export { OTPRequestSim } from '@/features/simRequest/screens/OTPRequestSim';
export { REreveConfirmation } from '@/features/simRequest/screens/REreveConfirmation';
export { Reactivation } from '@/features/simRequest/screens/Reactivation';
export { ReactivationProcess } from '@/features/simRequest/screens/ReactivationProcess';
export { RequestDocument } from '@/features/simRequest/screens/RequestDocument';
export { ScanBarcode } from '@/features/simRequest/screens/ScanBarcode';
export { ScanKTP } from '@/features/simRequest/screens/ScanKTP';
export { ScanKTPIdentityUnRegistration } from '@/features/simRequest/screens/ScanKTPIdentityUnRegistration';
export { SelfieFotoKTP } from '@/features/simRequest/screens/SelfieFotoKTP';
export { SimCardPreactive } from '@/features/simRequest/screens/SimCardPreactive';
export { StatusRequest } from '@/features/simRequest/screens/StatusRequest';
export { SuccessValidationOTP } from '@/features/simRequest/screens/SuccessValidationOTP';
export { TakePhotoSquare } from '@/features/simRequest/screens/TakePhotoSquare';
export { UnregGuide } from '@/features/simRequest/screens/UnregGuide';

export { DailyMission } from '@/features/stamps/screens/DailyMission';
export { KStamp } from '@/features/stamps/screens/KStamp';
export { KStampHistory } from '@/features/stamps/screens/KStampHistory';
export { MyQRCode } from '@/features/stamps/screens/MyQRCode';
export { RedeemKStamp } from '@/features/stamps/screens/RedeemKStamp';
export { ReferralEntry } from '@/features/stamps/screens/ReferralEntry';
export { ReferralHistory } from '@/features/stamps/screens/ReferralHistory';
export { ReferralHowToWorks } from '@/features/stamps/screens/ReferralHowToWorks';
export { ReferralLandingPage } from '@/features/stamps/screens/ReferralLandingPage';

export { DetailUsagePlan } from '@/features/usage/screens/DetailUsagePlan';
export { LastUsageActivity } from '@/features/usage/screens/LastUsageActivity';
export { TheLatest } from '@/features/updates/screens/TheLatest';
export { TheLatestGuest } from '@/features/updates/screens/TheLatestGuest';
export { TransactionDetail } from '@/features/history/screens/TransactionDetail';
export { TransactionHelp } from '@/features/help/screens/TransactionHelp';
export { TransactionList } from '@/features/history/screens/TransactionList';
export { UsagePlan } from '@/features/usage/screens/UsagePlan';
export { UsagePlanGuest } from '@/features/usage/screens/UsagePlanGuest';

export { DetailRewardAdsora } from '@/features/vouchers/screens/DetailRewardAdsora';
export { DetailRewardMonthversary } from '@/features/vouchers/screens/DetailRewardMonthversary';
export { RedeemReward } from '@/features/vouchers/screens/RedeemReward';
export { Reward } from '@/features/vouchers/screens/Reward';
export { ScanQRMerchant } from '@/features/vouchers/screens/ScanQRMerchant';
export { VoucherPaymentDetail } from '@/features/vouchers/screens/VoucherPaymentDetail';
export { VoucherPaymentMenu } from '@/features/vouchers/screens/VoucherPaymentMenu';
export { VoucherPaymentRoduz } from '@/features/vouchers/screens/VoucherPaymentRoduz';
export { VoucherProfileDetail } from '@/features/vouchers/screens/VoucherProfileDetail';
export { VoucherProfileMenu } from '@/features/vouchers/screens/VoucherProfileMenu';
export { VoucherProfileRedeemSuccess } from '@/features/vouchers/screens/VoucherProfileRedeemSuccess';

export { HTMLViewPage } from '@/features/web/screens/HTMLViewPage';
export { WebViewPage } from '@/features/web/screens/WebViewPage';
