import { AppRouteNavigate } from '@/navigation/reference';

export const bindInEditor = (provider: string) =>
  AppRouteNavigate('EDITPROFILE', { requestSocmedBindingProvider: provider, onRequestSocmedBinding: true });
