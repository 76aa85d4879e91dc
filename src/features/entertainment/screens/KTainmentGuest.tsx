import { UnbuiltTab } from '@/features/dashboard/views/UnbuiltTab';

export const KTainmentGuest = () => <UnbuiltTab name="KTainmentGuest" route="KTAINMENTGUEST" />;
