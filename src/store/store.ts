import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { setDateLanguage } from '@/utils/time';
import { reducer } from './reducer';
import type { AppStore } from './types';

export const store: AppStore = createStore(reducer, applyMiddleware(thunk));

// Subscribed before any screen is, so that dates are already in the new language when the screens redraw.
const followLanguage = () => setDateLanguage(store.getState().profile.languagePreference);
followLanguage();
store.subscribe(followLanguage);
