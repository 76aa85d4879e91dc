/*
 * Shows the profile editor, where name, birthday, photo and address can be changed and a social
 * account linked or removed. Typed values lie over the stored profile until a save succeeds, and
 * are then dropped so that the stored ones show again. The main button goes through confirm, which
 * checks the name, completes the date and has askToSave put the question before anything is sent.
 * The address is saved by itself from its own page. Every save runs through one function, which
 * also stops the screen from loading the profile again.
 */
import { useEffect, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  FONTS,
  FormInputText,
  Icon,
  Image,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  showPopup,
  SimpleMenu,
  Text,
  Theme,
  ThemeFormLabel,
  useClosing,
  useInsets,
  useLoad,
  usePictureFailure,
  useScreenCalls,
  useTimer,
} from '@/components';
import { getProfile } from '@/features/account/actions';
import { CardAddAddress } from '@/features/delivery/views/CardAddAddress';
import { useSwitch } from '@/features/settings/switches';
import { transformText } from '@/languages/languageHelper';
import { AppGetCurrentPage, AppGoBack, AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearLocDelivery } from '@/store/slices/location';
import type { Thunk } from '@/store/types';
import { addressOf } from '../editing/address';
import { completedDate, isWholeDate, joinDate, splitDate, type BirthDate } from '../editing/birthDate';
import { LinkingPrompt } from '../editing/LinkingPrompt';
import { editedName, nameFault } from '../editing/name';
import { choosePhoto, cropPhoto, takePhoto, type ProfilePhoto } from '../editing/photo';
import { askToSave, saveAddress, saveProfile } from '../editing/saving';
import { mayUnbind } from '../editing/mayUnbind';
import { Dob } from '../views/Dob';

declare module '@/navigation/routes' {
  interface RouteParams {
    EDITPROFILE: { requestSocmedBindingProvider?: string; onRequestSocmedBinding?: boolean };
  }
}

/**
 * The wait between the press on the popup's button and the return of the focus to the name.
 */
const REFOCUS_DELAY = 300;

/**
 * Told by confirm when a date was begun but is not whole.
 */
const dateFault = {
  title: 'popup.title.updateProfile.partOfDate',
  desc: 'popup.desc.updateProfile.partOfDate',
} as const;

