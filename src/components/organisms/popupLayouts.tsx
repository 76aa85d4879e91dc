/*
 * Lays out the inside of a popup in three ways: text beside a corner picture, an HTTP error, and a
 * centred column that can fill the screen. Each layout takes the popup's options and its
 * `answers`, and passes both on to the shared title, description, picture and button parts. The
 * options decide what is drawn, while presses go to `answers` and not straight to the popup's own
 * callbacks. Text scrolls and the buttons stay outside the scrolling area, so a long text can't
 * push them out of reach.
 */
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { RuntimeText } from '@/components/controls/Text';
import { Color, FONTS, METRICS, moderateScale, sheet, width } from '@/components/theme';
import { PopupButton, PopupCloseIcon, PopupDescription, PopupPicture, PopupTitle, type PopupView } from './popupParts';
import { isAcknowledged, isThrottled } from './popupRules';

/**
 * The left button is drawn unconditionally, since `isHideLeftButton` is not read here.
 * `onPressRight` only decides whether there is a right button; the press itself goes to
 * `answers.right`. `size` comes before the popup's own style, so the popup can override it.
 */
function ButtonColumn({ popup, answers, size }: PopupView & { size: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.buttons, popup.buttonContainerStyle]}>
      <PopupButton
        name={popup.objectIdLeftButton}
        title={popup.leftButtonTitle}
        translate={popup.leftButtonTitleTransparent}
        onPress={answers.left}
        style={[size, popup.leftButtonStyle]}
      />
      {!!popup.onPressRight && (
        <PopupButton
          transparent
          name={popup.objectIdRightButton}
          title={popup.rightButtonTitle}
          translate={popup.rightButtonTitleTransparent}
          onPress={answers.right}
          style={[size, popup.rightButtonStyle]}
        />
      )}
    </View>
  );
}

function CornerPicture({ popup }: PopupView) {
  return (
    <View style={[styles.corner, popup.imageContainerStyle]}>
      <PopupPicture popup={popup} />
    </View>
  );
}

/**
 * The title is drawn once, in one of two places. With `isTitleFull` it spans both columns and
 * stays put above the row; otherwise it shares the text column and scrolls away with the
 * description.
 */
export function SidePictureLayout(view: PopupView) {
  const { popup } = view;
  return (
    <View style={[styles.content, popup.contentContainerStyle]}>
      {popup.isTitleFull && <PopupTitle {...view} style={styles.fullTitle} />}
      <View style={styles.row}>
        <View style={styles.textColumn}>
          <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.texts}>
            {!popup.isTitleFull && <PopupTitle {...view} />}
            <PopupDescription {...view} />
          </ScrollView>
          <ButtonColumn {...view} size={styles.sideButton} />
        </View>
        <CornerPicture {...view} />
      </View>
    </View>
  );
}

/**
 * A throttled error gets its own pair of buttons, to go back or to stay, whatever `onPressRight`
 * says; other codes get the usual column. `refreshes` changes only the label of the first button,
 * which calls `answers.goBack` either way. It is taken out of the props here so that `view` holds
 * just what the parts expect. The close icon shows only for codes that `isAcknowledged` accepts.
 */
export function HttpErrorLayout({ refreshes, ...view }: PopupView & { refreshes: boolean }) {
  const { popup, answers } = view;
  return (
    <View style={[styles.content, popup.contentContainerStyle]}>
      <View style={styles.header}>
        <PopupTitle {...view} />
        {isAcknowledged(popup.httpErrorCode) && <PopupCloseIcon {...view} />}
      </View>
      <ScrollView bounces={false}>
        <PopupDescription {...view} />
      </ScrollView>
      <View style={styles.foot}>
        {isThrottled(popup.httpErrorCode) ? (
          <View style={[styles.buttons, popup.buttonContainerStyle]}>
            <PopupButton
              name={popup.objectIdLeftButton}
              title={refreshes ? 'errorHTTP.error429.button' : 'errorHTTP.error429.back'}
              onPress={answers.goBack}
              style={styles.errorButton}
            />
            <PopupButton
              transparent
              name={popup.objectIdRightButton}
              title="errorHTTP.error429.stay"
              onPress={answers.stay}
              style={styles.errorButton}
            />
          </View>
        ) : (
          <ButtonColumn {...view} size={styles.errorButton} />
        )}
        <CornerPicture {...view} />
      </View>
    </View>
  );
}

