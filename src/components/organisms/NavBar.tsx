import { viewStub } from '@/components/stubs';

export const NavBar = viewStub('NavBar');
