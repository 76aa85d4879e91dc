import { showFailure, useWhileInFront } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PlayerPage } from '../video/PlayerPage';

export function VideoDetail() {
  const dispatch = useAppDispatch();
  const video = useAppSelector(state => state.video.selectedVideo);

  // The web view offers another try by itself, for whoever comes back to it.
  const leaveFailed = useWhileInFront()(() => {
    dispatch(showFailure('playing a video'));
    AppGoBack();
  });

  return (
    <PlayerPage testID="screen-VideoDetail" address={video?.url} provider={video?.authorName} onError={leaveFailed} />
  );
}
