import { StatusBarInk, Theme } from '@/components';
import { StatusClock, StatusPage } from '@/features/activation/insight/StatusPage';
import { resetToDashboard } from '@/features/activation/insight/steps';

export function REreveProcessing({ timerString = '00:00' }: { timerString?: string }) {
  return (
    <StatusPage
      isCentred
      testID="REreveProcessing"
      title="title.identityUnRegistration.processingTitle"
      picture="img-unreg-process"
      // The request goes on, and its confirmation opens over any page.
      actions={[{ title: 'button.backToDashboard', isOutlined: true, onPress: resetToDashboard }]}
    >
      <StatusBarInk color={Theme.light} />
      <StatusClock time={timerString} />
    </StatusPage>
  );
}
