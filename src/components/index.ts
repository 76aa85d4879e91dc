export { ArrowBtn } from './controls/ArrowBtn';
export { BubbleChat } from './controls/BubbleChat';
export { Button } from './controls/Button';
export { Checkbox } from './controls/Checkbox';
export { CircleText } from './controls/CircleText';
export { Countdown } from './controls/Countdown';
export { DoubleTabContent } from './controls/DoubleTabContent';
export { DoubleTabScreen } from './controls/DoubleTabScreen';
export { FlatListCarousel, type CarouselHandle } from './controls/FlatListCarousel';
export { FloatingChat } from './controls/FloatingChat';
export { FormInputText } from './controls/FormInputText';
export { Html, TNodeChildrenRenderer, type CustomRendererProps, type TagStyles, type TBlock } from './controls/Html';
export { AlternativeText } from './controls/HtmlPicture';
export { escapeHtml } from './controls/htmlRules';
export { Icon, type Glyph } from './controls/Icon';
export { Image, type PictureSource } from './controls/Image';
export { ImageSlider } from './controls/ImageSlider';
export { InnerShadow } from './controls/InnerShadow';
export { Input } from './controls/Input';
export { InputArea } from './controls/InputArea';
export { KeyboardSafeView } from './controls/KeyboardSafeView';
export { ModalWebView } from './controls/ModalWebView';
export { Number } from './controls/Number';
export { NumberBtn } from './controls/NumberBtn';
export { Pagination } from './controls/Pagination';
export { Pressable, type PressableProps } from './controls/Pressable';
export { ProgressBar } from './controls/ProgressBar';
export { RadioButton } from './controls/RadioButton';
export { RatingStar } from './controls/RatingStar';
export { Ribbon } from './controls/Ribbon';
export { Skeleton } from './controls/Skeleton';
export { Sliders } from './controls/Sliders';
export { useSpokenName } from './controls/spokenName';
export { RuntimeText, Text } from './controls/Text';
export { ToggleButton } from './controls/ToggleButton';
export { TouchableOpacity } from './controls/TouchableOpacity';
export { WebViewKit } from './controls/WebViewKit';
export { WebFailure, WebLoading } from './controls/webCovers';
export { useDebouncedPress } from './controls/useDebouncedPress';
export { useInsets, useWindowInsets } from './controls/useInsets';
export { useTransition } from './controls/useTransition';
export { FailureNotice } from './kit/FailureNotice';
export { Later } from './kit/Later';
export { List, type ListHandle, type ListProps } from './kit/List';
export { Loaded, Lost, type LoadState } from './kit/Loaded';
export { OverEveryPage } from './kit/OverEveryPage';
export { ScrollView, type ScrollViewHandle, type ScrollViewProps } from './kit/ScrollView';
export { aside, BRIEF_WAIT, briefly, holdingBackKey, logFailure, sideBySide, startCall } from './kit/calls';
export { asErrand, asNewErrand, useErrand } from './kit/errands';
export {
  isUnsettled,
  lastingMark,
  markDeed,
  once,
  restoreDeeds,
  showStillChecking,
  tellingIfUnanswered,
  UNSETTLED,
} from './kit/once';
export {
  offeringRetry,
  offeringSettings,
  showFailure,
  showingFailure,
  showPopup,
  tellNotRefreshed,
  type PopupFor,
  type TitledPopup,
} from './kit/popups';
export { useClosing, useHasFocus, useUntilInFront, useWhileInFront } from './kit/presence';
export { isStale, useNow, useReturnTime, useStaleReturn } from './kit/renewal';
export { noticeOf, showNotice } from './kit/topicPopups';
export { useAtOpening } from './kit/useAtOpening';
export { useBackKey } from './kit/useBackKey';
export { useWayBack } from './kit/useWayBack';
export { useBlur, useFocus, useForeground } from './kit/useFocus';
export { useLatest } from './kit/useLatest';
export { useLentStep } from './kit/useLentStep';
export { useLinksFromResult } from './kit/useLinksFromResult';
export type { LoadOptions } from './kit/useAnswers';
export { useLoad } from './kit/useLoad';
export { useNotice } from './kit/notices';
export { whenUncovered } from './kit/whenUncovered';
export { whilePageStays } from './kit/whilePageStays';
export { withRetries } from './kit/withRetries';
export { useOneAtATime } from './kit/useOneAtATime';
export { usePaging, type PagingState } from './kit/usePaging';
export { usePictureFailure } from './kit/usePictureFailure';
export { usePolling } from './kit/usePolling';
export { useNotRenewed } from './kit/useNotRenewed';
export { useScreenCalls } from './kit/useScreenCalls';
export { useScrolled } from './kit/useScrolled';
export { useSettled } from './kit/useSettled';
export { useStepBack } from './kit/useStepBack';
export { useHasPassed, useTimeLeft } from './kit/useTimeLeft';
export { useTimeout, useTimer } from './kit/useTimer';
export { useUpToDate } from './kit/useUpToDate';
export { Alert } from './organisms/Alert';
export { Badge } from './organisms/Badge';
export { BarTab } from './organisms/BarTab';
export { BottomSheet } from './organisms/BottomSheet';
export { ButtonDeliveryOption } from './organisms/ButtonDeliveryOption';
export { ButtonSeeAll } from './organisms/ButtonSeeAll';
export { ButtonShare } from './organisms/ButtonShare';
export { ButtonShareV2 } from './organisms/ButtonShareV2';
export { ContactItem } from './organisms/ContactItem';
export { CustomHighlighText } from './organisms/CustomHighlighText';
export { FadingBar, heightThumbnail, useIsPast } from './organisms/FadingBar';
export { FormPage } from './organisms/FormPage';
export { FullPageModal } from './organisms/FullPageModal';
export { HTMLImage } from './organisms/HTMLImage';
export { Loading } from './organisms/Loading';
export { MenuRow } from './organisms/MenuRow';
export { ModalCenter } from './organisms/ModalCenter';
export { ModalFilter } from './organisms/ModalFilter';
export { NavBar, useNavBarSize } from './organisms/NavBar';
export { NavigationContainer } from './organisms/NavigationContainer';
export { NoticeCard } from './organisms/NoticeCard';
export { Overlay } from './organisms/Overlay';
export { PageFooter } from './organisms/PageFooter';
export { PageTabs } from './organisms/PageTabs';
export { Panel, SearchPill } from './organisms/Panel';
export { Popup } from './organisms/Popup';
export { PopupImagePreview } from './organisms/PopupImagePreview';
export { ProfileMenuItem } from './organisms/ProfileMenuItem';
export { ShareCard, type ShareCardHandle } from './organisms/ShareCard';
export { SimpleMenu } from './organisms/SimpleMenu';
export { isLight, StatusBarInk } from './organisms/StatusBarInk';
export { Toast } from './organisms/Toast';
export { ToastConnection } from './organisms/ToastConnection';
export { VersionTag } from './organisms/VersionTag';
export { VerticalAnimator } from './organisms/VerticalAnimator';
export { ViewSection } from './organisms/ViewSection';
export { YoutubePlayer } from './organisms/YoutubePlayer';
export { Zoomable } from './organisms/ZoomablePicture';
export {
  ArrrowDirection,
  Coachmark,
  CoachmarkPosition,
  CoachmarkProvider,
  useCoachmark,
  useCoachmarkController,
  useTourShown,
} from './organisms/coachmark';
export {
  getLabelsCoachmark,
  getStepsGuestKtainment,
  getStepsGuestUpdates,
  getStepsGuestZAvez,
  getStepsKStamp,
} from './organisms/coachmark/coachmarkSteps';
export { type CoachmarkSteps } from './organisms/coachmark/types';
export {
  Color,
  FONTS,
  height,
  horizontalScale,
  imageScreenWidth,
  METRICS,
  moderateScale,
  scale,
  scaledSize,
  sheet,
  Theme,
  ThemeButton,
  ThemeButtonText,
  ThemeFormLabel,
  verticalScale,
  width,
  type Style,
} from './theme';
export { type ContentIconKey } from './theme/contentIcons';
export { type GlyphName } from './theme/glyphs';
export { type PictureKey } from './theme/pictures';
