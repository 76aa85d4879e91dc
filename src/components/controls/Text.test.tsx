/*
 * Checks Text and Html as drawn with a store. The Text cases cover language, empty content, size
 * flags and values put into HTML texts. The Html cases fix which links report a press and which
 * tags and styles survive. Several of them assert what must not appear, so a change to the
 * permitted tags or schemes shows up here.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text as NativeText } from 'react-native';
import { FONTS } from '@/components/theme';
import { setLanguage } from '@/store/slices/profile';
import { renderWithStore } from '@test/renderWithStore';
import { Html, type CustomRendererProps, type TBlock } from './Html';
import { Text } from './Text';

describe('Text', () => {
  // The language changes in the store after the first draw, so the text must redraw without new
  // props. Both languages put the parameter 40 into their own sentence.
  test('follows the language of the store', () => {
    const { store } = renderWithStore(<Text params={{ number: 40 }} text="gift.form.maxNote" />);
    expect(screen.getByText('Max 40 karakter')).toBeTruthy();
    act(() => void store.dispatch(setLanguage('en')));
    expect(screen.getByText('Max. 40 Characters')).toBeTruthy();
  });

  // Zero is falsy too, so a plain truthiness check on the child would wrongly drop it.
  test('draws nothing for an empty child, but draws a zero', () => {
    renderWithStore(<Text text="" />);
    expect(screen.toJSON()).toBeNull();
    screen.rerender(<Text translate={false}>{0}</Text>);
    expect(screen.getByText('0')).toBeTruthy();
  });

  // The same size flag means different sizes by kind: lg with caption gives XS, also when input is
  // set. A heading is bold without the bold flag.
  test.each([
    [{ caption: true }, 'S', 'regular'],
    [{ caption: true, sm: true, bold: true }, 'XXXS', 'bold'],
    [{ caption: true, input: true, lg: true }, 'XS', 'regular'],
    [{ h1: true, md: true }, 'M', 'bold'],
  ] as const)('%j is size %s, %s', (flags, size, type) => {
    renderWithStore(
      <Text translate={false} {...flags}>
        a
      </Text>,
    );
    expect(screen.getByText('a')).toHaveStyle({ fontSize: FONTS.size[size], fontFamily: FONTS.type[type] });
  });

  test('a value cannot bring markup into an HTML text', () => {
    // Holds both a tag and a bare ampersand. Finding the whole string as text proves that neither
    // was parsed as HTML.
    const voucherName = '<a href="https://evil.example">A & B</a>';
    renderWithStore(<Text html lg color="red" params={{ voucherName }} text="loyalty.modal.redeemNonTelco.desc" />);
    expect(screen.getByText(voucherName)).toHaveStyle({
      fontFamily: FONTS.type.bold,
      fontSize: FONTS.size.L,
      color: 'red',
    });
  });
});

describe('Html', () => {
  // Web and telephone links are reported; script, intent and file links are not. The fourth
  // address hides its scheme behind a space, mixed capitals and an encoded tab, so comparing the
  // raw text with "javascript:" would not catch it.
  test.each([
    ['https://kelvo.example/a', true],
    ['tel:188', true],
    ['javascript:alert(1)', false],
    [' Java&#9;Script:alert(1)', false],
    ['intent://pay#Intent;end', false],
    ['file:///data/secrets', false],
  ])('a press on a link to %p is reported: %p', (href, isReported) => {
    // The page also names a base address. A reported link must still equal its own href exactly.
    const onLinkPress = jest.fn();
    renderWithStore(
      <Html html={`<base href="https://x.example"><a href="${href}">go</a>`} onLinkPress={onLinkPress} />,
    );
    fireEvent.press(screen.getByText('go'));
    expect(onLinkPress.mock.calls).toEqual(isReported ? [[href]] : []);
  });

  // The type of the data is not guaranteed at run time, so a number must be drawn as its digits.
  test('draws a number that a server sends for a text', () => {
    renderWithStore(<Html html={404} />);
    expect(screen.getByText('404')).toBeTruthy();
  });

  test('keeps the words of an unknown tag, and drops scripts, frames and styles that move things', () => {
    // Here "gone" marks whatever has to disappear, and "absolute" the style that would move the
    // text; the green beside it in the same attribute must stay.
    const html = `<font>kept</font><script>gone()</script><iframe src="https://x.example">gone</iframe>
      <p style="position: absolute; color: green">placed</p>`;
    renderWithStore(<Html html={html} />);
    expect(screen.getByText('kept')).toBeTruthy();
    expect(screen.getByText('placed')).toHaveStyle({ color: 'green' });
    expect(JSON.stringify(screen.toJSON())).not.toMatch(/gone|absolute/);
  });

  // If such a tag were treated as inline, both words would end up in one text, "onetwo".
  test.each(['center', 'dt', 'dd', 'header', 'footer'])('two <%s> do not run into each other', tag => {
    renderWithStore(<Html html={`<${tag}>one</${tag}><${tag}>two</${tag}>`} />);
    expect(screen.getByText('one')).toBeTruthy();
    expect(screen.queryByText('onetwo')).toBeNull();
  });

  // The link style must depend on the address that is left, not on the tag: a link whose address
  // was removed takes the base colour, so that it does not invite a press.
  test('only a link that kept its address looks like one', () => {
    const html = '<p><a href="https://x.example">kept</a></p><p><a href="javascript:go()">lost</a></p>';
    renderWithStore(<Html html={html} baseStyle={{ color: 'black' }} tagsStyles={{ a: { color: 'blue' } }} />);
    expect(screen.getByText('kept')).toHaveStyle({ color: 'blue' });
    expect(screen.getByText('lost')).toHaveStyle({ color: 'black' });
  });

  // Frames are dropped by default, as an earlier test shows, but a renderer for iframe gets the
  // node with its src.
  test('hands a frame to a renderer of the caller’s', () => {
    const iframe = ({ tnode }: CustomRendererProps<TBlock>) => <NativeText>{tnode.attributes.src}</NativeText>;
    renderWithStore(<Html html='<iframe src="https://video.example/1"></iframe>' renderers={{ iframe }} />);
    expect(screen.getByText('https://video.example/1')).toBeTruthy();
  });
});
