import { ModalFilter } from '@/components';
import type { TextKey } from '@/languages/types';

type Entry = { id: string | number };

interface Props<Option> {
  title: TextKey;
  testId: string;
  options: readonly Option[];
  chosen: unknown;
  isOpen: boolean;
  label?: 'label' | 'name';
  rowId?: string;
  onChoose: (option: Option) => unknown;
  onClose: () => unknown;
}

/** A choice by `id`. Whoever opened it closes it, once chosen too. */
export function Chooser<Option extends Entry>({ label = 'label', rowId = 'name', ...props }: Props<Option>) {
  return (
    <ModalFilter
      translateTitle
      isCloseSelected={false}
      title={props.title}
      testId={props.testId}
      data={props.options}
      value={props.chosen}
      visible={props.isOpen}
      listKey={{ keyDisplay: label, keyValue: 'id', keyTestId: rowId }}
      setValue={props.onChoose}
      onRequestClose={props.onClose}
    />
  );
}
