/*
 * Lets the user pick one entry from a dropdown. The picked title is kept here, so a parent hears
 * of the choice but cannot set or clear it through a prop.
 */
import { useState } from 'react';
import { Dropdown } from '../feedback/Dropdown';

type Props<Choice> = {
  data?: readonly Choice[];
  /** Against its name, a callback: it gets the chosen title. */
  selectedValue?: (title: string) => unknown;
  getValue?: (choice: Choice) => unknown;
};

export function CardDropdown<Choice extends { title: string }>({ data, selectedValue, getValue }: Props<Choice>) {
  const [isOpen, setOpen] = useState(false);
  const [selectedTitle, setSelectedTitle] = useState<string>();

  // Reports one choice twice: its title first, then the whole object.
  function choose(choice: Choice) {
    setOpen(false);
    setSelectedTitle(choice.title);
    selectedValue?.(choice.title);
    getValue?.(choice);
  }

  return (
    <Dropdown
      testID="ProblemPicker"
      rowID="Problem"
      isOpen={isOpen}
      onToggle={setOpen}
      prompt="text.selectYourProblem"
      chosen={selectedTitle}
      choices={data}
      onChoose={choose}
      hasBoldRows={selectedTitle === undefined}
    />
  );
}
