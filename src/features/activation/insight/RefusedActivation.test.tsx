import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { AppRouteNavigate } from '@/navigation/reference';
import { INSIGHT } from '@/store/slices/insight';
import { Insight } from './Insight';

jest.mock('@/navigation/reference');

const type = INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY;

it('says what to do about a SIM that will never be active, in place of the wait', async () => {
  await renderWithStore(<Insight waitEndsAt={0} waitEndedWith="failed-activation" />, { insight: { type } });
  expect(screen.getByText(/Tukerin SIM card/)).toBeTruthy();
  expect(screen.queryByRole('timer')).toBeNull();
});

it('leads back to the numbers that the registry has refused', async () => {
  await renderWithStore(<Insight waitEndsAt={0} waitEndedWith="identity-refused" />, { insight: { type } });
  await fireEvent.press(screen.getByText('Cek Lagi'));
  await waitFor(() =>
    expect(AppRouteNavigate).toHaveBeenCalledWith('IDENTITYREGISTRATION', { isSetTemporaryIdentity: true }),
  );
});
