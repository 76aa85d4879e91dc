/*
 * Draws the loading wrapper in three forms, each with a loading, a lost and an empty state, nine
 * samples in all.
 */
import { Loaded } from '@/components/kit/Loaded';
import { Text } from '@/components/controls/Text';
import { Specimen } from '../Specimen';

/**
 * The settled state with every flag off; each sample below switches on exactly one.
 */
const done = { isLoading: false, isLost: false, isEmpty: false, reload() {} };
const states = [
  { ...done, isLoading: true },
  { ...done, isLost: true },
  { ...done, isEmpty: true },
];

export function Loads() {
  return (['page', 'part', 'figure'] as const).map(form => (
    <Specimen key={form} title={`As a ${form}: loading, lost, empty`}>
      {states.map((load, at) => (
        <Loaded key={at} form={form} load={load}>
          <Text translate={false}>21 GB</Text>
        </Loaded>
      ))}
    </Specimen>
  ));
}
