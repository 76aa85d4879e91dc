import { useEffect, useState } from 'react';
import { useBlur, useClosing, useFocus, useForeground } from '@/components';
import { createActivationWait, type WaitStatus } from './wait';

export function useActivationWait() {
  const [status, setStatus] = useState<WaitStatus>({});
  const [wait] = useState(() => createActivationWait(setStatus));
  useEffect(() => wait.open(), [wait]);
  useFocus(() => wait.setFocus(true));
  useBlur(() => wait.setFocus(false));
  useForeground(wait.lookAgain);
  useClosing(wait.close);
  return { ...status, resume: wait.resume, findNews: wait.findNews, goHomeIfActive: wait.goHomeIfActive };
}
