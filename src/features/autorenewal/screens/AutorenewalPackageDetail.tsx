import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, FONTS, Html, moderateScale, NavBar, sheet, Theme, useErrand, useScreenCalls } from '@/components';
import { validityText } from '@/features/catalogue/displayTexts';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { AutorenewalItem } from '@/store/slices/autorenewal';
import { formatToRupiah } from '@/utils/numbers';
import { latestOf, reportOf } from '../records';
import { subscribe } from '../steps';
import { PackageDetail } from '../views/PackageDetail';

declare module '@/navigation/routes' {
  interface RouteParams {
    AUTORENEWALPACKAGEDETAIL: { selectedItem: AutorenewalItem; isAutoSelect?: boolean };
  }
}

export function AutorenewalPackageDetail({ navigation, route }: ScreenProps<'AUTORENEWALPACKAGEDETAIL'>) {
  const chosen = route.params?.selectedItem as AutorenewalItem | undefined;
  // The server refuses a price that has changed, and the lists are loaded anew then.
  const item = useAppSelector(({ autorenewal }) => chosen && latestOf(chosen, autorenewal)) ?? chosen;
  const language = useLanguage();
  const { send } = useScreenCalls();
  useErrand(route.params);

  const report = useEffectEvent(() => item && Analytic.onAutoRenewalDetailScreen(reportOf(item)));
  useEffect(() => void report(), []);

  const displayValidity = item?.type === 'package' ? item.displayValidity : undefined;
  return (
    <View testID="screen-AutorenewalPackageDetail" style={styles.page}>
      <View style={styles.bar}>
        <NavBar
          white
          title="autorenewal.navbar.packageDetail"
          onPressLeft={() => navigation.canGoBack() && navigation.goBack()}
        />
      </View>
      {item && (
        <>
          <PackageDetail>
            <PackageDetail.Banner imageSrc={{ uri: item.image }} />
            <PackageDetail.Header
              titleLabel="autorenewal.packageDetail.label.packageType"
              title={`${item.title} | ${formatToRupiah(item.price)}`}
              details={[
                {
                  label: 'autorenewal.packageDetail.label.validity',
                  value: validityText({ validity: item.validity, displayValidity }, language),
                },
                { label: 'autorenewal.packageDetail.label.quotaType', value: item.quotaType, translate: true },
              ]}
            />
            <PackageDetail.Body>
              <Html html={item.autorenewalDescription[language]} baseStyle={styles.prose} tagsStyles={headings} />
            </PackageDetail.Body>
          </PackageDetail>
          <PackageDetail.Button
            name="subscribe-button"
            title="autorenewal.packageDetail.button.subscribe"
            onPress={() => send(subscribe(item))}
          />
        </>
      )}
    </View>
  );
}

const headings = {
  h2: { fontSize: FONTS.size.XL },
  h3: { fontSize: FONTS.size.L },
  h4: { fontSize: FONTS.size.M },
};

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  prose: { lineHeight: moderateScale(21), color: Color.grey100 },
});