/**
 * `isFullScreen` stretches the content, centres it vertically, enlarges the texts and limits the
 * picture's width; otherwise the popup is as high as its content and its buttons are small.
 * `hideDesc` gives way to `_renderer`: with both set, the description is still drawn. The close
 * icon floats over the scrolling area, so with `withIconClose` the picture area keeps a least
 * height and the text starts below the icon even when there is no picture.
 */
export function CentredLayout(view: PopupView) {
  const { popup, answers } = view;
  const { isFullScreen, _renderer, footerView } = popup;
  // The footer doesn't count: with the left button hidden and no `onPressRight`, a footer alone
  // gets no margin or gap from `styles.buttons`.
  const hasButtons = !popup.isHideLeftButton || !!popup.onPressRight;

  return (
    <View style={[styles.content, isFullScreen && styles.fill, popup.contentContainerStyle]}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.texts, isFullScreen && styles.middle]}
      >
        <View style={[styles.pictureArea, popup.withIconClose && styles.besideClose, popup.imageContainerStyle]}>
          <PopupPicture popup={popup} width={isFullScreen ? width - moderateScale(132) : undefined} />
        </View>
        <RuntimeText
          caption
          md
          center
          color={Color.grey75}
          translate={popup.aboveTitleTranslate}
          style={popup.aboveTitleStyle}
        >
          {popup.aboveTitle}
        </RuntimeText>
        {!popup.hideTitle && <PopupTitle {...view} style={[styles.centred, isFullScreen && styles.largeTitle]} />}
        {popup.belowTitle}
        {(!popup.hideDesc || !!_renderer) && (
          <PopupDescription {...view} style={[styles.centred, isFullScreen && styles.largeDescription]} />
        )}
        {popup.content}
      </ScrollView>
      {popup.withIconClose && (
        <View style={styles.close}>
          <PopupCloseIcon {...view} />
        </View>
      )}
      <View style={hasButtons && styles.buttons}>
        {!popup.isHideLeftButton && (
          <PopupButton
            small={!isFullScreen}
            transparent={popup.topTransparent}
            title={popup.leftButtonTitle}
            translate={popup.leftButtonTitleTransparent}
            onPress={answers.left}
            style={[styles.wideButton, popup.topBtnStyles]}
          />
        )}
        {!!popup.onPressRight && (
          <PopupButton
            small={!isFullScreen}
            transparent={popup.bottomTransparent}
            title={popup.rightButtonTitle}
            translate={popup.rightButtonTitleTransparent}
            onPress={answers.right}
            style={[styles.wideButton, popup.bottomBtnStyles]}
          />
        )}
        {typeof footerView === 'function' && footerView()}
      </View>
    </View>
  );
}

const { gutter } = METRICS;
/**
 * Shared by the content's padding and the close icon's offset, so that the icon sits in the corner
 * of the padded area.
 */
const EDGE = moderateScale(20);

/**
 * `flexShrink` on the content and the row matters: React Native doesn't shrink views by default,
 * and without it a long text would overflow instead of scrolling. `middle` uses `flexGrow`, so a
 * short text is centred and a long one can still scroll. A side button is half the screen wide but
 * never wider than its column. Buttons have a least height, not a fixed one, which leaves room for
 * a label that wraps.
 */
const styles = sheet({
  content: { flexShrink: 1, padding: EDGE },
  fill: { flex: 1 },
  row: { flexDirection: 'row', flexShrink: 1, gap: gutter.xs },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: gutter.s, marginBottom: gutter.xs },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  textColumn: { flex: 1 },
  texts: { gap: gutter.xs },
  middle: { flexGrow: 1, justifyContent: 'center' },
  corner: { alignSelf: 'flex-end' },
  pictureArea: { alignItems: 'center' },
  besideClose: { minHeight: moderateScale(22) },
  close: { position: 'absolute', top: EDGE, right: EDGE },
  fullTitle: { flexShrink: 0, marginBottom: gutter.xs },
  centred: { textAlign: 'center' },
  largeTitle: { marginTop: gutter.s, fontSize: FONTS.size.XXL, lineHeight: moderateScale(31) },
  largeDescription: { fontSize: FONTS.size.M, lineHeight: moderateScale(24), color: Color.grey100 },
  buttons: { gap: gutter.xs, marginTop: gutter.s },
  sideButton: { width: width / 2, maxWidth: '100%', minHeight: moderateScale(40) },
  errorButton: { width: moderateScale(142), minHeight: moderateScale(36) },
  wideButton: { minHeight: moderateScale(50) },
});
