import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ScreenReaderSpeech } from '@/components/controls/spokenName';
import { renderWithStore } from '@test/renderWithStore';
import { CardTelco } from './CardTelco';

test('a screen reader that stops at the card alone still opens its details', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const [choose, showDetail] = [jest.fn(), jest.fn()];
  renderWithStore(
    <ScreenReaderSpeech>
      <CardTelco data={{ id: 7 }} onPress={choose} onPressDetail={showDetail} />
    </ScreenReaderSpeech>,
  );
  await act(async () => {});

  const card = screen.getByTestId('VodazoPackageBtn7');
  const [action] = card.props.accessibilityActions;
  expect(action.name).toBe('Lihat Detail');
  fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: action.name } });
  expect(showDetail).toHaveBeenCalledTimes(1);
  expect(choose).not.toHaveBeenCalled();
});
