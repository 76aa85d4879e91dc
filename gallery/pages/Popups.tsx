/*
 * Opens the app's popup in its various layouts, picture types and HTTP error forms. No popup is
 * rendered here: each button dispatches a request to the popup slice, and whatever listens to that
 * slice draws it. The request constants build on one another by spreading, and the page's one
 * piece of state lists the confirmations given in the two-step question.
 */
import { useState } from 'react';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { popupPictures } from '@/components/organisms/popupPictures';
import { moderateScale, sheet } from '@/components/theme';
import { useAppDispatch } from '@/store/hooks';
import { setPopUp, setPopUpErrorHTTP, type PopupRequest } from '@/store/slices/popup';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';

/**
 * Base for the side and centred layouts and for the two-step question, so a change here reaches
 * them all.
 */
const question: PopupRequest = {
  type: 'rating',
  title: 'popup.title.rating',
  desc: 'popup.desc.rating',
  leftButtonTitle: 'button.rate',
  rightButtonTitle: 'button.later2',
  onPressRight: () => {},
};
const centred = { ...question, variant: 2, withIconClose: true };
/**
 * Meant to be spread last, so its text and left button title win while the title and right button
 * of the base request stay. The repeated sentence comes to roughly a thousand characters.
 */
const long: PopupRequest = {
  translate: false,
  desc: 'Kuota utama berlaku 30 hari di semua jaringan dan bisa dipakai 24 jam. '.repeat(14),
  leftButtonTitle: 'Lanjutkan ke Halaman Pembayaran',
  leftButtonTitleTransparent: false,
};

/**
 * Each key becomes a trigger's name and each value the request it sends. The empty one goes out as
 * isShow alone, which leaves everything else to the popup's defaults.
 */
const layouts: Record<string, PopupRequest> = {
  generic: {},
  side: question,
  'full title': { ...question, isTitleFull: true },
  'no picture': { ...question, isHideImage: true },
  html: { isDescHtml: true, desc: '<p>Baca <b>dulu</b> <a href="https://example.com">ketentuannya</a>, ya.</p>' },
  'side, long': { ...question, ...long },
  centred: { ...centred, aboveTitle: 'Kelvo', aboveTitleTranslate: false },
  'centred, long': { ...centred, ...long },
  'full screen': { ...centred, isFullScreen: true },
};

export function Popups() {
  const dispatch = useAppDispatch();
  const [confirmed, setConfirmed] = useState<string[]>([]);
  const show = (request: PopupRequest) => dispatch(setPopUp({ isShow: true, ...request }));
  // Appends through an updater because the second confirmation runs from a closure made before the
  // first was recorded. Reading the list directly there could drop "first".
  const confirm = (step: string) => setConfirmed(steps => [...steps, step]);

  // Left on the first popup records "first" and opens a second one, whose left button records
  // "second", giving "Confirmed: first, second". The list is not cleared, so another full run
  // appends both again.
  function askTwice() {
    const onPressLeft = () => {
      confirm('first');
      // Dispatched from inside the first popup's press handler. A close that ran after this
      // handler could hide the second question again.
      show({ ...question, type: 'voucher', onPressLeft: () => confirm('second') });
    };
    show({ ...question, onPressLeft });
  }

  // The statuses become object keys, and JavaScript lists integer-like keys in ascending order, so
  // 403 comes before 429 although it is written later. The action still receives the status as a
  // number.
  return (
    <>
      <Triggers
        title="Layouts"
        actions={Object.fromEntries(Object.entries(layouts).map(([name, request]) => [name, () => show(request)]))}
      />
      <Triggers
        title="HTTP errors"
        actions={Object.fromEntries(
          [429, 500, 502, 403, 404].map(status => [status, () => dispatch(setPopUpErrorHTTP(status))]),
        )}
      />
      <Triggers title={`Confirmed: ${confirmed.join(', ') || 'nothing'}`} actions={{ 'ask twice': askTwice }} />
      <Specimen row title="Types">
        {Object.entries(popupPictures).map(([type, picture]) => (
          <Pressable key={type} onPress={() => show({ type })} style={styles.type}>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
            <Text caption sm center translate={false}>
              {type}
            </Text>
          </Pressable>
        ))}
      </Specimen>
    </>
  );
}

const styles = sheet({
  type: { alignSelf: 'flex-start', width: moderateScale(76) },
  picture: { width: moderateScale(76), height: moderateScale(64) },
});
