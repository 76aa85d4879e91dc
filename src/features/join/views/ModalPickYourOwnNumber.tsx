import { useRef, useState, type RefObject } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { Button, Color, METRICS, moderateScale, Pressable, sheet, Text, useSpokenName } from '@/components';
import { NumberSheet } from '../number/NumberSheet';

interface Props {
  visible?: boolean;
  attempCustomNumber?: number;
  onPress?: (digits: string) => unknown;
  onModalClose?: () => unknown;
}

type DigitsProps = { field: RefObject<TextInput | null>; first: string; onChange: (digits: string) => void };

const PLACES = [0, 1, 2, 3];

/** Holds its own text: from outside the sheet it would arrive one render late. */
function Digits({ field, first, onChange }: DigitsProps) {
  const [digits, setDigits] = useState(first);
  const [hasFocus, setFocus] = useState(false);
  const label = useSpokenName('InputCustomNumber', 'title.chooseNumber.inputYourOwnNumber');

  function type(text: string) {
    const next = text.replace(/\D/g, '').slice(0, PLACES.length);
    setDigits(next);
    onChange(next);
    if (next.length === PLACES.length) Keyboard.dismiss();
  }

  return (
    <View>
      <Pressable
        name="InputCustomNumberBtn"
        spoken="title.chooseNumber.inputYourOwnNumber"
        aria-valuetext={digits}
        onPress={() => (field.current?.isFocused() ? field.current.blur() : field.current?.focus())}
        style={styles.circles}
      >
        {PLACES.map(place => (
          <View key={place} style={[styles.circle, hasFocus && place === digits.length && styles.next]}>
            <Text translate={false} h2 bold>
              {digits[place]}
            </Text>
          </View>
        ))}
      </Pressable>
      <TextInput
        ref={field}
        testID="InputCustomNumber"
        accessibilityLabel={label}
        keyboardType="number-pad"
        maxLength={PLACES.length}
        caretHidden
        value={digits}
        onChangeText={type}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
        style={styles.field}
      />
    </View>
  );
}

export function ModalPickYourOwnNumber({ visible, attempCustomNumber = 5, onPress, onModalClose }: Props) {
  const field = useRef<TextInput>(null);
  const [ownNumber, setOwnNumber] = useState('');
  const [searches, setSearches] = useState(0);
  const frame = { testID: 'PickNumberSheet', visible, onClose: onModalClose };

  function search() {
    setOwnNumber('');
    setSearches(searches + 1);
    onPress?.(ownNumber);
  }

  if (attempCustomNumber === 0) {
    return (
      <NumberSheet
        {...frame}
        hasFailed
        title="title.chooseNumber.hasMoreLimitInputYourOwnNumber"
        button={<Button title="button.seeAnotherNumber" onPress={() => onModalClose?.()} />}
      >
        <Text center color={Color.grey75} text="title.chooseNumber.tryNumberInFront" />
      </NumberSheet>
    );
  }
  return (
    <NumberSheet
      {...frame}
      title="title.chooseNumber.inputYourOwnNumber"
      onShown={() => field.current?.focus()}
      button={
        <Button
          name="FindCustomNumber"
          title="button.searchNumber"
          disabled={ownNumber.length < PLACES.length}
          onPress={search}
        />
      }
    >
      <Digits key={searches} field={field} first={ownNumber} onChange={setOwnNumber} />
    </NumberSheet>
  );
}

const CIRCLE = moderateScale(56);

const styles = sheet({
  circles: { flexDirection: 'row', justifyContent: 'center', gap: moderateScale(12), marginTop: METRICS.gutter.xs },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 2,
    borderColor: Color.grey25,
    backgroundColor: Color.grey15,
  },
  next: { borderColor: Color.skyBlue100 },
  // Android gives no focus to a field without a size.
  field: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
});
