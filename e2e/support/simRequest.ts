import { simRequestOf } from '../../sandbox/features/simRequest/state';
import { demoNumbers } from '../../sandbox/kit';
import type { Backend } from '../../sandbox/server';

export const requestOf = (backend: Backend) => simRequestOf(backend.accounts.get(demoNumbers.active));

export const DEMO_SERIAL = '8962100012345678';
