import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { useWindowInsets } from '@/components/controls/useInsets';
import { Color, moderateScale, sheet, Theme } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import type { PopupState } from '@/store/slices/popup';
import { Overlay } from './Overlay';
import { CentredLayout, HttpErrorLayout, SidePictureLayout } from './popupLayouts';
import type { PopupAnswers, PopupView } from './popupParts';
import { fillsScreen, isAcknowledged, isCentred, isOnRefreshPage, isThrottled } from './popupRules';
import { StatusBarInk } from './StatusBarInk';

type Props = {
  popup?: PopupState;
  currentPage?: string;
  applicationName?: string;
  onPressDefault?: () => unknown;
  /** The upper button of a "too many requests" popup. It has to clear the popup itself. */
  handleGoBack?: () => unknown;
  handleToggleLiveChat?: () => unknown;
};

const DOUBLE_TAP_MS = 400;

function useAppearance(isShow: boolean) {
  const [isDue, setIsDue] = useState(false);
  if (isDue && !isShow) setIsDue(false);

  useEffect(() => {
    if (!isShow) return;
    const timer = setTimeout(() => setIsDue(true), isIos ? 500 : 0);
    return () => clearTimeout(timer);
  }, [isShow]);

  return isShow && isDue;
}

/** The second tap of a double tap would repeat the answer, or answer the popup that the first has called up. */
function useSingleAnswer() {
  const [isResting, setIsResting] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(rest.current), []);

  function once(answer: () => unknown) {
    if (rest.current !== undefined) return;
    rest.current = setTimeout(() => {
      rest.current = undefined;
      setIsResting(false);
    }, DOUBLE_TAP_MS);
    setIsResting(true);
    answer();
  }

  return { once, isResting };
}

function Layout({ currentPage, ...view }: PopupView & { currentPage?: string }) {
  if (view.popup.httpErrorCode) return <HttpErrorLayout {...view} refreshes={isOnRefreshPage(currentPage)} />;
  return isCentred(view.popup) ? <CentredLayout {...view} /> : <SidePictureLayout {...view} />;
}

export function Popup(props: Props) {
  const { popup, currentPage, applicationName = '', onPressDefault, handleGoBack, handleToggleLiveChat } = props;
  const isVisible = useAppearance(!!popup?.isShow);
  const { once, isResting } = useSingleAnswer();
  const insets = useWindowInsets();

  useEffect(() => {
    if (!isVisible || !popup?.httpErrorCode) return;
    if (isThrottled(popup.httpErrorCode)) Analytic.onLoadErrorHTTPCode429();
    else Analytic.onLoadErrorHTTPCode500();
  }, [isVisible, popup]);

  if (!popup) return null;
  const status = popup.httpErrorCode;

  const answers: PopupAnswers = {
    left: () =>
      once(async () => {
        if (!popup.alwaysShow) await onPressDefault?.();
        if (isAcknowledged(status)) Analytic.onClickConfirm();
        popup.onPressLeft?.();
      }),
    right: () =>
      once(async () => {
        await onPressDefault?.();
        popup.onPressRight?.();
      }),
    close: () =>
      once(() => {
        if (status) Analytic.onClickClose500();
        onPressDefault?.();
        popup.onPressClose?.();
      }),
    link: address =>
      once(() => {
        onPressDefault?.();
        popup.onPressLink?.(address);
      }),
    liveChat: () =>
      once(() => {
        if (isThrottled(status)) Analytic.onClickHyperlink429();
        else Analytic.onClickHyperlink500();
        handleToggleLiveChat?.();
      }),
    goBack: () =>
      once(() => {
        Analytic.onClickRefresh();
        handleGoBack?.();
      }),
    stay: () => once(() => onPressDefault?.()),
  };

  const isAwaited = isIos && popup.isShow && !isVisible;
  const isFull = fillsScreen(popup);
  const frame = isFull ? [styles.screen, { paddingTop: insets.top }] : styles.sheet;

  return (
    <>
      {/* A tap in between would lead to another page, which the popup is not about. */}
      <Overlay
        visible={isAwaited}
        level="loading"
        placement="fill"
        animation="none"
        backdropColor={Color.transparent}
      />
      <Overlay
        visible={isVisible}
        level="popup"
        placement={isFull ? 'fill' : 'bottom'}
        backdropColor={Color.darkTransparent75}
        testID="popup"
        onRequestClose={() => onPressDefault?.()}
      >
        <StatusBarInk color={isFull ? Theme.dark : Theme.light} />
        <View
          style={[
            styles.ground,
            frame,
            { paddingBottom: insets.bottom },
            popup.containerStyle,
            isResting && styles.untouchable,
          ]}
        >
          <Layout popup={popup} applicationName={applicationName} answers={answers} currentPage={currentPage} />
        </View>
      </Overlay>
    </>
  );
}

const styles = sheet({
  ground: { backgroundColor: Theme.light },
  sheet: {
    flexShrink: 1,
    marginTop: moderateScale(24),
    borderTopLeftRadius: moderateScale(15),
    borderTopRightRadius: moderateScale(15),
  },
  screen: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
});
