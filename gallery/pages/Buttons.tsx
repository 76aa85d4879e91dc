/*
 * Lays out the button in its filled, outlined, white, small and disabled looks, plus an icon that
 * can be pressed. Nearly all of them share one handler that raises a counter, and the last section
 * prints it, so a press can be seen to have arrived.
 */
import { useState } from 'react';
import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Specimen } from '../Specimen';

export function Buttons() {
  const [presses, setPresses] = useState(0);
  // Works from the count of the current render: a press at 3 sets 4. Two disabled buttons get it
  // as well, so a press that came through them would show in the number.
  const count = () => setPresses(presses + 1);

  // The small disabled button at the end of its row has no handler, so it can't move the counter.
  return (
    <>
      <Specimen title="Filled and outlined">
        <Button name="filled" title="guestMode.button.join" onPress={count} />
        <Button transparent title="guestMode.button.login" onPress={count} />
        <Button name="disabled" disabled title="authMenu.popupButtonTryAgain" onPress={count} />
        <Button disabled transparent title="authMenu.popupButtonTryAgain" onPress={count} />
      </Specimen>
      <Specimen title="White" onBlue>
        <Button white title="guestMode.button.join" onPress={count} />
        <Button white transparent title="guestMode.button.login" icon="kv-share-white" onPress={count} />
      </Specimen>
      <Specimen title="Small, with icons">
        <Button
          name="small"
          small
          title="guestMode.button.try"
          isRightContentIcon
          rightIcon="kv-arrow-right"
          onPress={count}
        />
        <Button small transparent bold={false} title="guestMode.button.try" icon="kv-qr-btn" onPress={count} />
        <Button small transparent disabled title="guestMode.button.try" isContentIcon icon="kv-download" />
      </Specimen>
      <Specimen title="A glyph to press, and the presses so far" row>
        <Icon name="kv-plus" objectId="glyph" onPress={count} />
        <Text translate={false} testID="presses" h3 style={{ marginLeft: 24 }}>
          {presses}
        </Text>
      </Specimen>
    </>
  );
}
