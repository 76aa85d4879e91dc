/*
 * Opens the app's sheets, menu, photo preview, centred card, loader and toasts from buttons.
 * Sheets rendered here follow one local string, so opening one replaces another; the menu is
 * opened through its ref, and the loader, popup and toasts go through the store. One trigger
 * stacks a toast, a popup and a sheet to show which lies on top.
 */
import { Asset } from 'expo-asset';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ModalCenter } from '@/components/organisms/ModalCenter';
import { ModalFilter } from '@/components/organisms/ModalFilter';
import { PopupImagePreview } from '@/components/organisms/PopupImagePreview';
import { SimpleMenu, type SimpleMenuHandle } from '@/components/organisms/SimpleMenu';
import { ToastConnection } from '@/components/organisms/ToastConnection';
import { moderateScale, sheet } from '@/components/theme';
import { ImageRegistry } from '@/components/theme/pictures';
import { useAppDispatch } from '@/store/hooks';
import { setLoading } from '@/store/slices/modal';
import { setDefaultPopup } from '@/store/slices/popup';
import { showToast, type ToastRequest } from '@/store/slices/toast';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';

/**
 * One entry is marked new and one has a long name, to show the badge and the wrapping. Names serve
 * as values, so they must be unique.
 */
const sections = [
  { name: 'Komik', icon: 'kv-general', is_new: true },
  { name: 'Podcast', icon: 'kv-address' },
  { name: 'Film dan serial pilihan minggu ini buat kamu', icon: 'kv-ambil-sim' },
];
/**
 * Gives "Bab 1" to "Bab 30", enough rows to make the list scroll. They have no icon, although
 * listKey names a field for one.
 */
const chapters = Array.from({ length: 30 }, (_, index) => ({ name: `Bab ${index + 1}` }));
const listKey = { keyDisplay: 'name', keyValue: 'name', keyImage: 'icon', keyTestId: 'name' };

/**
 * The preview takes addresses, so each bundled picture is resolved to its URI through expo-asset.
 * The const assertion keeps the keys literal, as indexing the registry requires.
 */
const photos = () =>
  (['img-send-gift', 'img-popup-hore', 'img-popup-timeout'] as const).map(key => ({
    fullImage: Asset.fromModule(ImageRegistry[key]).uri,
  }));

/**
 * Defaults under every toast on this page. Titles and descriptions are treated as translation keys
 * unless a request says otherwise.
 */
const notice: ToastRequest = { translate: true, descTranslate: true, duration: 3000, iconLeft: 'kv-info' };
const both: ToastRequest = { title: 'popup.title.default', desc: 'popup.desc.default' };

export function Sheets() {
  const dispatch = useAppDispatch();
  const menu = useRef<SimpleMenuHandle>(null);
  const [shown, setShown] = useState('');
  // Shared by both filters: after picking "Bab 3" in the chapters, no section matches the value.
  const [value, setValue] = useState('Komik');
  const close = () => setShown('');
  // The request is spread last, so a duration of 60,000 replaces the default 3,000.
  const toast = (request: ToastRequest) => dispatch(showToast({ ...notice, ...request }));
  const filter = { title: 'Pilih kategori', translateTitle: false, listKey, value, onRequestClose: close } as const;

  // Turns the loader on and off again after 2.5 seconds. The timer is not tied to the page, so the
  // loader still goes away if the page is left in the meantime.
  function load() {
    dispatch(setLoading(true));
    setTimeout(() => dispatch(setLoading(false)), 2500);
  }

  // Asked for from the top down, so that only their levels can bring them into order.
  function showAll() {
    // Lasts a minute instead of three seconds, so it is still showing when the popup and the sheet
    // arrive.
    toast({ ...both, showClose: true, duration: 60_000, bottom: 320 });
    dispatch(setDefaultPopup());
    // The short delay lets the popup's dispatch go first, so the sheet is the last to be asked
    // for.
    setTimeout(() => setShown('chapters'), 100);
  }

  // Choosing a filter row only stores its name; hiding the sheet is left to onRequestClose.
  return (
    <>
      <Triggers
        title="Sheets"
        actions={{
          filter: () => setShown('filter'),
          chapters: () => setShown('chapters'),
          // The ref is null until the menu has mounted, and a press then does nothing.
          menu: () => menu.current?.open(),
          photos: () => setShown('photos'),
          card: () => setShown('card'),
          loading: load,
          stacked: showAll,
        }}
      />
      <Triggers
        title="Toasts"
        actions={{
          title: () => toast({ title: 'connection.connected' }),
          description: () => toast({ desc: 'connection.lost' }),
          multiline: () => toast({ ...both, multiline: true, isFull: true, showClose: true }),
        }}
      />
      <Specimen bare title="Connection">
        {[{ type: 'none' }, { type: 'no-inet' }, { isConnected: true }].map((state, index) => (
          <View key={index} style={styles.bar}>
            <ToastConnection isShow {...state} />
          </View>
        ))}
      </Specimen>

      <ModalFilter {...filter} visible={shown === 'filter'} data={sections} setValue={({ name }) => setValue(name)} />
      <ModalFilter
        {...filter}
        visible={shown === 'chapters'}
        isChecklist={false}
        data={chapters}
        setValue={({ name }) => setValue(name)}
      />
      <SimpleMenu
        ref={menu}
        menus={[{ title: 'editProfile.photo.takeFromCamera' }, { title: 'editProfile.photo.takeFromGallery' }]}
      />
      <PopupImagePreview visible={shown === 'photos'} data={photos()} defaultIndex={2} onPress={close} />
      <ModalCenter
        visible={shown === 'card'}
        isLocalImage
        img="img-popup-referral-redeem"
        translateTitle
        translateDesc
        translateButton
        title="popup.title.rating"
        desc="popup.desc.rating"
        titleButton="button.ok"
        onPressButton={close}
        onRequestClose={close}
      />
    </>
  );
}

const styles = sheet({ bar: { marginTop: moderateScale(10) } });
