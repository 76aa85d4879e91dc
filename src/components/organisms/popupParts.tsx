/*
 * Draws the pieces a popup is assembled from: title, description, picture, close icon and button.
 * The content comes from the popup's state, and the rules in `popupRules` decide from its HTTP
 * status when a fixed title or picture replaces the popup's own. What the user does goes back
 * through the `answers` callbacks, so nothing here closes the popup or navigates by itself.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { RuntimeButton, type ButtonLook } from '@/components/controls/Button';
import { Html } from '@/components/controls/Html';
import { Icon } from '@/components/controls/Icon';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { RuntimeText, Text } from '@/components/controls/Text';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import type { PopupState } from '@/store/slices/popup';
import { isBroken, isThrottled, pictureOf, titleOf } from './popupRules';

export type PopupAnswers = Record<'left' | 'right' | 'close' | 'liveChat' | 'goBack' | 'stay', () => void> & {
  link: (address: string) => void;
};

export type PopupView = { popup: PopupState; applicationName: string; answers: PopupAnswers };

type TextPart = PopupView & { style?: StyleProp<TextStyle> };

export function PopupTitle({ popup, applicationName, style }: TextPart) {
  return (
    <RuntimeText
      bold
      role="heading"
      translate={popup.titleTranslate}
      params={popup.titleParams ?? { applicationName }}
      style={[styles.title, style, popup.titleStyle]}
    >
      {titleOf(popup)}
    </RuntimeText>
  );
}

export function PopupDescription({ popup, applicationName, answers, style }: TextPart) {
  const { _renderer, desc, translate, httpErrorCode: status } = popup;
  // Without parameters of its own, the text can still fill in `applicationName`. A given
  // `descParams` replaces this default entirely, so it must carry the name itself if the text uses
  // it.
  const params = popup.descParams ?? { applicationName };

  // A custom renderer wins over everything below, even over an empty `desc` or an HTTP error.
  if (_renderer) return <>{_renderer()}</>;
  // This comes before the status check, so an error popup with an empty `desc` shows no
  // description at all.
  if (desc === '') return null;

  // Status 429 and those from 500 to 599 replace `desc` with a fixed text and a link to live chat.
  // 403 is not among them: it takes the error title and picture but keeps its own `desc`.
  if (isThrottled(status) || isBroken(status)) {
    const look = [styles.description, styles.larger];
    return (
      <Text translate={false} style={look}>
        <Text
          text={isThrottled(status) ? 'errorHTTP.error429.desc' : 'errorHTTP.error500.desc'}
          translate={translate}
          params={params}
          style={[styles.description, popup.httpErrorDesc, styles.larger]}
        />
        <Text text="errorHTTP.error429.buttonHere" role="link" onPress={answers.liveChat} style={[look, styles.link]} />
        <Text text="errorHTTP.error429.ya" style={look} />
      </Text>
    );
  }
  if (popup.isDescHtml) {
    return <Html html={desc} baseStyle={[styles.description, style]} tagsStyles={tags} onLinkPress={answers.link} />;
  }
  return (
    <RuntimeText translate={translate} params={params} style={[styles.description, style, popup.descStyle]}>
      {desc}
    </RuntimeText>
  );
}

const PICTURE = moderateScale(METRICS.isLow ? 80 : 115);

export function PopupPicture({ popup, width = PICTURE }: { popup: PopupState; width?: number }) {
  // Only an explicit `false` shows the picture; an unset `isHideImage` hides it.
  if (popup.isHideImage !== false) return null;
  return (
    <Image
      source={pictureOf(popup)}
      resizeMode="contain"
      imgWidth={width}
      imgHeight={popup.customImage ? width : undefined}
      style={popup.imageStyle}
    />
  );
}

export function PopupCloseIcon({ popup, answers }: PopupView) {
  const label = transformText('button.close', useLanguage());
  return (
    <Pressable name="popup-close" accessibilityLabel={label} onPress={answers.close}>
      <Icon name="kv-close" size={moderateScale(22)} color={Color.grey100} style={popup.iconCloseStyle} />
    </Pressable>
  );
}

/** Grows with a long title. It does not wait for a second tap, since the popup itself takes only one answer. */
export function PopupButton({ style, ...props }: ButtonLook & { title: string; translate?: boolean }) {
  // Props before the spread are defaults that a caller can replace, while `style` comes after it
  // so that the caller's style is merged with the base one. An unset `small` counts as small, so
  // the label style is dropped only when `small` is false.
  return (
    <RuntimeButton
      small
      debounceDuration={0}
      textStyle={props.small !== false && styles.smallLabel}
      {...props}
      style={[styles.button, style]}
    />
  );
}

const tags = {
  p: { marginTop: 0, marginBottom: METRICS.gutter.xxxs },
  a: { color: Theme.primary(), textDecorationColor: Theme.primary() },
};

const styles = sheet({
  title: { fontSize: FONTS.size.L, lineHeight: moderateScale(24), color: Color.grey100 },
  description: { fontSize: FONTS.size.XS, lineHeight: moderateScale(19), color: Color.grey75 },
  larger: { fontSize: FONTS.size.S, lineHeight: moderateScale(21) },
  link: { fontFamily: FONTS.type.bold, color: Color.skyBlue125, textDecorationLine: 'underline' },
  button: { height: 'auto', paddingVertical: METRICS.gutter.xxxs, paddingHorizontal: moderateScale(10) },
  smallLabel: { fontSize: FONTS.size.S },
});
