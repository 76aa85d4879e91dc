import { Button } from '@/components';
import type { Language } from '@/languages/types';
import type { SpaceInfo, SpaceInfoSet } from '@/store/slices/kelvospace';
import { InfoSheet } from './InfoSheet';

const titles = { kstamp: 'kelvoSpace.button.getKstamp', badges: 'kelvoSpace.button.getBadges' } as const;

type Props = {
  lang?: Language;
  data?: SpaceInfoSet;
  typeInfo?: keyof SpaceInfoSet | '';
  visible?: boolean;
  onPressTop?: (info: Partial<SpaceInfo>, kind: keyof typeof titles) => unknown;
  onPressBottom?: () => unknown;
};

export function ModalInfoKelvoSpace({
  lang = 'id',
  data,
  typeInfo,
  visible = false,
  onPressTop,
  onPressBottom,
}: Props) {
  if (!data || !typeInfo || typeInfo === 'tnc') return null;
  const info = data[typeInfo];

  return (
    <InfoSheet testID="CommunityInfo" info={info} lang={lang} visible={visible}>
      <Button small name="CommunityCollect" title={titles[typeInfo]} onPress={() => onPressTop?.(info, typeInfo)} />
      <Button
        small
        transparent
        name="CommunityLater"
        title="kelvoSpace.button.later"
        onPress={() => onPressBottom?.()}
      />
    </InfoSheet>
  );
}
