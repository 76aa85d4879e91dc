import { viewStub } from '@/components/stubs';

export const CardPanelVXQ = viewStub('CardPanelVXQ');
