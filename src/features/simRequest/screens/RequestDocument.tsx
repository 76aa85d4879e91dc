import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  useClosing,
  useInsets,
  useScreenCalls,
} from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setNoNIK } from '@/store/slices/simcard';
import { FORM_DATA } from '@/utils/constants';
import { submitDataRequestSIMCard } from '../actions';
import { discardDocumentPhotos } from '../capture/photos';
import { canSend, documentsOf, NIK_LENGTH, photosFor, type GuideType, type Reason } from '../documents/form';
import { PhotoGuide } from '../documents/PhotoGuide';
import { fileTicket, isTicketOpen } from '../documents/ticket';
import { CardDisclaimer } from '../views/CardDisclaimer';
import { CardInputKTP } from '../views/CardInputKTP';
import { CardReason } from '../views/CardReason';
import { CardTakePhoto } from '../views/CardTakePhoto';

declare module '@/navigation/routes' {
  interface RouteParams {
    REQUESTDOCUMENT: { typeRequest?: Reason };
  }
}

export function RequestDocument({ navigation }: ScreenProps<'REQUESTDOCUMENT'>) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(state => state.profile.id);
  const name = useAppSelector(state => state.profile.name);
  const email = useAppSelector(state => state.profile.email);
  const photos = {
    KTP: useAppSelector(state => state.simcard.imgKTP?.uri ?? ''),
    SELFIE: useAppSelector(state => state.simcard.imgSelfieWithKTP?.uri ?? ''),
    SIM: useAppSelector(state => state.simcard.imgSIM?.uri ?? ''),
  };
  const hasTicket = useAppSelector(isTicketOpen);
  // Also what is typed stands in the store, or a second scan of the same number would change nothing.
  const NIK = useAppSelector(state => state.simcard.nik);
  const [isMarked, setMarked] = useState(false);
  const [reason, setReason] = useState<Reason>();
  const [agree, setAgree] = useState(false);
  const [guide, setGuide] = useState<{ guideType: GuideType; visible: boolean }>({ guideType: 'KTP', visible: false });
  const { commit, send } = useScreenCalls();
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;

  useEffect(() => void Analytic.onLoadInformationDetailChangeSimCard(), []);
  useClosing(() => void dispatch(discardDocumentPhotos()));

  const isShort = NIK.length < NIK_LENGTH;
  // The way to the scan leaves the field empty, which then fills itself.
  const invalidNIK = isMarked && isShort;
  const form = { NIK, invalidNIK, reason, agree, photos };
  const closeGuide = () => setGuide({ ...guide, visible: false });

  function openGuide(guideType: GuideType) {
    Keyboard.dismiss();
    setGuide({ guideType, visible: true });
  }

  function openCamera() {
    const { guideType } = guide;
    closeGuide();
    if (guideType === 'SELFIE') AppRouteNavigate('SELFIEFOTOKTP', { guideType });
    else AppRouteNavigate('TAKEPHOTOSQUARE', { guideType });
  }

  function submitTicket() {
    send(fileTicket(submitTicket));
  }

  function sendDocuments() {
    Keyboard.dismiss();
    // On a phone the field keeps its focus through this press, and so is still unchecked.
    if (isShort) return setMarked(true);
    if (hasTicket) return submitTicket();
    commit(submitDataRequestSIMCard({ type: FORM_DATA, body: documentsOf(form, { id, email }) }), {
      onDone: () => AppRouteNavigate('OTPREQUESTSIM', { onSuccessOTP: submitTicket }),
    });
  }

  return (
    <KeyboardSafeView testID="screen-RequestDocument" style={styles.screen}>
      <NavBar title="requestSimCard.navbar.changeSim" onPressLeft={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <Text
          h3
          role="heading"
          text="requestSimCard.activeUser.inputDocument"
          params={{ name }}
          style={styles.heading}
        />
        <CardReason reason={reason} onChoose={setReason} />
        <CardInputKTP
          value={NIK}
          isInvalid={invalidNIK}
          onChangeText={text => dispatch(setNoNIK(text.replace(/\D/g, '').slice(0, NIK_LENGTH)))}
          onBlur={() => setMarked(isShort)}
          onScan={() => AppRouteNavigate('SCANKTP')}
        />
        {photosFor(reason).map(kind => (
          <CardTakePhoto key={kind} kind={kind} uri={photos[kind]} onPress={() => openGuide(kind)} />
        ))}
        <CardDisclaimer agree={agree} onToggle={() => setAgree(!agree)} />
        <View style={styles.send}>
          <Text caption lg color={Color.grey100} text="requestSimCard.activeUser.buyingPaused" style={styles.note} />
          <Button
            name="SendReSimBtn"
            title="requestSimCard.button.send"
            disabled={!canSend(form)}
            onPress={sendDocuments}
          />
        </View>
      </ScrollView>
      <PhotoGuide {...guide} onPress={openCamera} onClose={closeGuide} />
    </KeyboardSafeView>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { backgroundColor: Color.grey15 },
  content: { gap: moderateScale(12), paddingHorizontal: gutter.s },
  heading: { marginVertical: gutter.xs, lineHeight: moderateScale(28) },
  send: { gap: moderateScale(12), marginTop: gutter.xs },
  note: { lineHeight: moderateScale(19) },
});
