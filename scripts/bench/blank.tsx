/*
 * Registers an app of one text, under a test id that probe.js notes.
 */
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

registerRootComponent(() => (
  <View testID="screen-Blank">
    <Text>Kelvo</Text>
  </View>
));
