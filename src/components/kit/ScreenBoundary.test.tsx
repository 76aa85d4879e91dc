import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Overlay } from '@/components/organisms/Overlay';
import { OverlayHost } from '@/components/organisms/OverlayHost';
import { recorder } from '@/libraries/reportRecorder';
import { ScreenFrameContext } from '@/navigation/screenFrame';
import { tabNavigator } from '@/navigation/tabNavigator';
import { ScreenBoundary } from './ScreenBoundary';

let fault: Error | undefined;

function Shaky() {
  if (fault) throw fault;
  return <Text>mended</Text>;
}

const Sound = () => <Text>sound</Text>;

const InSheet = () => (
  <Overlay visible>
    <Shaky />
  </Overlay>
);

const Bar = ({ state, navigation }: MaterialTopTabBarProps) =>
  state.routes.map(({ key, name }) => (
    <Text key={key} onPress={() => navigation.navigate(name)}>
      {name}
    </Text>
  ));

test.each([
  [
    'a tab',
    Shaky,
    new TypeError("Cannot read property '628123456789' of null"),
    'TypeError: Cannot read property … of null',
  ],
  ["a tab's sheet", InSheet, new SyntaxError('Unexpected "secret" in JSON'), 'SyntaxError'],
])('%s fails alone, is reported without values and is drawn anew at the next visit', async (_, Tab, error, told) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  recorder.clear();
  fault = error;
  const Tabs = tabNavigator({
    tabs: { THELATEST: () => Tab, USAGEPLAN: () => Sound },
    bar: Bar,
    barPosition: 'top',
  });
  renderWithStore(
    <OverlayHost>
      <NavigationContainer>
        <ScreenFrameContext value={ScreenBoundary}>
          <Tabs />
        </ScreenFrameContext>
      </NavigationContainer>
    </OverlayHost>,
  );

  await screen.findByTestId('draw-failure');
  expect(recorder.events()).toMatchObject([{ params: { url: 'THELATEST', error: told } }]);

  fault = undefined;
  fireEvent.press(screen.getByText('USAGEPLAN'));
  await screen.findByText('sound');
  fireEvent.press(screen.getByText('THELATEST'));
  await screen.findByText('mended');
});
