export { TabBarStub as NavbarNotification } from '@/components/stubs';
