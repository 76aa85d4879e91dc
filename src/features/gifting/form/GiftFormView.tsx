import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  Input,
  InputArea,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  Theme,
  useInsets,
} from '@/components';
import type { TextKey } from '@/languages/types';
import type { GiftHistoryEntry } from '@/store/slices/gifting';
import { phoneText } from '@/utils/phoneNumbers';
import { Validator } from '@/utils/Validator';
import { GiftHistoryList } from '../views/GiftHistoryList';

const LONGEST_NOTE = 40;

interface Props {
  name: string;
  navbar: TextKey;
  title: TextKey;
  /** Under the title. */
  children?: ReactNode;
  numberLabel: TextKey;
  /** Under the number, unless that is wrong. */
  hint: ReactNode;
  phone: string;
  note: string;
  providerIcon?: string;
  isError: boolean;
  hidesNote?: boolean;
  history: GiftHistoryEntry[];
  historyTitle: TextKey;
  onChangePhone: (text: string) => void;
  onChangeNote: (text: string) => void;
  onPressHistory: (entry: GiftHistoryEntry) => void;
  reqAccessContact: () => void;
  submitProcess: () => void;
  navigateBack: () => void;
}

export function GiftFormView({ phone, note, isError, providerIcon, ...props }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  const isNoteTooLong = note.length > LONGEST_NOTE;
  return (
    <KeyboardSafeView testID={`screen-${props.name}`} style={styles.page}>
      <NavBar title={props.navbar} onPressLeft={props.navigateBack} />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.fill} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Text lg bold role="heading" text={props.title} style={styles.title} />
          {props.children}
        </View>

        <View>
          <Text caption md color={Color.grey100} text={props.numberLabel} />
          <Input
            inputID="InputGiftRecipientNumber"
            spoken={props.numberLabel}
            keyboardType="number-pad"
            placeholder="0888 8888 8888"
            value={phoneText(phone)}
            validation={!isError}
            isLeftContentImage
            leftIcon={providerIcon ? { uri: providerIcon } : 'img-simcard-small'}
            leftIconSize={28}
            rightIcon="kv-phonebook"
            rightIconLabelID="OpenPhoneBook"
            onPressIcon={props.reqAccessContact}
            onChangeText={props.onChangePhone}
            inputStyle={styles.number}
          />
          <View style={styles.hint}>
            {isError ? (
              <Text caption md role="alert" color={Theme.red} text="gift.form.pleaseInputKelvoNumber" />
            ) : (
              <Text caption md translate={false} color={Color.grey100}>
                {props.hint}
              </Text>
            )}
          </View>
        </View>

        {!props.hidesNote && (
          <View>
            <InputArea
              name="InputMessageGift"
              label="gift.form.note"
              translatePlaceholder
              placeholder="gift.form.TypeNote"
              maxLength={LONGEST_NOTE}
              numberOfLines={3}
              isShowTextCount
              value={note}
              validate={() => new Validator(note).isNoteGifting()}
              onChangeText={props.onChangeNote}
            />
            {!isNoteTooLong && (
              <Text
                caption
                md
                color={Color.grey75}
                text="gift.form.maxNote"
                params={{ number: LONGEST_NOTE }}
                style={styles.hint}
              />
            )}
          </View>
        )}

        <GiftHistoryList list={props.history} title={props.historyTitle} onPressHistory={props.onPressHistory} />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>
        <Button
          name="ChooseGift"
          title="gift.form.chooseGift"
          disabled={isNoteTooLong || isError}
          onPress={props.submitProcess}
        />
      </View>
    </KeyboardSafeView>
  );
}

const { xxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { backgroundColor: Theme.light },
  fill: { flex: 1 },
  content: { gap: m, paddingHorizontal: m, paddingTop: xs, paddingBottom: s },
  heading: { gap: xs },
  title: { lineHeight: moderateScale(24) },
  number: { fontSize: moderateScale(18) },
  hint: { marginTop: xxs },
  footer: { paddingHorizontal: m, paddingTop: xs },
});
