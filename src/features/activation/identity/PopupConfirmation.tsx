import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  StatusBarInk,
  Text,
  Theme,
  useInsets,
  useNavBarSize,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { ConsentRow } from './ConsentRow';
import type { IdentityValues } from './form';

type Props = Partial<IdentityValues> & {
  hasConsent?: boolean;
  isUpdateData?: boolean;
  /** Confirms. */
  onPressTop?: () => void;
  onPressBottom?: () => void;
  onPressUserConsent?: () => void;
};

// The picture's empty sky may lie behind the words, so that both buttons fit on a small phone.
const SCENE_HEIGHT = 0.62 * METRICS.window.width;

function Entry({ label, value }: { label: TextKey; value: string }) {
  return (
    <View style={styles.entry}>
      <Text caption lg color={Color.grey75} text={label} />
      <Text h3 translate={false} style={styles.number}>
        {value}
      </Text>
    </View>
  );
}

export function PopupConfirmation(props: Props) {
  const { nik = '', nokk = '', serialNumber, hasConsent, isUpdateData, onPressTop, onPressBottom } = props;
  const { paddingTop } = useNavBarSize();
  const bottom = useInsets().bottom + METRICS.gutter.s;
  const confirm = (
    <Button title="button.identityRegistration.popupConfirm" debounceDuration={300} onPress={() => onPressTop?.()} />
  );
  const edit = (
    <Button
      white
      title={isUpdateData ? 'button.edit' : 'button.identityRegistration.popupDeny'}
      onPress={() => onPressBottom?.()}
    />
  );

  return (
    <View testID="PopupConfirmation" style={[styles.page, { paddingTop }]}>
      <StatusBarInk color={Theme.dark} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.words}>
          <Text h2 role="heading" text="title.identityRegistration.popupConfirmation" />
          <Text color={Color.grey75} text="text.identityRegistration.popupConfirmation" style={styles.lead} />
          {!!serialNumber && <Entry label="form.label.serialNumber" value={serialNumber} />}
          <Entry label="label.nikConfirmation" value={nik} />
          <Entry label="label.nokkConfirmation" value={nokk} />
          {hasConsent && <ConsentRow isChecked onPressTerms={props.onPressUserConsent} />}
        </View>
        <View style={{ height: SCENE_HEIGHT + bottom }}>
          <View style={styles.scene}>
            <Image source="imgConfirmationNikNokk" imgWidth={METRICS.window.width} />
            <View style={[styles.ground, { height: bottom + gutter.xs }]} />
          </View>
          <View style={[styles.buttons, { bottom }]}>
            {isUpdateData ? edit : confirm}
            {isUpdateData ? confirm : edit}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  words: { zIndex: 1, paddingTop: gutter.l, paddingHorizontal: gutter.m },
  lead: { marginTop: gutter.xs, lineHeight: moderateScale(20) },
  entry: { gap: gutter.xxxs, marginTop: gutter.s },
  number: { letterSpacing: 1 },
  scene: { position: 'absolute', bottom: 0 },
  ground: { marginTop: -1, backgroundColor: '#d6f6ff' },
  buttons: { position: 'absolute', left: gutter.m, right: gutter.m, gap: gutter.xs },
});