export function EditProfile({ navigation, route }: ScreenProps<'EDITPROFILE'>) {
  const isForLinking = route.params?.onRequestSocmedBinding ?? false;
  // Empty when the route names none, in which case LinkingPrompt does not start a linking by
  // itself.
  const provider = route.params?.requestSocmedBindingProvider ?? '';
  const dispatch = useAppDispatch();
  const { ask, send } = useScreenCalls();
  const profile = useAppSelector(state => state.profile);
  const canUnbind = useAppSelector(mayUnbind);
  const sellsGoods = useSwitch('NONTELCO_PURCHASE');
  // What the user has not touched follows the stored profile, which an earlier save may still change.
  const [typedName, setName] = useState<string>();
  // Stays undefined until a date field is changed, which is how confirm tells a typed date from a
  // stored one.
  const [typedDate, setBirthDate] = useState<BirthDate>();
  // The photo that the next save sends. It is cleared after a save, while the preview stays.
  const [photo, setPhoto] = useState<ProfilePhoto>();
  // Stays on show until the page closes: what is loaded after a save may be the former picture, under the same address.
  const [preview, setPreview] = useState<string>();
  // Set when a save starts, not when it succeeds, and not taken back after a failure.
  const [hasSaved, setSaved] = useState(false);
  const menu = useRef<{ open: () => void; close: () => void }>(null);
  const nameField = useRef<TextInput>(null);
  // The popup takes the focus from the field, which would call it up again.
  const refusedName = useRef('');
  // Not once the user types elsewhere.
  const refocus = useTimer(() => nameField.current?.focus());
  const unlinkLabel = transformText('ubindAccount.unbindList.remove', useLanguage());
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;

  // A whole stored birthday locks the date fields and takes precedence over anything typed.
  const hasBirthday = isWholeDate(profile.birthdate);
  const name = typedName ?? profile.name;
  // Without a stored birthday or typed parts, splitDate makes three empty texts from an empty one,
  // so the fields have values to show.
  const birthDate = (!hasBirthday && typedDate) || splitDate(profile.birthdate);
  const shown = preview ?? profile.picture;
  const [hasPictureFailed, notePictureFailure] = usePictureFailure(shown);
  const address = addressOf(profile.addressInformation);

  useEffect(() => Analytic.onLoadProfileScreen(), []);
  // Another phone may have changed it, and a save sends all of it. What is still on its way by then is older than the save.
  useLoad(getProfile(), { hasContent: true, enabled: !hasSaved });
  useClosing(() => dispatch(clearLocDelivery()));

  // Tells whether the name may be saved, and shows its fault if not. An unchanged name passes even
  // when it breaks the rules, so an old one does not block a save of other changes.
  function isNameFine() {
    const fault = name.trim() === profile.name ? undefined : nameFault(name);
    // When the screen has lost the focus, a fault still gives false, but no popup is laid over the
    // other page.
    if (!fault || !navigation.isFocused()) return !fault;
    // The blur handler skips a name that is noted here, so the same fault is not told again each
    // time the field is left. confirm calls this function directly and so still refuses it.
    refusedName.current = name;
    const onPressLeft = () => refocus.start(REFOCUS_DELAY);
    dispatch(showPopup({ ...fault, onPressLeft }));
    return false;
  }

  // Serves the camera, the gallery and the renewed cut alike. A step that gives nothing leaves the
  // former photo and preview in place.
  const pick = (step: Thunk<ProfilePhoto | undefined>) =>
    ask(step, {
      onDone(picked) {
        if (!picked) return;
        setPhoto(picked);
        setPreview(picked.preview);
      },
    });

  // onDone runs only if the step resolves with true. After a refused or unknown outcome the typed
  // values stay, ready for another try.
  function save(step: Thunk<boolean>, onDone: () => unknown) {
    setSaved(true);
    send(step, { onDone: isSaved => void (isSaved && onDone()) });
  }

  // With these gone, name and date are taken from the stored profile again. The preview is left
  // out on purpose of what is cleared, as its own rule demands.
  function forgetTyped() {
    setName(undefined);
    setBirthDate(undefined);
    setPhoto(undefined);
  }

  // The name is checked before the date, and either fault ends the attempt, so one press leads to
  // one kind of complaint. Nothing is sent here: that waits for the answer to the question.
  function confirm() {
    nameField.current?.blur();
    if (!isNameFine()) return;
    // On a phone the press leaves the focus in the date, and so the date as it was typed.
    const date = !hasBirthday && typedDate ? completedDate(typedDate) : birthDate;
    // An untouched name goes in as undefined, and the profile's name at the time of sending is
    // used in its place.
    const draft = { name: typedName, birthDate: joinDate(date), photo };
    // Compares the objects, not their contents: completedDate returns a new one, so this holds
    // whenever the user has typed in the date, even if nothing was corrected.
    if (date !== birthDate) {
      // Shows the user what will be sent: day '5', month '3' and year '2001' become '05', '03' and
      // '2001', and the draft holds '2001-03-05'.
      setBirthDate(date);
      const isBegun = Boolean(date.day || date.month || date.year);
      // A date that was emptied again does not stop the save; it joins to '--', which is not whole
      // and stays out of the form. A day alone does stop it.
      if (isBegun && !isWholeDate(draft.birthDate)) return void dispatch(showPopup(dateFault));
    }
    void dispatch(
      askToSave(draft, {
        // Sends the very draft the question was about, even if the screen has been drawn again
        // since.
        onSave: () => save(saveProfile(draft), forgetTyped),
        // Cuts the picture as it was first picked, not the earlier cut. The result only replaces
        // the photo on the screen, so saving it takes another press on the button.
        onCropAgain: ({ original }) => pick(cropPhoto(original)),
      }),
    );
  }

  // The focus check keeps a second quick press from pushing the page twice, once the first has
  // taken the focus away.
  const openAddress = () =>
    navigation.isFocused() &&
    navigation.push('DELIVERYSIM', {
      addressFromNavigate: address,
      isChangeProfileAddress: true,
      // Closes the address page only if it is still the current one, since the user may have left
      // it during the save. forgetTyped is not run, so a name or date typed in the editor outlives
      // a saved address.
      onSaveAddress: changed => save(saveAddress(changed), () => AppGetCurrentPage() === 'DELIVERYSIM' && AppGoBack()),
    });

  function openUnbinding() {
    Analytic.onClickTrashUnbind();
    AppRoutePush('UNBINDLIST');
  }

  return (
    <KeyboardSafeView testID="screen-EditProfile" style={styles.page}>
      <View style={styles.bar}>
        <NavBar white title="navbar.editProfile" onPressLeft={navigation.goBack} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.banner}>
          <Image source="imgWave" style={styles.wave} />
          <Pressable
            testID="EditPhoto"
            onPress={() => {
              Analytic.onClickEditPhoto();
              menu.current?.open();
            }}
            style={styles.photo}
          >
            <Image
              source={shown && !hasPictureFailed ? { uri: shown } : 'profileCover'}
              onError={notePictureFailure}
              style={styles.avatar}
            />
            <Text bold color={Color.skyBlue125} text="button.profile.editPhoto" />
          </Pressable>
        </View>
        <View style={styles.form}>
          <FormInputText
            refCode={nameField}
            testID="ProfileNameInput"
            label="form.label.name"
            value={name}
            maxLength={Math.max(30, name.length)}
            onChangeText={typed => setName(editedName(typed, name))}
            onBlur={() => refusedName.current === name || isNameFine()}
            containerStyle={styles.belowLabel}
          />
          {!!profile.email && (
            <View style={[styles.email, styles.belowLabel]}>
              <FormInputText
                testID="ProfileEmail"
                type="email"
                label="form.label.email"
                value={profile.email}
                editable={false}
                containerStyle={styles.emailField}
              />
              {canUnbind && (
                <Pressable testID="UnlinkEmail" accessibilityLabel={unlinkLabel} onPress={openUnbinding}>
                  <Icon name="kv-delete" size={FONTS.size.XL} color={Color.grey75} />
                </Pressable>
              )}
            </View>
          )}
          <Dob
            xDay={birthDate.day}
            xMonth={birthDate.month}
            xYear={birthDate.year}
            editable={!hasBirthday}
            onChange={typed => {
              refocus.stop();
              setBirthDate(typed);
            }}
          />
          {profile.isActivated && sellsGoods && (
            <View style={styles.address}>
              <Text caption md color={ThemeFormLabel.active} text="paymentConfirmation.label.address" />
              <CardAddAddress data={address} onPress={openAddress} />
            </View>
          )}
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>
        <Button name="UpdateProfile" title="button.updateProfile" onPress={confirm} />
      </View>
      <SimpleMenu
        ref={menu}
        menus={[
          { title: 'editProfile.photo.takeFromCamera', action: () => pick(takePhoto()) },
          { title: 'editProfile.photo.takeFromGallery', action: () => pick(choosePhoto()) },
        ]}
      />
      <LinkingPrompt isForLinking={isForLinking} provider={provider} />
    </KeyboardSafeView>
  );
}

const { xs, s, m } = METRICS.gutter;
const AVATAR = moderateScale(96);
/**
 * The photo's top margin is this less half the avatar, which puts the avatar's middle on the
 * wave's lower edge: 96 - 48 = 48 before scaling. Changing either size keeps that.
 */
const WAVE = moderateScale(96);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  bar: { backgroundColor: Theme.primary() },
  content: { paddingBottom: m },
  banner: { alignItems: 'center' },
  wave: { position: 'absolute', top: 0, left: 0, right: 0, height: WAVE, backgroundColor: Theme.primary() },
  photo: { alignItems: 'center', gap: xs, marginTop: WAVE - AVATAR / 2 },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, borderWidth: 3, borderColor: Color.white },
  form: { gap: m, padding: m },
  // Its label floats above the field.
  belowLabel: { marginTop: moderateScale(14) },
  email: { flexDirection: 'row', alignItems: 'center', gap: s },
  emailField: { flex: 1 },
  address: { gap: xs },
  footer: { paddingTop: s, paddingHorizontal: m, backgroundColor: Color.white },
});
