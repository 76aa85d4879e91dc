import { timeFirstStamp } from '../stamps';
import { eventsBuilding } from './rows';

const inCity = eventsBuilding((map?: string | null) => ({ timestamp: timeFirstStamp(), map }));

export const analyticLbo = {
  onLboLoadUpdate: inCity('updates_LBO_load', 'Updates'),
};
