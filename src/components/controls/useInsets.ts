import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system's bars cover of the window. Unlike the package's hook it also works outside a provider. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none;
