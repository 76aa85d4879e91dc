import { View } from 'react-native';
import {
  Button,
  Color,
  FormPage,
  Image,
  METRICS,
  moderateScale,
  sheet,
  Text,
  Theme,
  useNavBarSize,
} from '@/components';

const options = [
  { picture: 'img-insight-activation-failed-1', text: 'text.identityRegistration.failedRegistrationOption1' },
  { picture: 'img-insight-activation-failed-2', text: 'text.identityRegistration.failedRegistrationOption2' },
] as const;

type Props = {
  /** The network may still be at it. Until that is over, nobody should unregister another number for it. */
  isLate?: boolean;
  applicationName?: string;
  onTryAgain?: () => unknown;
  onPressChat?: () => unknown;
};

export function FailedActivation({ isLate, applicationName = '', onTryAgain, onPressChat }: Props) {
  const { height: paddingTop } = useNavBarSize();
  const params = { applicationName };
  return (
    <View testID="FailedActivation" style={[styles.page, { paddingTop }]}>
      <FormPage
        buttons={
          <>
            <Button title="button.tryAgain" onPress={() => onTryAgain?.()} />
            <Button transparent title="button.identityRegistration.liveChat" onPress={() => onPressChat?.()} />
          </>
        }
      >
        <Text
          h3
          role="heading"
          text={`title.identityRegistration.${isLate ? 'lateActivation' : 'failedRegistration'}`}
          style={styles.heading}
        />
        {(isLate ? options.slice(0, 1) : options).map(({ picture, text }, index) => (
          <View key={text} style={styles.option}>
            <Image source={picture} imgWidth={moderateScale(104)} />
            <View style={styles.words}>
              {!isLate && <Text bold translate={false}>{`OPTION ${index + 1}`}</Text>}
              <Text color={Color.grey75} text={text} params={params} style={styles.text} />
            </View>
          </View>
        ))}
        <Text
          center
          color={Color.grey75}
          text="text.identityRegistration.failedRegistrationHelp"
          params={params}
          style={[styles.text, styles.help]}
        />
      </FormPage>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  heading: { marginTop: gutter.s, marginBottom: gutter.l },
  option: { flexDirection: 'row', alignItems: 'center', gap: gutter.s, marginBottom: gutter.l },
  words: { flex: 1, gap: gutter.xxxs },
  text: { lineHeight: moderateScale(20) },
  help: { marginTop: 'auto' },
});
