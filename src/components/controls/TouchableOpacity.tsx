import { viewStub } from '@/components/stubs';

export const TouchableOpacity = viewStub('TouchableOpacity');
