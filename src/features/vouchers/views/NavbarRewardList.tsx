export { TabBarStub as NavbarRewardList } from '@/components/stubs';
