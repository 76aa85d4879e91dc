import { useNavigation } from '@react-navigation/native';

/** A second call, while the screen slides out, does nothing. */
export function useStepBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
