import { offerControls } from '../standIn';
import type { WebViewSource } from './types';

export interface OpenFrame {
  source: WebViewSource;
  userAgent?: string;
  navigate(url: string): boolean;
  post(data: string): void;
  fail(): void;
}

const open: OpenFrame[] = [];
const reached: string[] = [];

export function noteReached(url: string) {
  if (reached.at(-1) !== url) reached.push(url);
}

/** The controls act on the frame that was opened last. */
export function registerFrame(frame: OpenFrame) {
  open.push(frame);
  offerControls('webView', {
    reached: () => reached,
    source: () => open.at(-1)?.source,
    userAgent: () => open.at(-1)?.userAgent,
    navigate: (url: string) => open.at(-1)?.navigate(url),
    post: (data: string) => open.at(-1)?.post(data),
    fail: () => open.at(-1)?.fail(),
  });
  return () => void open.splice(open.indexOf(frame), 1);
}
