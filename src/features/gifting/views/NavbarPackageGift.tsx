export { TabBarStub as NavbarPackageGift } from '@/components/stubs';
