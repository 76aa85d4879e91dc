import { guestPresses } from '../feed/presses';
import { TabDiscover } from '../feed/TabDiscover';

export const DiscoverGuest = () => <TabDiscover isGuest testID="screen-DiscoverGuest" presses={guestPresses} />;
