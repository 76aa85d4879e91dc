import { screenStub } from '@/components/stubs';

export const ActivateSimCard = screenStub('ActivateSimCard');
