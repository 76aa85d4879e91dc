import { useState } from 'react';
import { View } from 'react-native';
import { dynatrace } from '@/analytics/dynatrace';
import {
  Button,
  Color,
  FormPage,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Text,
  Theme,
  useScreenCalls,
} from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { AppGoBack } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import type { OrderDetail } from '@/store/slices/order';
import { createActivationCheck, NO_PROGRESS, type CheckProgress } from '../check/checks';
import { CheckStepRow } from '../check/CheckStepRow';
import { useActivationVisit } from '../useActivationVisit';

declare module '@/navigation/routes' {
  interface RouteParams {
    ACTIVATESIMCARD: Pick<OrderDetail, 'is_lbo'>;
  }
}

const steps = [
  { step: 'network', picture: 'img-checklist1-sim', text: 'text.activation.stepActivation.1' },
  { step: 'wifi', picture: 'img-cewek-wifi', text: 'text.activation.stepActivation.2' },
  { step: 'area', picture: 'img-coverage-area', text: 'text.activation.stepActivation.3' },
] as const;

function LocationLine({ city, isLocated }: Pick<CheckProgress, 'city' | 'isLocated'>) {
  return (
    <View style={styles.location}>
      {!isLocated && <Text color={Color.grey75} text="lbo.section.GpsInactive" />}
      {!!city && <Text color={Color.grey75} text="lbo.section.locationDetected" />}
      <Image source="locationAlt" style={styles.pin} />
      {city ? (
        <Text bold translate={false}>
          {city}
        </Text>
      ) : (
        <Text
          bold
          color={Color.skyBlue125}
          text={isLocated ? 'lbo.section.locationPlaceholder' : 'lbo.card.requestLocationPermission.cta'}
        />
      )}
    </View>
  );
}

export function ActivateSimCard({ route }: ScreenProps<'ACTIVATESIMCARD'>) {
  const hasLocationCheck = useSwitch('LBO_ACTIVATION_JOURNEY');
  const [progress, setProgress] = useState(NO_PROGRESS);
  const [{ check, isLocationBound }] = useState(() =>
    createActivationCheck(route.params?.is_lbo === 1 && hasLocationCheck, setProgress),
  );
  const { ask } = useScreenCalls();
  const press = (showLocationDialog?: boolean) => ask(check(press, showLocationDialog));
  useActivationVisit('ACTIVATESIMCARD', dynatrace.userLoadScreenActivationSim);

  return (
    <View testID="screen-ActivateSimCard" style={styles.screen}>
      <NavBar onPressLeft={AppGoBack} />
      <FormPage
        buttons={
          <Button
            title={isLocationBound ? 'lbo.button.activation.check' : 'button.activation.check'}
            disabled={Object.values(progress.steps).includes('running')}
            onPress={() => press()}
          />
        }
      >
        <Text
          h2
          role="heading"
          text={isLocationBound ? 'title.activation.stepActivationLBO' : 'title.activation.stepActivation'}
        />
        {isLocationBound && <LocationLine {...progress} />}
        {steps
          .filter(({ step }) => isLocationBound || step !== 'area')
          .map(({ step, ...row }, index) => (
            <CheckStepRow
              key={step}
              {...row}
              number={index + 1}
              hasBadge={progress.hasStarted}
              state={progress.steps[step]}
            />
          ))}
      </FormPage>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.light },
  location: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xxxs, marginTop: METRICS.gutter.xs },
  pin: { width: moderateScale(16), height: moderateScale(16) },
});
