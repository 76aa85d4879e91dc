/*
 * Draws the first set of network-check steps and sends the user either back or on to
 * SPEEDTESTPROCESS. Both ways of going back share one helper that reports first and navigates
 * second. The steps come from the store, which the load in StepsPage fills.
 */
import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { Button } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { StepsPage } from '../speedTest/StepsPage';

export function SpeedTest({ navigation }: ScreenProps) {
  const steps = useAppSelector(state => state.speedtest.step1);
  useEffect(() => void Analytic.onLoadCekJaringan1(), []);

  const leave = (report: () => unknown) => () => {
    report();
    // A second press while the screen is already going away would otherwise pop the page beneath
    // it as well.
    if (navigation.isFocused()) navigation.goBack();
  };
  function goOn() {
    Analytic.onNotSolvedCekJaringan1();
    AppRouteNavigate('SPEEDTESTPROCESS');
  }

  return (
    <StepsPage
      testID="screen-SpeedTest"
      picture="img-cek-jaringan-1"
      steps={steps}
      onBack={leave(Analytic.onBackCekJaringan1)}
    >
      <Button transparent name="StillTrouble" title="speedTest.btnCheckConnection" onPress={goOn} />
      <Button name="Solved" title="speedTest.normalBtn" onPress={leave(Analytic.onSolvedCekJaringan1)} />
    </StepsPage>
  );
}
