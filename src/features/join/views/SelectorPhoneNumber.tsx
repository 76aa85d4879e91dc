/*
 * Draws one row of a phone number picker in one of three forms that share a base style: a button
 * that asks for a new number, a selectable number, or a skeleton. SelectorPhoneNumber chooses by
 * the props it gets: the isCustomNumberCTA key comes first, then a non-empty msisdn, and the
 * skeleton is what remains. The rows keep no state of their own; the selection comes in through
 * selectedValue and a press goes out through onPress.
 */
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { isTablet } from '@/libraries';
import { useLanguage } from '@/store/hooks';
import { numberRuns } from '../number/numberText';

export interface NumberRowProps {
  /** Without it the row is a placeholder. */
  msisdn?: string;
  /**
   * Changes the shown text only; selection and onPress still work with msisdn.
   */
  msisdnDisplay?: string;
  index?: number;
  custom?: boolean;
  /**
   * Reaches numberRuns for custom rows only, and is '62' there when left out.
   */
  keyCustom?: string;
  isActive?: boolean;
  selectedValue?: string;
  onPress?: (msisdn: string, custom: boolean) => unknown;
}

type SearchProps = { isCustomNumberCTA: true; attempt?: number; isDisabled?: boolean; onPress?: () => unknown };

const ALL_SEARCHES = 5;

function SearchRow({ attempt = 0, isDisabled, onPress }: SearchProps) {
  const language = useLanguage();
  // The counter shows for attempts 1 to 4. Attempt 2 adds " (2x …)" to the label, while 0 and
  // anything from 5 up leave the label plain.
  const count =
    attempt > 0 && attempt < ALL_SEARCHES ? ` (${attempt}x ${transformText('text.chooseNumber.again', language)})` : '';
  return (
    <Pressable
      testID="CreateNumberBtn"
      disabled={isDisabled}
      onPress={() => onPress?.()}
      style={[styles.row, isDisabled ? styles.inactive : styles.search]}
    >
      <Image contentIcon source="kv-custom-number" style={styles.icon} />
      <Text translate={false} bold>
        {transformText('text.chooseNumber.textCreateNumber', language) + count}
      </Text>
    </Pressable>
  );
}

function NumberRow(props: NumberRowProps & { msisdn: string }) {
  const { msisdn, msisdnDisplay, index = 0, custom = false, keyCustom = '62', isActive = true } = props;
  // An exact text comparison, so the same number written in another format is not selected, and
  // without a selectedValue no row is.
  const isSelected = props.selectedValue === msisdn;
  const color = isSelected ? Color.white : Color.black;
  // Selection outranks inactivity in the style: a selected row with isActive false looks selected,
  // yet cannot be pressed.
  return (
    <Pressable
      testID={`${custom ? 'CustomChooseNumber' : 'ChoosePreNumber'}${index}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      disabled={!isActive}
      onPress={() => props.onPress?.(msisdn, custom)}
      style={[styles.row, isSelected ? styles.selected : isActive ? styles.offered : styles.inactive]}
    >
      <Text translate={false} lg color={color}>
        {numberRuns(msisdnDisplay || msisdn, custom ? keyCustom : undefined).map(({ text, isBold }, place) => (
          <Text key={place} translate={false} lg bold={isBold} color={color}>
            {text}
          </Text>
        ))}
      </Text>
      {isSelected && <Icon name="kv-check" size={moderateScale(18)} color={color} style={styles.tick} />}
    </Pressable>
  );
}

export function SelectorPhoneNumber(props: NumberRowProps | SearchProps) {
  if ('isCustomNumberCTA' in props) return <SearchRow {...props} />;
  // An empty msisdn falls through to the skeleton as well. Passing msisdn again hands NumberRow
  // the narrowed type, which the spread alone would not.
  if (props.msisdn) return <NumberRow {...props} msisdn={props.msisdn} />;
  return (
    <View style={[styles.row, styles.offered, styles.waiting]}>
      {[200, 120].map(length => (
        <Skeleton key={length} width={moderateScale(length)} height={xs} radius={moderateScale(30)} />
      ))}
    </View>
  );
}

/**
 * The components above use xs and styles only while rendering, when the module has been evaluated,
 * so declaring them down here works. Reading them at the top level above this point would throw.
 */
const { xs, s } = METRICS.gutter;

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xs,
    height: moderateScale(isTablet ? 45 : 48),
    borderRadius: moderateScale(10),
  },
  offered: { backgroundColor: Color.white, ...METRICS.dynamicShadow(3) },
  selected: { backgroundColor: Color.skyBlue100, ...METRICS.dynamicShadow(1) },
  inactive: { backgroundColor: Color.grey25 },
  search: { borderWidth: 1, borderColor: Color.skyBlue100, backgroundColor: Color.skyBlue25 },
  waiting: { flexDirection: 'column' },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  tick: { position: 'absolute', right: s },
});
