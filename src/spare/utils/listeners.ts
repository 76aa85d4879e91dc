import { onAppStateChange, onBack, onConnectionChange, onIncomingLink } from '@/libraries';

type Subscription = { remove(): void };

// The platform ends subscriptions, not handlers, so each handler's is remembered.
function byHandler<Handler>(subscribe: (handler: Handler) => Subscription) {
  const subscriptions = new Map<Handler, Subscription>();
  const remove = (handler: Handler) => {
    subscriptions.get(handler)?.remove();
    subscriptions.delete(handler);
  };
  const add = (handler: Handler): Subscription => {
    remove(handler);
    subscriptions.set(handler, subscribe(handler));
    return { remove: () => remove(handler) };
  };
  return { add, remove };
}

export const { add: addAppStateListener, remove: removeAppStateListener } = byHandler(onAppStateChange);

export const { add: addLinkingUrlListener, remove: removeLinkingUrlListener } = byHandler(onIncomingLink);

export const { add: addBackHandlerListener, remove: removeBackHandlerListener } = byHandler(onBack);

export const addConnectionListener: typeof onConnectionChange = handler => onConnectionChange(handler);
