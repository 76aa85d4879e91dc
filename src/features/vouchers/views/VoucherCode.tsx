import { View } from 'react-native';
import { Color, METRICS, NavBar, ScrollView, sheet, Text, Theme, useNow } from '@/components';
import { handleDateVoucher } from '@/features/payment/voucherValidity';
import { useLanguage } from '@/store/hooks';
import type { PaymentVoucher, VoucherSearch } from '@/store/slices/voucher';
import type { CodeVerdict } from '../useCodeSearch';
import { CardVoucherProfile } from './CardVoucherProfile';
import { CodeSearchRow } from './CodeSearchRow';
import { SearchProgress } from './SearchProgress';

interface Props {
  voucher: VoucherSearch;
  voucherCode: string;
  verdict?: CodeVerdict;
  onChangeText: (text: string) => void;
  handleSearchVoucher: () => void;
  onPressVoucher: (voucher: PaymentVoucher) => void;
  navigationGoBack: () => void;
}

export function VoucherCode({ voucher: { data, isLoading }, verdict, ...props }: Props) {
  const language = useLanguage();
  const validity = handleDateVoucher(data?.expired_date, language, useNow());

  return (
    <View testID="screen-VoucherProfileMenu" style={styles.screen}>
      <NavBar white title="navbar.voucherCode" onPressLeft={props.navigationGoBack} style={styles.bar} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.intro}>
          <Text h3 bold role="heading" text="title.haveVoucherCode" />
          <Text color={Color.grey75} text="text.haveVoucherCode" />
        </View>
        <CodeSearchRow
          label="form.label.voucherCode"
          value={props.voucherCode}
          notes={verdict === 'wrong' ? 'form.notes.voucherNotFound' : undefined}
          validation={verdict !== 'wrong'}
          onChangeText={props.onChangeText}
          onSearch={props.handleSearchVoucher}
        />
        <SearchProgress isLoading={isLoading} verdict={verdict} />
        {data && (
          <CardVoucherProfile
            image={{ uri: data.image }}
            category={data.category}
            title={data.title}
            textValidity={validity.text}
            validity={validity.params}
            onPress={() => props.onPressVoucher(data)}
          />
        )}
      </ScrollView>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.white },
  bar: { backgroundColor: Theme.primary() },
  content: { gap: gutter.m, padding: gutter.m },
  intro: { gap: gutter.xs },
});
