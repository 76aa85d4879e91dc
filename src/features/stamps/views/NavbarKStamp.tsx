export { TabBarStub as NavbarKStamp } from '@/components/stubs';
