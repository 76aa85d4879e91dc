import { recorderOf } from '../reportRecorder';
import type { ConnectDynatrace } from './types';

const record = recorderOf('dynatrace');

export const connectDynatrace: ConnectDynatrace = () => ({
  start: async () => record('start'),
  identifyUser: user => record('user', user),
  enterAction(name) {
    record('event', name);
    return {
      reportStringValue: (key, value) => record('value', name, { [key]: value }),
      reportError: (message, code) => record('error', name, { message, code }),
      leaveAction: () => record('leave', name),
    };
  },
  endSession: () => record('endSession'),
});
