/*
 * Fills the welcome page while there are no slides to show: a spinner during a load, and after it
 * a picture with a retry button. The header stands above both and gets an empty list of texts
 * until there is a failure to tell. Nothing is loaded here: the parent's isLoading decides which
 * half is drawn, and a retry goes back to it through onRetry.
 */
import { View } from 'react-native';
import { Button, Image, imageScreenWidth, METRICS, moderateScale, sheet, Theme, useNotice } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import { INDICATOR_ROOM } from '../welcome/measures';
import { OnboardingHeader } from './OnboardingHeader';

interface Props {
  /** Whose absence it tells of, once it is no longer loading. */
  missing: 'slides' | 'account';
  isLoading: boolean;
  language: Language;
  onRetry: () => void;
}

export function OnboardingWithoutSlides({ missing, isLoading, language, onRetry }: Props) {
  // Lost slides have the popup as well, but a user who misses the account has not asked for them.
  useNotice(missing === 'account');
  // A prefix of text keys: a missing account reads welcome.accountLost.title and
  // welcome.accountLost.desc.
  const topic = missing === 'account' ? 'welcome.accountLost' : 'welcome.failed';
  const failure = {
    title: transformText(`${topic}.title`, language),
    desc: transformText(`${topic}.desc`, language),
  };

  return (
    <>
      <OnboardingHeader texts={isLoading ? [] : [failure]} />
      {isLoading ? (
        <View testID="welcome-loading" accessible role="progressbar" aria-busy style={styles.middle}>
          <View style={styles.disc}>
            <Image source="loading" style={styles.spinner} />
          </View>
        </View>
      ) : (
        <View testID="LoadLost" role="alert" style={[styles.middle, styles.failure]}>
          <Image source="img-popup-technic" resizeMode="contain" style={styles.picture} />
          <Button white small title="button.tryAgain" onPress={onRetry} style={styles.retry} />
        </View>
      )}
    </>
  );
}

const largest = imageScreenWidth();
/**
 * Half of it is the radius that makes the disc round. Before scaling, 96 around a spinner of 75
 * leaves a rim of 10.5 on each side.
 */
const DISC = moderateScale(96);

/**
 * In the view, failure comes after middle, so its paddingBottom wins and halves the room kept at
 * the bottom. The picture takes the height that the button leaves, up to its maxHeight.
 */
const styles = sheet({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: INDICATOR_ROOM },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.light,
  },
  spinner: { width: moderateScale(75), height: moderateScale(75) },
  failure: { gap: METRICS.gutter.xs, paddingTop: METRICS.gutter.xs, paddingBottom: INDICATOR_ROOM / 2 },
  picture: { flex: 1, width: largest.width, maxHeight: largest.height },
  retry: { paddingHorizontal: METRICS.gutter.l },
});
