import { View } from 'react-native';
import {
  Button,
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  showPopup,
  Text,
  Theme,
  useInsets,
  useNow,
  useScreenCalls,
  width,
} from '@/components';
import { canOpenLink, copyText, showSystemMessage } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useLanguage } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { safeOpenBrowser } from '@/utils/webPages';
import { timeAgo } from '@/utils/dates';
import { handleAsync } from '@/utils/values';

type VoucherMessage = Partial<Record<'title' | 'date' | 'desc' | 'voucherCode' | 'partnerUrl', string>>;

declare module '@/navigation/routes' {
  interface RouteParams {
    VOUCHERINBOXDETAIL: { voucherInboxParams: VoucherMessage };
  }
}

async function copy(code: string) {
  if (await copyText(code)) showSystemMessage('Copied to clipboard');
}

const openPartner =
  (address: string): Thunk =>
  async dispatch => {
    const [canOpen] = isWebAddress(address) ? await handleAsync(canOpenLink(address)) : [];
    if (canOpen) return safeOpenBrowser(address);
    dispatch(
      showPopup({
        title: 'popup.title.errorVoucher',
        desc: 'popup.desc.urlNotValid',
      }),
    );
  };

export function VoucherInboxDetail({ navigation, route }: ScreenProps<'VOUCHERINBOXDETAIL'>) {
  const language = useLanguage();
  const now = useNow();
  const { send } = useScreenCalls();
  const { bottom: paddingBottom } = useInsets();
  const given: unknown = route.params?.voucherInboxParams;
  const { title, date, desc, voucherCode, partnerUrl } = (
    typeof given === 'object' && given ? given : {}
  ) as VoucherMessage;

  return (
    <View testID="screen-VoucherInboxDetail" style={styles.page}>
      <NavBar title="navbar.notification" onPressLeft={() => navigation.goBack()} />
      <View style={styles.body}>
        <Image source="imgVoucherInbox" resizeMode="contain" contentPosition="bottom right" style={styles.picture} />
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <Text translate={false} lg bold role="heading" style={styles.title}>
              {title ?? ''}
            </Text>
            {Boolean(date) && (
              <Text translate={false} caption md color={Color.grey75} style={styles.date}>
                {timeAgo(date, language, now)}
              </Text>
            )}
          </View>
          <Text translate={false} style={styles.desc}>
            {desc ?? ''}
          </Text>
          {Boolean(voucherCode) && (
            <View style={styles.code}>
              <View style={styles.title}>
                <Text caption lg color={Color.grey75} text="text.voucherCode" />
                <Text translate={false} lg bold>
                  {voucherCode}
                </Text>
              </View>
              <Pressable name="CopyVoucherCode" spoken="text.copy" onPress={() => copy(String(voucherCode))}>
                <Icon name="kv-copy" size={moderateScale(24)} color={Theme.primary()} />
              </Pressable>
            </View>
          )}
        </ScrollView>
      </View>
      {Boolean(partnerUrl) && (
        <View style={[styles.footer, { paddingBottom: Math.max(s, paddingBottom) }]}>
          <Button name="UseVoucher" title="button.useReward2" onPress={() => send(openPartner(String(partnerUrl)))} />
        </View>
      )}
    </View>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  body: { flex: 1 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: '100%', height: moderateScale(295) },
  content: { gap: s, padding: m },
  heading: { flexDirection: 'row', gap: s },
  title: { flex: 1 },
  date: { textAlign: 'right', width: width * 0.255 },
  desc: { width: width * 0.68, lineHeight: moderateScale(21) },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s,
    padding: m,
    borderRadius: moderateScale(12),
    backgroundColor: Theme.light,
    ...METRICS.dynamicShadow(2),
  },
  footer: { paddingTop: s, paddingHorizontal: m, backgroundColor: Theme.light },
});
