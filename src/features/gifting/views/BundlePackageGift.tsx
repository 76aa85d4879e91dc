import { CardBundle } from '@/features/catalogue/views/CardBundle';
import type { BundleItem } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';
import { PREDEFINED_PACKAGE, type REQUEST_GIFT_PACKAGE, type SEND_GIFT_PACKAGE } from '@/utils/constants/orders';

type Props = {
  dataList?: BundleItem[];
  type: typeof SEND_GIFT_PACKAGE | typeof REQUEST_GIFT_PACKAGE;
  onPress?: (item: BundleItem) => unknown;
};

const placeholders = [0, 1, 2, 3, 4];

export function BundlePackageGift({ dataList, type, onPress }: Props) {
  const language = useLanguage();
  // Gifts have no skeleton of their own.
  if (!dataList) return placeholders.map(place => <CardBundle key={place} type={PREDEFINED_PACKAGE} />);
  return dataList.map(item => (
    <CardBundle
      key={item.id}
      isV2
      data={item}
      type={type}
      activeLanguage={language}
      onPress={onPress}
      onPressDetail={onPress}
    />
  ));
}
