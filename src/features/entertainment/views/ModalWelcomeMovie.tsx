/*
 * Greets the user of the cinema in a bottom sheet and offers two ways on, buying quota or watching
 * at once. It keeps no state and reports each choice to the caller.
 */
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
} from '@/components';

type Props = {
  visible?: boolean;
  onCloseModal?: () => unknown;
  navigateToDataPackage?: () => unknown;
  onPressWatchMovie?: () => unknown;
};

/**
 * Neither button closes the sheet by itself. The handler behind it has to clear visible if the
 * sheet should go away.
 */
export function ModalWelcomeMovie({ visible = false, onCloseModal, navigateToDataPackage, onPressWatchMovie }: Props) {
  // Serves the close icon and the overlay's close request alike.
  const close = () => void onCloseModal?.();
  return (
    <Overlay visible={visible} animation="fade" testID="MovieWelcome" onRequestClose={close}>
      <BottomSheet>
        <View style={styles.header}>
          <Icon name="kv-close" size={moderateScale(24)} objectId="MovieWelcomeClose" onPress={close} />
        </View>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Image source="img-welcome-movie" imgWidth={moderateScale(220)} />
          <Text lg bold center role="heading" text="title.welcomeMovie" />
          <Text center color={Color.grey75} text="movie.welcomeMessage" style={styles.message} />
          <Button title="movie.buyQuota" onPress={() => navigateToDataPackage?.()} style={styles.button} />
          <Button transparent title="movie.watchNow" onPress={() => onPressWatchMovie?.()} style={styles.button} />
        </ScrollView>
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

/**
 * The content is centred, which would shrink the buttons to their labels, so they stretch
 * themselves to the full width.
 */
const styles = sheet({
  header: { flexDirection: 'row', justifyContent: 'flex-end', padding: gutter.s, paddingBottom: 0 },
  content: { alignItems: 'center', gap: gutter.xs, paddingHorizontal: gutter.m },
  message: { marginBottom: gutter.xs, lineHeight: moderateScale(20) },
  button: { alignSelf: 'stretch' },
});
