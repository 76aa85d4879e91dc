export { TabBarStub as NavbarDetailUsage } from '@/components/stubs';
