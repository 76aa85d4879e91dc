export { TabBarStub as NavbarBeyondTelco } from '@/components/stubs';
