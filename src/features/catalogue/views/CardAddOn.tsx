/*
 * Draws one add-on as a row with a picture, its quota as the title, a line of details, the price
 * and a mark. Until a record with an id has arrived, the same row holds skeletons, so the layout
 * keeps its shape. The disabled state changes the picture and mark, and also the ground unless the
 * item is selected.
 */
import { memo } from 'react';
import { Color, Image, moderateScale, sheet, Skeleton } from '@/components';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';
import { toppingQuotaText, toppingValidityText } from '../displayTexts';
import { CARD_RADIUS } from './parts/Card';
import { SelectMark } from './parts/marks';
import { NotchedRow, ROW_PICTURE, RowWords } from './parts/NotchedRow';
import { hasArrived, type Awaiting } from './parts/records';

type Props = {
  data?: Awaiting<ToppingItem>;
  activeLanguage?: Language;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** A tap leads straight on. */
  isSingle?: boolean;
  isLBO?: boolean;
  onPress?: (id: ProductId) => unknown;
};

export const CardAddOn = memo(function CardAddOn(props: Props) {
  const { data, activeLanguage = 'id', isSelected, isDisabled, isSingle, isLBO, onPress } = props;
  // An id of 0 or an empty string counts as not arrived too, and the placeholder gets no press
  // handler.
  if (!hasArrived(data) || !data.id) {
    return (
      <NotchedRow
        picture={<Skeleton width={ROW_PICTURE} height={ROW_PICTURE} />}
        mark={<Skeleton circle width={moderateScale(40)} />}
      >
        <Skeleton width={120} height={16} />
      </NotchedRow>
    );
  }

  const uri = isDisabled ? data.inactiveImage : data.image;
  // Either part may be missing; the empty ones are filtered out before the join, so a lone part
  // gets no separator.
  const blurb = [toppingValidityText(data, activeLanguage), data.description?.[activeLanguage]];
  // A row that is both selected and disabled loses its selected frame but keeps the white ground,
  // and its mark is told of both states.
  return (
    <NotchedRow
      name={`${isLBO ? 'ToppingLbo' : 'RoduzToppingBtn'}${data.id}`}
      onPress={() => onPress?.(data.id)}
      disabled={isDisabled}
      isSelected={isSelected && !isDisabled}
      color={isDisabled && !isSelected ? Color.grey25 : Color.white}
      picture={<Image source={{ uri }} resizeMode="contain" style={styles.picture} />}
      mark={
        <SelectMark isSelected={isSelected} isDisabled={isDisabled} glyph={isSingle ? 'kv-arrow-right' : 'kv-plus'} />
      }
    >
      <RowWords
        title={toppingQuotaText(data, activeLanguage)}
        blurb={blurb.filter(Boolean).join(' · ')}
        price={data.price}
      />
    </NotchedRow>
  );
});

const styles = sheet({
  picture: { width: ROW_PICTURE, height: ROW_PICTURE, borderRadius: CARD_RADIUS },
});
