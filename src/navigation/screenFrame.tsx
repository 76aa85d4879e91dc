import { createContext, createElement, Fragment, useContext, type ComponentType, type ReactNode } from 'react';

type FrameProps = { children: ReactNode };

/** What stands around every screen and tab. The app hands it in, since it is drawn with layers above this one. */
export const ScreenFrameContext = createContext<ComponentType<Partial<FrameProps>>>(Fragment);

function ScreenFrame({ children }: FrameProps) {
  return createElement(useContext(ScreenFrameContext), undefined, children);
}

export const screenLayout = ({ children }: FrameProps) => <ScreenFrame>{children}</ScreenFrame>;
