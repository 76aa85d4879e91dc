/*
 * Fills its parent with the onboarding picture, stretched without keeping proportions, in a tablet
 * or phone version.
 */
import { StyleSheet } from 'react-native';
import { Image } from '@/components/controls/Image';
import { isTablet } from '@/utils';

export function OnboardingBackground() {
  return (
    <Image
      source={isTablet ? 'img-onboard-tablet' : 'img-onboard'}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
  );
}
