/*
 * Suggests places while the user types and hands the picked one, with its coordinates and postal
 * code, to the caller's setAddressHandler. Each keystroke goes through type(), which restarts a
 * timer; when that runs out, search() asks for suggestions and records how it ended. Tapping a
 * suggestion makes a second request for its details before the page goes back. An unset outcome
 * means that no answer has come yet, and the list area reads its loading, failure and
 * nothing-found states from that.
 */
import { useState } from 'react';
import { underCover } from '@/api/underCover';
import {
  Color,
  FONTS,
  FormInputText,
  KeyboardSafeView,
  Lost,
  METRICS,
  moderateScale,
  NavBar,
  Panel,
  Pressable,
  ScrollView,
  SearchPill,
  sheet,
  Text,
  useFocus,
  useScreenCalls,
  useTimer,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { getAddressDetailGoogle, searchAddressGoogle } from '../address/actions';
import type { PlaceSuggestion } from '../address/records';
import type { PinnedAddress } from '../map/spots';
import { PlaceWords } from '../views/parts';
import { SearchItemList } from '../views/SearchItemList';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * The result travels through this callback and not through the store; without a handler the
     * page simply goes back.
     */
    SEARCHADDRESSGOSEND: { setAddressHandler?: (place: PinnedAddress) => unknown };
  }
}

const TYPING_PAUSE = 800;
/**
 * Counted in characters: "ba" sends nothing, "ban" starts the timer.
 */
const SHORTEST_SEARCH = 3;

export function SearchAddressGosend({ navigation, route }: ScreenProps<'SEARCHADDRESSGOSEND'>) {
  // Searches and picks have separate holders, so the callOff() on each keystroke leaves a running
  // detail request alone.
  const searching = useScreenCalls();
  const picking = useScreenCalls();
  const [typed, setTyped] = useState('');
  const [outcome, setOutcome] = useState<'found' | 'lost'>();
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);

  function search() {
    // Encodes word by word and joins with plus signs, so "jalan a & b" becomes "jalan+a+%26+b".
    // Encoding the whole text at once would turn the spaces into %20 instead.
    const input = typed.split(' ').map(encodeURIComponent).join('+');
    const params = { input, language: 'id', components: 'country:id' };
    const end = (result: typeof outcome, found: PlaceSuggestion[]) => {
      setSuggestions(found);
      setOutcome(result);
    };
    // Earlier suggestions stay in the list while the new call runs; the placeholder row shows only
    // when there are none.
    setOutcome(undefined);
    searching.callOff();
    searching.ask(searchAddressGoogle({ params, isShowDefaultErrorPopup: false }), {
      onDone: found => end('found', found),
      onFail: () => end('lost', []),
    });
  }
  const pause = useTimer(search);
  // Another page over this one calls the search off.
  useFocus(() => typed.length >= SHORTEST_SEARCH && !outcome && search());

  // Anything still waiting or running belongs to the old text, so both the timer and the call are
  // stopped before a new pause begins. One or two characters also empty the list, while a cleared
  // field leaves it as it is.
  function type(text: string) {
    setTyped(text);
    setOutcome(undefined);
    pause.stop();
    searching.callOff();
    if (text.length >= SHORTEST_SEARCH) pause.start(TYPING_PAUSE);
    else if (text) setSuggestions([]);
  }

  const pick = ({ name, placeId }: PlaceSuggestion) =>
    picking.ask(underCover(getAddressDetailGoogle({ params: { placeid: placeId, language: 'id' } })), {
      onDone({ latlong, zipCode }) {
        // The name comes from the tapped suggestion, the coordinates and postal code from the
        // detail answer. The handler runs before the page goes back.
        route.params?.setAddressHandler?.({ address: name, latlong, zipCode });
        navigation.goBack();
      },
    });

  // Gates the three states below, which outcome then tells apart: unset is loading, lost offers a
  // retry, found means that nothing matched. Below the shortest length none of them appears.
  const hasNone = typed.length >= SHORTEST_SEARCH && suggestions.length === 0;

  return (
    <KeyboardSafeView style={styles.page}>
      <NavBar onPressRight={() => navigation.goBack()} />
      <SearchPill style={styles.field}>
        <FormInputText
          testID="PlaceInput"
          autoFocus
          noBorder
          autoCorrect={false}
          translatePlaceholder
          placeholder="button.delivery.titleSetLatLong"
          rightIcon="kv-search"
          value={typed}
          inputStyle={styles.entry}
          onChangeText={type}
        />
      </SearchPill>
      <ScrollView contentContainerStyle={styles.list}>
        {hasNone && !outcome && <SearchItemList isLoading />}
        {hasNone && outcome === 'lost' && <Lost onRetry={search} />}
        {hasNone && outcome === 'found' && (
          <Text center color={Color.grey75} text="button.delivery.addressPredictionsNotFound" />
        )}
        {suggestions.map(suggestion => (
          <Panel key={suggestion.placeId}>
            <Pressable testID="PlaceSuggestion" onPress={() => pick(suggestion)} style={styles.suggestion}>
              <PlaceWords address={suggestion.name} />
            </Pressable>
          </Panel>
        ))}
      </ScrollView>
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Color.grey15 },
  field: { marginVertical: METRICS.gutter.xxs, marginHorizontal: METRICS.gutter.s },
  entry: { fontSize: FONTS.size.S },
  list: { gap: moderateScale(12), padding: METRICS.gutter.s },
  suggestion: { flexDirection: 'row', padding: METRICS.gutter.s },
});
