import { View } from 'react-native';
import { Button, METRICS, sheet, Theme } from '@/components';
import { BUTTON_HEIGHT } from '../welcome/measures';

interface Props {
  actionButtonNewUser: string;
  actionButtonExchangeCode: string;
  onPressCreateBundle: () => unknown;
  onPressExchangeCode: () => unknown;
}

export function OnboardingContentButton(props: Props) {
  return (
    <View style={styles.column}>
      {!!props.actionButtonNewUser && (
        <Button
          name="BtnPackageCreate"
          translate={false}
          title={props.actionButtonNewUser}
          onPress={props.onPressCreateBundle}
          style={styles.button}
        />
      )}
      {!!props.actionButtonExchangeCode && (
        <Button
          transparent
          translate={false}
          title={props.actionButtonExchangeCode}
          onPress={props.onPressExchangeCode}
          style={[styles.button, styles.exchange]}
          textStyle={styles.exchangeText}
        />
      )}
    </View>
  );
}

const styles = sheet({
  column: { gap: METRICS.gutter.xs },
  button: { height: BUTTON_HEIGHT },
  exchange: { borderColor: Theme.primary() },
  exchangeText: { color: Theme.primary() },
});
