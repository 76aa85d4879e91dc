import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';
import { setDateLanguage } from '@/utils/time';
import { reducer } from './reducer';
import type { AppStore } from './types';
import { alwaysHere } from './visits';

export const store: AppStore = createStore(reducer, applyMiddleware(withExtraArgument(alwaysHere)));

// Subscribed before any screen is, so that dates are already in the new language when the screens redraw.
const followLanguage = () => setDateLanguage(store.getState().profile.languagePreference);
followLanguage();
store.subscribe(followLanguage);
