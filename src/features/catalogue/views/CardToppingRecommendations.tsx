import { viewStub } from '@/components/stubs';

export const CardToppingRecommendations = viewStub('CardToppingRecommendations');
