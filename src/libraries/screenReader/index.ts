import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export function useScreenReader() {
  const [isRunning, setRunning] = useState(false);
  useEffect(() => {
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', setRunning);
    AccessibilityInfo.isScreenReaderEnabled().then(setRunning, () => {});
    return () => changes.remove();
  }, []);
  return isRunning;
}
