export { TabBarStub as NavbarVodazo } from '@/components/stubs';
