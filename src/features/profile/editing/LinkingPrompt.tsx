import { useEffect, useEffectEvent, useState } from 'react';
import { useHasFocus, useScreenCalls } from '@/components';
import { dropEarlierAttempt } from '@/features/auth/callback';
import { finishLinking, startLinking } from '@/features/auth/linking';
import { useAttemptOutcome } from '@/features/auth/useAttemptOutcome';
import { ModalSocialAccountBinding } from '@/features/auth/views/ModalSocialAccountBinding';
import { AppGoBack } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

type Props = {
  /** The editor was opened for a linking alone, and closes with it. */
  isForLinking: boolean;
  /** Is linked at once. */
  provider: string;
};

/** Offers to link a social account, which gives the profile its e-mail. */
export function LinkingPrompt({ isForLinking, provider }: Props) {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const opening = useScreenCalls();
  // The callback may come before the browser has told that it closed.
  const finishing = useScreenCalls();
  const hasEmail = useAppSelector(state => !!state.profile.email);
  const isWanted = useAppSelector(state => state.profile.isActivated || !!state.deeplink.url);
  const [isShown, setShown] = useState(isForLinking || (isWanted && !hasEmail));

  const link = (chosen: string) => opening.commit(startLinking(chosen));

  const start = useEffectEvent(() => {
    dropEarlierAttempt(dispatch);
    if (provider && !hasEmail) link(provider);
  });
  useEffect(() => start(), []);

  useAttemptOutcome('redirectUrl', () => {
    setShown(false);
    finishing.commit(finishLinking(isForLinking ? AppGoBack : undefined), {
      onDone: isLinked => isLinked || setShown(true),
    });
  });

  return (
    <ModalSocialAccountBinding
      isShowModal={isShown && hasFocus}
      onPress={link}
      onCloseModal={() => (isForLinking ? AppGoBack() : setShown(false))}
    />
  );
}
