import { UnbuiltTab } from '../views/UnbuiltTab';

export const KTainment = () => <UnbuiltTab name="KTainment" route="KTAINMENT" />;
