/*
 * Checks three small pieces: how a text is cut for highlighting, how a contact is handed back when
 * picked, and when a section offers its action.
 */
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen } from '@testing-library/react-native';
import { ContactItem } from './ContactItem';
import { highlightChunks } from './highlightChunks';
import { ViewSection } from './ViewSection';

// Overlapping words merge: "ppin" marks 2 to 5 and "top" 0 to 2, giving one chunk "toppin". An
// empty word is dropped, and a "." read as a pattern would mark the whole text.
test.each([
  ['Beli Kuota, cek kuota', ['KUOTA'], 'Beli [Kuota], cek [kuota]'],
  ['Pulsa', [], 'Pulsa'],
  ['Pulsa', ['', 'x'], 'Pulsa'],
  ['topping', ['ppin', 'top'], '[toppin]g'],
  ['Dial *123# (gratis)', ['*123', '(', '.', '\\', '['], 'Dial [*123]# [(]gratis)'],
])('in "%s" the words %j are marked as "%s"', (text, words, marked) => {
  const parts = highlightChunks(text, words).map(({ start, end, highlight }) =>
    highlight ? `[${text.slice(start, end)}]` : text.slice(start, end),
  );
  // Joining all the chunks also proves that no character is lost or repeated.
  expect(parts.join('')).toBe(marked);
});

// Only a leading "+62" turns into "0"; without the plus the number stays as it is.
test.each([
  ['+6281234', '081234'],
  ['6281234', '6281234'],
])('the contact stored as %s is shown so and picked as %s', (stored, picked) => {
  const onPress = jest.fn();
  renderWithStore(<ContactItem data={{ name: '🌸 Ibu', phone: stored }} onPress={onPress} />);
  fireEvent.press(screen.getByText(stored));
  expect(onPress).toHaveBeenCalledWith({ name: '🌸 Ibu', phone: picked });
  // The exact match needs the emoji in a text of its own, and the option finds it even if it is
  // hidden from screen readers.
  expect(screen.getByText('🌸', { includeHiddenElements: true })).toBeTruthy();
});

test.each([
  ['', 'Lihat Semua'],
  ['button.share', 'button.share'],
])('a section with the action title "%s" offers "%s" and hands back its route', (actionTitle, label) => {
  const onPress = jest.fn();
  renderWithStore(
    <ViewSection
      title="Komik"
      isShowAction
      actionTitle={actionTitle}
      sectionRoute="ALL"
      sectionPrefix="comic"
      onPress={onPress}
    />,
  );
  fireEvent.press(screen.getByText(label));
  expect(onPress).toHaveBeenCalledWith('ALL', 'comic', '');
});

test('a section without a title offers no action either', () => {
  renderWithStore(<ViewSection title="" isShowAction />);
  expect(screen.queryByRole('button')).toBeNull();
});
