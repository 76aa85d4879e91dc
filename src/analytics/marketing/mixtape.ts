/*
 * Reports a mixtape press under the shared mixtape event name in lower case, passing on only the
 * three song fields picked here.
 */
import { mixtapeEvent, type MixtapePress } from '../events/mixtape';
import { inProduction } from '../guards';
import { pick, tag } from './rows';

export const insiderMixtape = {
  onPressMixtapeClick: inProduction((press: MixtapePress) =>
    tag(mixtapeEvent(press).toLowerCase(), pick(press, ['song_id', 'timestamp', 'song_title'])),
  ),
};
