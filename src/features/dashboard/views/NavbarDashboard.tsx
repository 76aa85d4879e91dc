export { TabBarStub as NavbarDashboard } from '@/components/stubs';
