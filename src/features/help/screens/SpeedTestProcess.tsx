/*
 * Shows the second set of steps and hosts the measurement with its popups. useSpeedTest holds the
 * state of the test: its shown value picks whether the access popup, the running view or the
 * result popup is up, and their buttons call back into it. The component itself adds the
 * analytics, the switches and the choice between measuring and chatting.
 */
import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { Button } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { isAndroid } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { resultOf } from '../speedTest/result';
import { RunningTest } from '../speedTest/RunningTest';
import { StepsPage } from '../speedTest/StepsPage';
import { useSpeedTest } from '../speedTest/useSpeedTest';
import { PopupSpeedTestPermission } from '../views/PopupSpeedTestPermission';
import { PopupSpeedTestResult } from '../views/PopupSpeedTestResult';

declare module '@/navigation/routes' {
  interface RouteParams {
    SPEEDTESTPROCESS: { isLiveChat?: boolean };
  }
}

export function SpeedTestProcess({ navigation, route }: ScreenProps<'SPEEDTESTPROCESS'>) {
  const steps = useAppSelector(state => state.speedtest.step2);
  const language = useLanguage();
  const maySwitchTest = useSwitch('SPEED_TEST');
  const mayReport = useSwitch('LIVECHAT_SPEEDTEST');
  const isLiveChat = route.params?.isLiveChat ?? false;
  // startsAtOnce needs both the live-chat flag and Android, so on another platform the flag alone
  // does not ask for a start.
  const test = useSpeedTest(navigation, { startsAtOnce: isLiveChat && isAndroid });
  // Stays falsy until something has been measured; spread into the result popup below, a falsy
  // value adds no props.
  const result = test.measured && resultOf(test.measured);

  useEffect(() => void Analytic.onLoadCekJaringan2(), []);

  function goBack() {
    Analytic.onBackCekJaringan2();
    navigation.goBack();
  }
  function goOn() {
    Analytic.onNotSolvedCekJaringan2();
    // Measuring needs Android and the SPEED_TEST switch together; with either missing, the same
    // button goes to test.chat. The title of the button depends on the platform alone, not on the
    // switch.
    if (isAndroid && maySwitchTest) test.check();
    else test.chat();
  }
  function backToHelp() {
    Analytic.onBackToHelp();
    test.leave();
  }

  return (
    <>
      <StepsPage testID="screen-SpeedTestProcess" picture="img-cek-jaringan-2" steps={steps} onBack={goBack}>
        <Button
          transparent
          name="CheckNetwork"
          title={isAndroid ? 'speedTest.notYetBtn' : 'speedTest.btnCheckMiora'}
          onPress={goOn}
        />
        <Button
          name="Solved"
          title="speedTest.normalBtn"
          onPress={() => {
            Analytic.onSolvedCekJaringan2();
            test.leave();
          }}
        />
      </StepsPage>
      <PopupSpeedTestPermission
        visible={test.shown === 'access'}
        onPressGrant={test.grant}
        onPressDeny={test.deny}
        onPressDefault={test.deny}
      />
      {test.shown === 'running' && <RunningTest onClose={test.hide} />}
      <PopupSpeedTestResult
        {...result}
        modalVisible={test.shown === 'result'}
        lang={language}
        isLiveChat={isLiveChat}
        isMQAToLiveChat={mayReport}
        onPressRetest={test.retest}
        onPressReport={test.report}
        onRequestClose={backToHelp}
      />
    </>
  );
}
