import { StyleSheet } from 'react-native';
import { Image } from '@/components';
import { isTablet } from '@/libraries';

export function OnboardingBackground() {
  return (
    <Image
      source={isTablet ? 'img-onboard-tablet' : 'img-onboard'}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
  );
}
