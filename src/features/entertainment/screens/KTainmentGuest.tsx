import { UnbuiltTab } from '../views/UnbuiltTab';

export const KTainmentGuest = () => <UnbuiltTab name="KTainmentGuest" route="KTAINMENTGUEST" />;
