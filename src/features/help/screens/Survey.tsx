/*
 * Shows the survey address from the store in a web view and reports its opening on mount and its
 * closing on unmount. An address that isWebAddress turns down is replaced by an empty one before
 * it reaches the web view.
 */
import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { NavigationContainer, sheet, Theme, WebViewKit } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { isWebAddress } from '@/utils/addresses';

export function Survey() {
  const url = useAppSelector(state => state.survey.url);

  useEffect(() => {
    Analytic.onNotificationSurvey();
    Analytic.onLoadSurvey();
    return () => void Analytic.onCloseSurvey();
  }, []);

  return (
    <NavigationContainer title="navbar.survey" containerStyle={styles.white} navigationStyle={styles.white}>
      <WebViewKit source={{ uri: isWebAddress(url) ? url : '' }} scalesPageToFit androidLayerType="software" />
    </NavigationContainer>
  );
}

const styles = sheet({ white: { backgroundColor: Theme.light } });
