import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Image } from '@/components/controls/Image';
import { NavBar } from './NavBar';
import { NavigationContainer } from './NavigationContainer';

const press = () => {};

test.each([
  ['no handlers', () => <NavBar isRightRedDot bonusName="0" />, []],
  ['a disabled left side', () => <NavBar onPressLeft={press} disableLeftNavigation />, []],
  [
    'a dashboard',
    () => <NavBar dashboard onPressLeft={press} onPressRight={press} />,
    ['AvatarProfile', 'Notificationid'],
  ],
  [
    'a frame',
    () => <NavigationContainer disableRightNavigation onPressRight={press} />,
    ['ArrowBackBtn', 'Notificationid'],
  ],
  [
    'a frame without sides',
    () => <NavigationContainer disableLeftNavigation disableRightNavigation onPressRight={press} />,
    [],
  ],
])('the buttons of %s', (_, bar, names) => {
  renderWithStore(bar());
  expect(screen.queryAllByRole('button').map(button => button.props.testID)).toEqual(names);
});

test('a picture that failed is tried again only when its address changes', () => {
  const bar = (uri: string) => <NavBar dashboard onPressLeft={press} imgSource={{ uri }} />;
  const picture = () => screen.UNSAFE_queryByType(Image);

  renderWithStore(bar('https://a.example/1.png'));
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  screen.rerender(bar('https://a.example/1.png'));
  expect(picture()).toBeNull();

  screen.rerender(bar('https://a.example/2.png'));
  expect(picture()?.props.source).toEqual({ uri: 'https://a.example/2.png' });
});

test("a frame's arrow goes back, unless the screen has a handler of its own", () => {
  const [goBack, onPressLeft] = [jest.fn(), jest.fn()];
  renderWithStore(<NavigationContainer navigation={{ goBack }} />);
  fireEvent.press(screen.getByTestId('ArrowBackBtn'));
  screen.rerender(<NavigationContainer navigation={{ goBack }} onPressLeft={onPressLeft} />);
  fireEvent.press(screen.getByTestId('ArrowBackBtn'));

  expect([goBack.mock.calls.length, onPressLeft.mock.calls.length]).toEqual([1, 1]);
});
