/*
 * Shows the text inputs in their various states, along with a multi-line area, a dropdown and an
 * address search. The editable ones keep their text in one form object: a control reports new
 * text, change stores it under the field's name, and the next render hands it back as the value.
 */
import { useState } from 'react';
import { Input } from '@/components/controls/Input';
import { InputArea } from '@/components/controls/InputArea';
import { InputSearchAddress } from '@/features/pickup/views/InputSearchAddress';
import { Dropdown } from '@/spare/controls/Dropdown';
import { Validator } from '@/utils/Validator';
import { Specimen } from '../Specimen';

/**
 * The keys double as field names. Some fields start filled, because what they show needs text: a
 * number marked as wrong, a place to clear, an amount.
 */
const initial = {
  number: '',
  wrong: '0812',
  search: '',
  place: 'Kemang',
  amount: '15000',
  address: '',
  note: '',
  plain: '',
  outlet: '',
};

export function Fields() {
  const [form, setForm] = useState(initial);
  // Inputs that take this function directly must supply the field name as the second argument, and
  // their type is a key of initial for that reason. The others wrap the call and name the field
  // themselves. Without a name, the text would land under the key 'undefined'. The spread keeps
  // the remaining fields.
  const change = (text: string, field: keyof typeof initial) => setForm({ ...form, [field]: text });

  // The wrong number has validation fixed at false, so it stays invalid whatever is typed. The
  // locked and the hidden input have constant values and no handler. Pressing the place's icon
  // empties that field, and the note's check reads the text of the current render.
  return (
    <>
      <Specimen title="Empty, invalid, locked, hidden">
        <Input
          inputID="number"
          label="label.phoneNumber"
          placeholder="08xx"
          type="number"
          value={form.number}
          onChangeText={change}
          rightIcon="kv-phonebook"
        />
        <Input
          label="label.recipientNumber"
          type="wrong"
          value={form.wrong}
          onChangeText={change}
          validation={false}
          notes="gift.form.pleaseInputKelvoNumber"
        />
        <Input
          label="label.phoneNumber"
          value="0851 5500 1234"
          editable={false}
          bold
          notes="msisdnAuth.label.default"
        />
        <Input isPassword value="rahasia" />
      </Specimen>
      <Specimen title="With icons, as an amount">
        <Input
          translatePlaceholder
          placeholder="faq.text.placeholderSearch"
          type="search"
          value={form.search}
          onChangeText={change}
          rightIcon="kv-search"
        />
        <Input
          leftIcon="location"
          isLeftContentImage
          type="place"
          value={form.place}
          onChangeText={change}
          rightIcon="kv-close"
          onPressIcon={() => change('', 'place')}
        />
        <Input numeric value={form.amount} onValueChange={({ value }) => change(value, 'amount')} />
      </Specimen>
      <Specimen title="Several lines: plain, with counter and message">
        <InputArea label="label.addressLocation" type="address" value={form.address} onChangeText={change} />
        <InputArea
          label="gift.text.note"
          placeholder=""
          isShowTextCount
          forceValidation
          type="note"
          value={form.note}
          onChangeText={change}
          validate={() => new Validator(form.note).isRequired().isNoteGifting()}
        />
      </Specimen>
      <Specimen title="Plain">
        <Dropdown placeholder="Jakarta" value={form.plain} onChangeText={text => change(text, 'plain')} />
      </Specimen>
      <Specimen title="Search for a pickup point">
        <InputSearchAddress
          isUnderline
          placeholder="Jakarta Selatan, DKI Jakarta"
          value={form.outlet}
          onChangeText={text => change(text, 'outlet')}
        />
      </Specimen>
    </>
  );
}
