import { useState, type ReactNode } from 'react';
import { reportDrawFailure } from '@/analytics/drawFailure';
import { Boundary } from '@/components/kit/Boundary';
import { FailureNotice } from '@/components/kit/FailureNotice';
import { showFailure } from '@/components/kit/popups';
import { Overlay } from '@/components/organisms/Overlay';
import { useAppDispatch } from '@/store/hooks';

interface Props {
  name: string;
  when?: boolean;
  /** Takes the overlay away when it cannot be drawn. One without it bars the app, and so does its failure. */
  close?: () => unknown;
  children: () => ReactNode;
}

const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

/** Keeps an overlay's code unloaded until it is first to show. It stays from then on, so that it can slide away. */
export function OnceShown({ name, when, close, children: draw }: Props) {
  const dispatch = useAppDispatch();
  const [wasShown, setWasShown] = useState(false);
  const [failures, setFailures] = useState(0);
  if (when && !wasShown) setWasShown(true);

  function onError(error: unknown) {
    reportDrawFailure(name, error);
    if (!close) return;
    dispatch((_, getState) => {
      const { popup } = getState();
      // When the generic popup is what fails, raising it again would never end.
      const isGenericShown = popup.isShow && popup.title === 'popup.title.default';
      close();
      if (when && !isGenericShown) dispatch(showFailure(`drawing ${name}`));
    });
    setWasShown(false);
    setFailures(failures + 1);
  }

  const barrier = () => (
    <Overlay visible={Boolean(when && !close)} level="popup" placement="fill">
      <FailureNotice />
    </Overlay>
  );

  return wasShown ? (
    <Boundary key={failures} onError={onError} fallback={barrier}>
      <Drawn draw={draw} />
    </Boundary>
  ) : null;
}
