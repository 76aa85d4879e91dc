export { TabBarStub as NavbarActivity } from '@/components/stubs';
