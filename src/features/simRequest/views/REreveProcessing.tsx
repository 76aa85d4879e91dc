import { StatusBarInk, Theme } from '@/components';
import { StatusClock, StatusPage } from '@/features/dashboard/insight/StatusPage';

export function REreveProcessing({ timerString = '00:00' }: { timerString?: string }) {
  return (
    <StatusPage
      isCentred
      testID="REreveProcessing"
      title="title.identityUnRegistration.processingTitle"
      picture="img-unreg-process"
    >
      <StatusBarInk color={Theme.light} />
      <StatusClock time={timerString} />
    </StatusPage>
  );
}
