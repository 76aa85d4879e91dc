/*
 * Puts a header with a link above a list of recent transactions. The header's press goes to
 * `onPress` without arguments, while a card's button hands its record to `onPressDetail`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { sheet, ViewSection } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { TransactionRecord } from '@/store/slices/transaction';
import { CardLastTransaction } from './CardLastTransaction';

type Props = {
  lang?: Language;
  list?: TransactionRecord[];
  isLoading?: boolean;
  onPress?: () => unknown;
  onPressDetail?: (record: TransactionRecord) => unknown;
};

/**
 * While loading, each null makes a card draw its skeleton, so three rows hold the place.
 */
const PLACEHOLDERS = [null, null, null];

export const ListLastThreeTransaction = memo(function ListLastThreeTransaction(props: Props) {
  const { lang = 'id', list, isLoading, onPress, onPressDetail } = props;
  // The list isn't cut here: the caller decides how many records are shown, and this count goes
  // into the title.
  const totalTransaction = list?.length ?? 0;
  // An empty or missing list takes the other title and draws no rows.
  const title = totalTransaction ? 'usagePlan.lastThreeTransaction' : 'usagePlan.lastTransaction';
  return (
    <View>
      <ViewSection
        isShowAction
        title={transformText(title, lang, { totalTransaction })}
        actionTitle={transformText('button.seeDetail', lang)}
        onPress={() => onPress?.()}
        style={styles.header}
      />
      {(isLoading ? PLACEHOLDERS : list)?.map((record, index) => (
        <CardLastTransaction key={index} item={record} isLoading={isLoading} onPress={onPressDetail} />
      ))}
    </View>
  );
});

const styles = sheet({ header: { marginHorizontal: 0 } });
