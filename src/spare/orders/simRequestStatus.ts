/*
 * Answers questions about SIM requests and a suspended line by feeding store state to the rules of
 * the orders feature.
 */
import { hasBeenGrantedSim, hasOrderedNewSim, isLineSuspended } from '@/features/orders/simRequestStatus';
import { store } from '@/store/store';

type Profile = Parameters<typeof hasOrderedNewSim>[0]['profile'];

/**
 * The profile comes from the caller, the SIM card state from the store at each call.
 */
const known = (profile?: Profile) => ({ profile, simcard: store.getState().simcard });

export const getStatusOrderRequestSimCard = (profile?: Profile) => hasOrderedNewSim(known(profile));

export const getStatusRequestSimCardSuccess = (profile?: Profile) => hasBeenGrantedSim(known(profile));

export const getIsSuspendUserReqSim = () => isLineSuspended(store.getState());
