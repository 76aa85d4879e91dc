/*
 * Tests the filter sheet, the menu and the zoom arithmetic. The component tests press rendered
 * elements and record the callbacks, with the clock under the test's control, while the zoom test
 * calls pure functions with plain numbers.
 */
import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { transformText } from '@/languages/languageHelper';
import { ModalFilter } from './ModalFilter';
import { SimpleMenu, type SimpleMenuHandle } from './SimpleMenu';
import { moved, scaled, UNZOOMED } from './zoom';

beforeEach(() => jest.useFakeTimers());

/**
 * The two ids differ only in type, so a loose comparison would treat them as the same value.
 */
const data = [
  { name: 'One', id: 1 },
  { name: 'Two', id: '1' },
];
const listKey = { keyDisplay: 'name', keyValue: 'id', keyTestId: 'name' };

test.each([
  [true, 1],
  [false, 0],
])('with isCloseSelected %s, two quick picks are handed over at once and close %i time', (isCloseSelected, closes) => {
  const callbacks = { setValue: jest.fn(), onRequestClose: jest.fn() };
  renderWithStore(
    <ModalFilter visible data={data} listKey={listKey} isCloseSelected={isCloseSelected} {...callbacks} />,
  );
  fireEvent.press(screen.getByTestId('One-0'));
  fireEvent.press(screen.getByTestId('Two-1'));
  // One millisecond short of the delay: both picks have been handed over, but nothing has asked to
  // close yet. The next millisecond reaches 500 and brings a single close for the two picks, or
  // none when `isCloseSelected` is false.
  act(() => jest.advanceTimersByTime(499));
  expect(callbacks.setValue.mock.calls).toEqual([[data[0]], [data[1]]]);
  expect(callbacks.onRequestClose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(callbacks.onRequestClose).toHaveBeenCalledTimes(closes);
});

test('a filter marks only the entry whose value has the same type', () => {
  renderWithStore(<ModalFilter visible data={data} listKey={listKey} value="1" />);
  // Host elements have a string as their type; without this condition a component that passes
  // `role` down would be counted as well.
  const marks = screen.root.findAll(node => typeof node.type === 'string' && node.props.role === 'radio');
  expect(marks.map(mark => mark.props['aria-checked'])).toEqual([false, true]);
});

test.each([
  [transformText('editProfile.photo.takeFromCamera', 'id'), ['action', 'item', 'close']],
  [transformText('editProfile.photo.takeFromGallery', 'id'), ['item', 'close']],
  [transformText('editProfile.photo.cancel', 'id'), ['close']],
  ['menu-backdrop', ['close', 'backdrop']],
])('in the menu, "%s" leads to %j', (target, expected) => {
  const steps: string[] = [];
  const step = (name: string) => () => steps.push(name);
  const menu = createRef<SimpleMenuHandle>();
  renderWithStore(
    <SimpleMenu
      ref={menu}
      menus={[
        { title: 'editProfile.photo.takeFromCamera', action: step('action') },
        { title: 'editProfile.photo.takeFromGallery' },
      ]}
      onVisible={step('open')}
      onPressItem={step('item')}
      onClose={step('close')}
      onBackdropPress={step('backdrop')}
    />,
  );
  act(() => menu.current?.open());
  fireEvent.press(screen.queryByText(target) ?? screen.getByTestId(target));
  expect(steps).toEqual(['open', ...expected]);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a zoomed picture keeps its place under the fingers and stays within its limits', () => {
  const frame = { width: 400, height: 200 };
  const corner = { x: 0, y: 0 };
  const doubled = scaled(UNZOOMED, 2, corner, frame);
  expect(doubled).toEqual({ scale: 2, x: 200, y: 100 });
  // A factor of 5 would give 10, which is cut to 3. The growth is then 3 / 2 - 1 = 0.5, and (200 +
  // 200) * 0.5 adds 200 to x.
  expect(scaled(doubled, 5, corner, frame)).toEqual({ scale: 3, x: 400, y: 200 });
  // At scale 2 the picture may move half the frame each way: x stops at 200 instead of 250, y at
  // -100 instead of -800.
  expect(moved(doubled, { x: 50, y: -900 }, frame)).toEqual({ scale: 2, x: 200, y: -100 });
  expect(scaled(doubled, 0.1, corner, frame)).toEqual(UNZOOMED);
});
