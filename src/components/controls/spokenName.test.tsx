import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Icon } from './Icon';
import { Image } from './Image';
import { Input } from './Input';
import { InputArea } from './InputArea';
import { Pressable } from './Pressable';
import { ScreenReaderSpeech } from './spokenName';
import { Text } from './Text';

test('an id is a label for test tools, and none while a screen reader runs', async () => {
  let report = (_isRunning: boolean) => {};
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((_, listener) => {
    report = listener as unknown as typeof report;
    return { remove() {} } as ReturnType<typeof AccessibilityInfo.addEventListener>;
  });

  renderWithStore(
    <ScreenReaderSpeech>
      <Pressable name="Package">
        <Text translate={false}>Rp 25.000</Text>
        <Image id="Picture" />
      </Pressable>
      <Pressable name="Worded" accessibilityLabel="Hapus Kaos" />
      <Icon objectId="Back" name="kv-back" onPress={() => {}} />
      <InputArea name="Recipient" label="label.recipientName" />
      <Input inputID="Number" placeholder="0888" />
    </ScreenReaderSpeech>,
  );
  const ids = ['Package', 'Picture', 'Worded', 'Back', 'Recipient', 'Number'];
  const labels = () => ids.map(id => screen.getByTestId(id).props.accessibilityLabel);

  await act(async () => {});
  expect(labels()).toEqual(['', '', 'Hapus Kaos', 'Kembali', 'Nama Penerima', '0888']);
  act(() => report(false));
  expect(labels()).toEqual(['Package', 'Picture', 'Hapus Kaos', 'Back', 'Recipient', 'Number']);
});
