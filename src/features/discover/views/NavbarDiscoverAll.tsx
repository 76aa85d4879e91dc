export { TabBarStub as NavbarDiscoverAll } from '@/components/stubs';
