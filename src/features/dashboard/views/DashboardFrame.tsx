import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, moderateScale, sheet, Theme, type PictureKey } from '@/components';
import { DashboardContext, type DashboardValues } from '@/features/hosts/dashboard';
import { addressOrKey } from '@/features/web/contentPictures';
import { useAppSelector } from '@/store/hooks';

type Props = { name: string; values: DashboardValues; picture: PictureKey; isBusy?: boolean; children: ReactNode };

/** The member level's picture, over which the tabs lie. `picture` shows while the level is not known. */
export function DashboardFrame({ name, values, picture, isBusy, children }: Props) {
  const levelPicture = useAppSelector(state => state.loyalty.profile?.bgImgDashboard);
  return (
    <View testID={`screen-${name}`} aria-busy={isBusy} style={styles.screen}>
      <Image source={levelPicture ? addressOrKey(levelPicture) : picture} resizeMode="cover" style={styles.picture} />
      <DashboardContext value={values}>{children}</DashboardContext>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.grey15 },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: moderateScale(250),
    backgroundColor: Theme.primary(),
  },
});
