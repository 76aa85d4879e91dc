import { StatusBarInk, Theme } from '@/components';
import { StatusClock, StatusPage } from '@/features/dashboard/insight/StatusPage';
import { isIos } from '@/libraries';

export function REreveProcessing({ timerString = '00:00' }: { timerString?: string }) {
  return (
    <StatusPage
      isCentred
      testID="REreveProcessing"
      title="title.identityUnRegistration.processingTitle"
      picture="img-unreg-process"
    >
      {isIos && <StatusBarInk color={Theme.light} />}
      <StatusClock time={timerString} />
    </StatusPage>
  );
}
