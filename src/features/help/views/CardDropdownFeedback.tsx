/*
 * Offers the feedback categories in a dropdown. Only the open state lives here; the parent must
 * pass the category it got from onPress back as selectedValue, or the choice will not show.
 */
import { useState } from 'react';
import type { FeedbackCategory } from '@/store/slices/feedback';
import { Dropdown } from '../feedback/Dropdown';

type Props = {
  list?: readonly FeedbackCategory[];
  selectedValue?: FeedbackCategory | null;
  onPress?: (category: FeedbackCategory) => unknown;
};

export function CardDropdownFeedback({ list, selectedValue, onPress }: Props) {
  const [isOpen, setOpen] = useState(false);

  function choose(category: FeedbackCategory) {
    setOpen(false);
    onPress?.(category);
  }

  // The chosen title is withheld while the list is open.
  return (
    <Dropdown
      testID="FeedbackCategory"
      rowID="FeedbackCategory"
      isOpen={isOpen}
      onToggle={setOpen}
      prompt="feedback.button.chooseCategory"
      chosen={isOpen ? undefined : selectedValue?.title}
      choices={list}
      onChoose={choose}
    />
  );
}
