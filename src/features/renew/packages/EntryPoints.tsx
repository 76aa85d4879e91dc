import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, scaledSize, sheet, Text, useScreenCalls } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { useAppSelector } from '@/store/hooks';
import { navigateToAutorenewalPage, navigateToPhysicalVoucher } from './entries';

const entries = {
  autorenewal: { name: 'AutorenewalEntry', icon: 'kv-data-calendar', title: 'autorenewal.activateRenewal' },
  voucher: { name: 'PhysicalVoucherEntry', icon: 'kv-physical-voucher', title: 'button.profile.physicalVoucher' },
} as const;

function Half({ entry, onPress }: { entry: keyof typeof entries; onPress: () => void }) {
  const { name, icon, title } = entries[entry];
  return (
    <Card name={name} onPress={onPress} style={styles.half} contentStyle={styles.content}>
      <Image contentIcon source={icon} resizeMode="contain" style={styles.icon} />
      <Text caption lg bold text={title} />
    </Card>
  );
}

export function EntryPoints() {
  const configs = useAppSelector(state => state.setting.globalConfigs);
  const { ask } = useScreenCalls();
  const hasAutorenewal = configs.autorenewalEntryPoints?.selectPackage;
  const hasVoucher = configs.physicalVoucherEntryPoints?.selectPackage;
  const openVoucher = () => ask(navigateToPhysicalVoucher());
  if (!hasAutorenewal && !hasVoucher) return null;

  if (hasAutorenewal && hasVoucher) {
    return (
      <View style={[styles.section, styles.pair]}>
        <Half entry="autorenewal" onPress={navigateToAutorenewalPage} />
        <Half entry="voucher" onPress={openVoucher} />
      </View>
    );
  }

  return (
    <Card
      name={entries[hasAutorenewal ? 'autorenewal' : 'voucher'].name}
      onPress={hasAutorenewal ? navigateToAutorenewalPage : openVoucher}
      style={styles.section}
      contentStyle={styles.content}
    >
      {hasAutorenewal ? (
        <>
          <Image
            source={{ uri: configs.autorenewalEntryPointBannerImage }}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text bold translate={false} style={styles.words}>
            {configs.autorenewalEntryPointBannerTitle}
          </Text>
        </>
      ) : (
        <>
          <Image contentIcon source="kv-pv-women" resizeMode="contain" style={styles.picture} />
          <Text bold text="button.profile.physicalVoucherDesc" style={styles.words} />
        </>
      )}
      <Image contentIcon source="kv-arrow-right" tintColor={Color.grey75} style={styles.arrow} />
    </Card>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  section: { marginTop: gutter.s, marginHorizontal: gutter.s },
  pair: { flexDirection: 'row', gap: gutter.xs },
  half: { flex: 1 },
  content: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs, padding: moderateScale(12) },
  icon: scaledSize(32),
  picture: scaledSize(56),
  words: { flex: 1 },
  arrow: scaledSize(20),
});
