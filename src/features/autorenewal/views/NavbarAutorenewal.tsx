export { TabBarStub as NavbarAutorenewal } from '@/components/stubs';
