import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { reducer } from './reducer';
import type { AppStore } from './types';

export const store: AppStore = createStore(reducer, applyMiddleware(thunk));
