/*
 * Lets the user look up a delivery area by district, sub-district or postal code and puts the
 * chosen one into the store. The typed text goes through search(), whose answer fills the list;
 * tapping a row runs pick(), which dispatches the area and goes back. While a call is running,
 * placeholder rows take the place of the results. Each search calls off the one before it, so two
 * answers don't compete for the same list.
 */
import { useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  FormInputText,
  Icon,
  KeyboardSafeView,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  SearchPill,
  sheet,
  showFailure,
  showNotice,
  Text,
  useFocus,
  useInsets,
  useLoad,
  useScreenCalls,
} from '@/components';
import { formatPaymentCondition } from '@/features/orders/couriers/records';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setLocDelivery } from '@/store/slices/location';
import { getAllowedCities, getZipCodeList } from '../address/actions';
import type { ZipCodeArea } from '../address/records';
import { SearchItemList } from '../views/SearchItemList';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * When true, search() sends changesim: 1 along with the text; otherwise the request goes out
     * with no params.
     */
    SEARCHADDRESS: { isReqSimActiveUser?: boolean };
  }
}

export function SearchAddress({ navigation, route }: ScreenProps<'SEARCHADDRESS'>) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  // Added to the gutter below the find button, so the button stays above the bottom inset.
  const { bottom: clearance } = useInsets();
  const cities = useLoad(getAllowedCities());
  const field = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  // The text last sent, kept apart from typed so that editing the field doesn't change the note
  // under it. With no areas to show, a filled value picks the no-location note and a blank one the
  // general note with the allowed cities.
  const [searched, setSearched] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [areas, setAreas] = useState<ZipCodeArea[]>([]);

  function search() {
    field.current?.blur();
    setSearched(typed);
    // Stays true when the call is called off without an answer, which is how the focus hook below
    // knows that the search has to be sent again.
    setSearching(true);
    const params = route.params?.isReqSimActiveUser ? { changesim: 1 } : undefined;
    // The earlier call has to go before the new one starts, or its late answer could replace the
    // newer areas.
    calls.callOff();
    calls.ask(getZipCodeList({ body: { data: typed }, params }), {
      onDone(found) {
        setSearching(false);
        setAreas(found);
      },
      onFail(failure) {
        setSearching(false);
        // Only location_not_found says something about the typed text, so only then is it kept for
        // the no-location note. After a network failure, say, the general note comes back.
        if (failure !== 'location_not_found') setSearched('');
        // This only builds the action. It is dispatched below for location_not_found alone; other
        // failures go out through showFailure.
        const notFound = showNotice('zipCodeNotFound', {
          type: 'notfound',
          leftButtonTitle: 'button.changePostalCode',
        });
        dispatch(failure === 'location_not_found' ? notFound : showFailure('search for an area', failure));
      },
    });
  }

  // Another page over this one calls the search off.
  useFocus(() => isSearching && search());

  function pick(area: ZipCodeArea) {
    // A second tap while the page is already leaving would dispatch again and go back one page too
    // far.
    if (!navigation.isFocused()) return;
    // Must come before goBack(), so the page below finds the new area in the store. latlong and
    // priceList go out blank, so the payload carries no pin or prices that belong to a former
    // area.
    dispatch(
      setLocDelivery({
        city: area.kota,
        zipCode: area.kodepos,
        district: area.kecamatan,
        subDistrict: area.kelurahan,
        latlong: '',
        priceList: null,
        paymentCondition: formatPaymentCondition(area.payment_condition),
      }),
    );
    navigation.goBack();
  }

  return (
    <KeyboardSafeView style={styles.page}>
      <NavBar title="label.addressZipCode" onPressRight={() => navigation.goBack()} />
      <SearchPill style={styles.field}>
        <FormInputText
          testID="SearchArea"
          autoFocus
          noBorder
          autoCorrect={false}
          returnKeyType="search"
          placeholder="Kecamatan/Kelurahan/Kodepos"
          rightIcon="kv-search"
          value={typed}
          inputStyle={styles.entry}
          refCode={field}
          onChangeText={text => setTyped(text)}
          onPressIcon={search}
          onSubmitEditing={search}
        />
      </SearchPill>
      <ScrollView contentContainerStyle={styles.list}>
        {!isSearching && areas.length === 0 && (
          <View testID="AreaNote" style={styles.note}>
            <Icon name={searched ? 'kv-face-sad' : 'kv-warning'} size={FONTS.size.XXL} color={Color.grey75} />
            <View style={styles.words}>
              <Text
                color={Color.grey75}
                text={searched ? 'label.addressZipCodeNoteNoLocation' : 'label.addressZipCodeNote'}
              />
              {!searched && (
                <Loaded load={cities} form="figure">
                  <Text translate={false} bold>
                    {cities.data?.allowed_cities}
                  </Text>
                </Loaded>
              )}
            </View>
          </View>
        )}
        {isSearching
          ? [1, 2, 3].map(row => <SearchItemList key={row} isLoading />)
          : areas.map((area, index) => <SearchItemList key={index} data={area} onPress={pick} />)}
      </ScrollView>
      <Button
        name="FindArea"
        title="button.find"
        onPress={search}
        style={[styles.button, { marginBottom: clearance + METRICS.gutter.s }]}
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Color.grey15 },
  field: { marginHorizontal: METRICS.gutter.s, marginVertical: METRICS.gutter.xs },
  entry: { fontSize: FONTS.size.S },
  list: { paddingHorizontal: METRICS.gutter.m },
  note: { flexDirection: 'row', gap: moderateScale(12), paddingVertical: METRICS.gutter.s },
  words: { flex: 1, gap: METRICS.gutter.xs },
  button: { marginTop: METRICS.gutter.xs, marginHorizontal: METRICS.gutter.s },
});
