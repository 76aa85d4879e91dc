/*
 * Offers a list of entries in a bottom sheet and reports the tapped one to the parent. Entries may
 * have any shape: `listKey` names the fields to read, and the two small helpers look them up by
 * that name. The choice is not stored here; the marks are worked out from `value` on each render,
 * so the parent has to pass the new value back after `setValue`. A timer then asks the parent to
 * close the sheet.
 */
import { ScrollView, View } from 'react-native';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { RadioButton } from '@/components/controls/RadioButton';
import { RuntimeText, Text, type Translatable } from '@/components/controls/Text';
import { useTimer } from '@/components/kit/useTimer';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { BottomSheet } from './BottomSheet';
import { Overlay } from './Overlay';

/** Which field of an entry holds its label, its value, its content icon and its test id. */
type ListKey = Partial<Record<'keyDisplay' | 'keyValue' | 'keyImage' | 'keyTestId', string>>;

type Props<Entry> = Translatable<'title', 'translateTitle'> & {
  data?: readonly Entry[];
  /**
   * Compared by `===` with the field that `keyValue` names, so 1 does not match "1", and entries
   * that share a value are marked together.
   */
  value?: unknown;
  setValue?: (entry: Entry) => unknown;
  visible?: boolean;
  onRequestClose?: () => unknown;
  listKey?: ListKey;
  testId?: string;
  isChecklist?: boolean;
  translateItem?: boolean;
  /**
   * When false, the sheet stays open after a pick, so that several rows can be tapped in turn.
   */
  isCloseSelected?: boolean;
};

/**
 * For this half second the sheet stays up, so the mark can move to the tapped row before closing
 * is asked for.
 */
const CLOSE_DELAY_MS = 500;
/**
 * A caller's `listKey` replaces this object as a whole and is not merged with it. One that leaves
 * out `keyTestId` gives rows without a name.
 */
const defaultKeys: ListKey = { keyTestId: 'itemFilter' };

/**
 * The test on `name` matters: without it a missing name would look up a property called
 * "undefined". `Reflect.get` throws on anything but an object, hence the bound on `Entry`.
 */
const fieldOf = (entry: object, name?: string): unknown => (name ? Reflect.get(entry, name) : undefined);
/**
 * A missing or null field becomes an empty text, which callers test for; 0 becomes "0".
 */
const textOf = (entry: object, name?: string) => String(fieldOf(entry, name) ?? '');

function Mark({ isChosen, isChecklist }: { isChosen: boolean; isChecklist: boolean }) {
  return (
    <RadioButton
      isShadow
      bottom
      isSelected={isChosen}
      isChecklist={isChecklist}
      style={isChecklist && styles.checkBox}
      shadowStyle={isChecklist && [styles.checkShadow, { backgroundColor: isChosen ? Theme.primary() : Theme.light }]}
    />
  );
}

export function ModalFilter<Entry extends object>(props: Props<Entry>) {
  const { data = [], value = '', visible = false, listKey = defaultKeys, testId = 'btnCloseModalFilter' } = props;
  const { setValue, onRequestClose, isChecklist = true, translateItem = false, isCloseSelected = true } = props;
  const { keyDisplay, keyValue, keyImage, keyTestId } = listKey;
  // The callback looks at `visible` again, because the sheet may have been closed by other means
  // during the delay.
  const { start: closeIn } = useTimer(() => visible && onRequestClose?.());

  // The parent hears of the pick at once and of the closing later. Tapping the row that is already
  // chosen reports it again, as nothing here compares it with `value`.
  function pick(entry: Entry) {
    setValue?.(entry);
    if (isCloseSelected) closeIn(CLOSE_DELAY_MS);
  }

  // The outer `Pressable` also asks for closing, while a row is a `Pressable` of its own and takes
  // its touch first. It is kept out of the accessibility tree and the tab order, since it would
  // otherwise stand as one large button around the list.
  return (
    <Overlay
      visible={visible}
      backdropColor={Color.transparentGrey}
      backdropTestID={testId}
      onBackdropPress={onRequestClose}
      onRequestClose={onRequestClose}
    >
      <Pressable accessible={false} role="none" tabIndex={-1} onPress={() => onRequestClose?.()} style={styles.free}>
        <BottomSheet>
          <View style={styles.grabLine} />
          <RuntimeText md bold role="heading" translate={props.translateTitle} style={styles.title}>
            {props.title}
          </RuntimeText>
          <ScrollView bounces={false} contentContainerStyle={styles.rows}>
            {data.map((entry, index) => {
              // An empty name leaves the icon out altogether, so the label moves to the left edge.
              const icon = textOf(entry, keyImage);
              // Rows are keyed by place, so duplicate entries do not clash. With the default keys,
              // the third entry is named "all-2" if its `itemFilter` field is "all", and
              // "itemFilter-2" if it has none. Without `keyValue` no row is marked: the field
              // reads as undefined, and `value` falls back to an empty text.
              return (
                <Pressable
                  key={index}
                  name={keyTestId && `${textOf(entry, keyTestId) || keyTestId}-${index}`}
                  hitSlop={0}
                  onPress={() => pick(entry)}
                  style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                >
                  {!!icon && <Image contentIcon source={{ key: icon }} style={styles.icon} />}
                  <View style={styles.label}>
                    <RuntimeText md translate={translateItem}>
                      {textOf(entry, keyDisplay)}
                    </RuntimeText>
                    {fieldOf(entry, 'is_new') === true && (
                      <View style={styles.tag}>
                        <Text caption sm bold text="comic.tag_new" color={Theme.light} />
                      </View>
                    )}
                  </View>
                  <Mark isChosen={fieldOf(entry, keyValue) === value} isChecklist={isChecklist} />
                </Pressable>
              );
            })}
          </ScrollView>
        </BottomSheet>
      </Pressable>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  free: { flexShrink: 1, cursor: 'auto' },
  grabLine: {
    alignSelf: 'center',
    width: moderateScale(72),
    height: moderateScale(4),
    marginTop: moderateScale(10),
    borderRadius: moderateScale(2),
    backgroundColor: Color.grey25,
  },
  title: { flexShrink: 0, marginTop: gutter.s, marginBottom: gutter.xs, marginHorizontal: gutter.m },
  rows: { paddingBottom: gutter.xs },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(12),
    paddingHorizontal: gutter.m,
  },
  pressed: { backgroundColor: Color.grey15 },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  tag: {
    paddingVertical: moderateScale(2),
    paddingHorizontal: gutter.xxs,
    borderRadius: gutter.xxxs,
    backgroundColor: Color.forestGreen50,
  },
  checkBox: { borderRadius: moderateScale(8) },
  checkShadow: { width: moderateScale(9), borderRadius: moderateScale(9) },
});
