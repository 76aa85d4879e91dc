import { isEmpty } from '@/utils/values';

/** Lists hold an empty record for each card that is still loading. */
export type Awaiting<Item> = Item | Record<string, never> | null;

export const hasArrived = <Item>(item: Awaiting<Item> | undefined): item is Item => !isEmpty(item);
