import { useState } from 'react';
import {
  Color,
  ContactItem,
  FormInputText,
  KeyboardSafeView,
  List,
  METRICS,
  NavBar,
  sheet,
  useTimer,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setRoduzContactReceiver, type PhoneContact } from '@/store/slices/contact';
import { setIsGiftFromContacts, setPhoneGift } from '@/store/slices/order';
import { contactRows } from '../contacts/records';

declare module '@/navigation/routes' {
  interface RouteParams {
    CONTACT: { isGift?: boolean };
  }
}

const TYPING_PAUSE = 750;

export function Contact({ navigation, route }: ScreenProps<'CONTACT'>) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(state => state.contact.list);
  const [typed, setTyped] = useState('');
  const [filter, setFilter] = useState('');
  const pause = useTimer(() => setFilter(typed));

  function type(text: string) {
    setTyped(text);
    if (!text) setFilter('');
    pause.start(TYPING_PAUSE);
  }

  function pick(contact: PhoneContact) {
    if (!navigation.isFocused()) return;
    if (route.params?.isGift) {
      dispatch(setIsGiftFromContacts(true));
      dispatch(setPhoneGift(contact.phone));
    } else {
      dispatch(setRoduzContactReceiver(contact));
    }
    navigation.goBack();
  }

  return (
    <KeyboardSafeView style={styles.page}>
      <NavBar title="navbar.chooseNumber" onPressLeft={() => navigation.goBack()} />
      <FormInputText
        testID="SearchContact"
        label="form.label.searchContact"
        rightIcon="kv-search"
        autoCorrect={false}
        value={typed}
        onChangeText={type}
        containerStyle={styles.field}
      />
      <List
        testID="Contacts"
        bounces={false}
        showsVerticalScrollIndicator={false}
        data={contactRows(list, filter)}
        keyExtractor={contact => contact.phone}
        renderItem={({ item }) => <ContactItem data={item} onPress={pick} />}
        contentContainerStyle={styles.list}
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Color.white },
  field: { marginHorizontal: METRICS.gutter.m, marginTop: METRICS.gutter.s, marginBottom: METRICS.gutter.xs },
  list: { paddingHorizontal: METRICS.gutter.m, paddingBottom: METRICS.gutter.xl },
});
