import { View } from 'react-native';
import { Image, moderateScale, sheet, Theme, VersionTag } from '@/components';
import { isTablet } from '@/libraries';

export function Intro({ version = '' }: { version?: string }) {
  return (
    <View testID="intro" style={styles.screen}>
      <Image source="img-splash-screen-miora" resizeMode="cover" style={isTablet ? styles.column : styles.full} />
      <View style={styles.version}>
        <VersionTag version={version} />
      </View>
    </View>
  );
}

const styles = sheet({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: isTablet ? 'black' : Theme.primary(),
  },
  full: { width: '100%', height: '100%' },
  column: { height: '100%', aspectRatio: 375 / 667 },
  version: { position: 'absolute', right: 0, bottom: moderateScale(56), left: 0, alignItems: 'center' },
});
