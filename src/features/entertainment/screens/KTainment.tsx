import { UnbuiltTab } from '@/features/dashboard/views/UnbuiltTab';

export const KTainment = () => <UnbuiltTab name="KTainment" route="KTAINMENT" />;
