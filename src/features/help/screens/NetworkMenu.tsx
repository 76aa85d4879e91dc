import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  FONTS,
  Html,
  Loaded,
  METRICS,
  ModalWebView,
  moderateScale,
  NavBar,
  Pressable,
  ProfileMenuItem,
  ScrollView,
  sheet,
  showPopup,
  Text,
  Theme,
  useLoad,
  useScreenCalls,
} from '@/components';
import { hasMeterPermissions } from '@/features/account/networkMonitoring';
import { transformText } from '@/languages/languageHelper';
import { showSystemDialog } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { isWebAddress } from '@/utils/addresses';
import { changeMonitoring, getInfoNetworkPage, resumeMonitoring } from '../speedTest/monitoring';
import { popups } from '../speedTest/popups';

export function NetworkMenu({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const content = useAppSelector(state => state.network.content);
  const { ask } = useScreenCalls();
  // Another load would start the meter, which may ask for the phone's permissions.
  const known = useLoad(resumeMonitoring(), { renews: false });
  const page = useLoad(getInfoNetworkPage(), { isGiven: !!content, hasContent: content !== null });
  const [chosen, setChosen] = useState<boolean>();
  const [showsTerms, setShowsTerms] = useState(false);
  const isOn = chosen ?? known.data ?? false;
  const label = content?.title[language];
  const terms = content?.tnc[language];

  useEffect(() => void Analytic.onLoadNmPage(), []);

  const change = (next: boolean) =>
    ask(changeMonitoring(next), {
      onDone: setChosen,
      onFail: failure => void explain(failure, next),
    });

  async function explain(failure: unknown, isStart: boolean) {
    const isPermitted = !isStart || (await hasMeterPermissions().catch(() => true));
    if (!navigation.isFocused()) return;
    const failed = {
      title: 'popup.title.monitorNetwork',
      desc: 'popup.desc.monitorNetwork',
      leftButtonTitle: 'popup.button.tryAgain',
    } as const;
    dispatch(
      showPopup({ cause: 'switch of the monitoring', failure, ...(isPermitted ? failed : popups.permission()) }),
    );
  }

  function request(next: boolean) {
    if (!next) return change(false);
    showSystemDialog({
      title: transformText('networkMonitor.bgLocationAccess', language),
      message: transformText('networkMonitor.bgLocationDesc', language),
      buttons: [{ text: 'Cancel' }, { text: 'Ok', onPress: () => navigation.isFocused() && change(true) }],
    });
  }

  function toggleTerms() {
    setShowsTerms(!showsTerms);
    Analytic.onOpenTncNmPage(isOn);
  }

  function goBack() {
    Analytic.onCloseNmPage(isOn);
    navigation.goBack();
  }

  return (
    <View testID="screen-NetworkMonitoring" style={styles.page}>
      <NavBar white title="navbar.network" style={styles.bar} onPressLeft={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <ProfileMenuItem
            toggleType
            {...(label ? ({ title: label, translate: false } as const) : { title: 'networkMonitor.menuTitle' })}
            iconLeft="kv-signal"
            isUnderline={false}
            defaultToggleValue={isOn}
            onChange={request}
          />
        </View>
        <Loaded load={page}>
          <Html html={content?.desc[language]} baseStyle={styles.text} />
          {isWebAddress(terms) && (
            <Pressable testID="NetworkTerms" onPress={toggleTerms} style={styles.link}>
              <Text color={Theme.primary(125)} text="text.networkTermCondition" style={styles.linkText} />
            </Pressable>
          )}
        </Loaded>
      </ScrollView>
      <ModalWebView modalVisible={showsTerms} uri={isWebAddress(terms) ? terms : ''} onRequestClose={toggleTerms} />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  bar: { backgroundColor: Theme.primary() },
  content: { gap: s, padding: m },
  card: { borderWidth: 1, borderColor: Color.grey25, borderRadius: moderateScale(16) },
  text: { fontSize: FONTS.size.S, lineHeight: moderateScale(22), fontFamily: FONTS.type.regular, color: Color.grey75 },
  link: { alignSelf: 'flex-start', paddingVertical: xs },
  linkText: { textDecorationLine: 'underline' },
});
