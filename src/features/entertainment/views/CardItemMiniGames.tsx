import { viewStub } from '@/components/stubs';

export const CardItemMiniGames = viewStub('CardItemMiniGames');
