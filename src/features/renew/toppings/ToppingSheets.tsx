import { useRef, type ReactNode } from 'react';
import { shallowEqual } from 'react-redux';
import { useBlur, useHasFocus, useTimer } from '@/components';
import { inOrder } from '@/features/catalogue/lists';
import { AddOnList } from '@/features/join/views/AddOnList';
import { AppRoutePush } from '@/navigation/reference';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { ModalAddOnRegion } from '../views/ModalAddOnRegion';
import { ModalToppingDetail } from '../views/ModalToppingDetail';
import { PopupNetflix } from '../views/PopupNetflix';
import { categoryNamed, mappingSelectedAddOnList, mapToppingCategoryHandler } from './grouping';
import { placeOfTopping, toggleTopping } from './steps';
import type { ToppingSheetsState } from './useToppingSheets';

const DETAIL_DELAY = 300;
const PICKER_DELAY = 100;

type ListProps = {
  toppings: ToppingItem[];
  takesSale: boolean;
  isLoading?: boolean;
  onPress: (id: ProductId) => unknown;
};

/** Reads the cart by itself, so that a tap leaves the sheet around it alone. */
function ShelfList({ toppings, takesSale, isLoading, onPress }: ListProps) {
  const language = useLanguage();
  const categories = useAppSelector(state => state.products.toppingCategory);
  const selection = useAppSelector(
    ({ order: { cart } }) => ({ ...cart.addon, ...(takesSale && cart.addonFS) }),
    shallowEqual,
  );
  return (
    <AddOnList
      dataList={toppings}
      dataCategory={categories}
      selectedValue={selection}
      selectHandler={onPress}
      isLoading={isLoading}
      activeLanguage={language}
    />
  );
}

type Props = { sheets: ToppingSheetsState; isLoading?: boolean; footer: ReactNode };

export function ToppingSheets({ sheets, isLoading, footer }: Props) {
  const { shelf, takesSale, show, close } = sheets;
  // An overlay lies over every screen, also over one that a link has opened meanwhile.
  const shown = useHasFocus() ? sheets.shown : undefined;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const toppingData = useAppSelector(state => state.products.addonData);
  const categories = useAppSelector(state => state.products.toppingCategory);
  const countries = useAppSelector(state => state.products.toppingCountry);

  const { toppingList } = mapToppingCategoryHandler(toppingData, categories);
  const toppings = shelf ? inOrder(mappingSelectedAddOnList(toppingList, shelf)) : [];
  const first = toppings.at(0);
  const destination = shelf?.region === undefined ? undefined : shelf;

  const subscription = useRef<ProductId>('');
  const picker = useTimer(() => show('toppingRegion'));
  const detail = useTimer(() =>
    AppRoutePush('SUBSCRIPTIONSADDONDETAIL', {
      addonId: subscription.current,
      setModalVisible: isVisible => show(isVisible ? 'toppingCategory' : undefined),
    }),
  );
  useBlur(detail.stop);

  function selectTopping(id: ProductId) {
    const isSubscription = categoryNamed(categories, shelf?.group)?.isSinglePurchase;
    if (!isSubscription || placeOfTopping(store.getState(), id, takesSale).isHeld) {
      return dispatch(toggleTopping(id, { takesSale }));
    }
    close();
    subscription.current = id;
    detail.start(DETAIL_DELAY);
  }

  function closeCategory() {
    close();
    if (destination) picker.start(PICKER_DELAY);
  }

  return (
    <>
      <ModalToppingDetail
        visible={shown === 'toppingCategory'}
        title={first?.title[language]}
        subtitle={first && (destination?.subtitle || first.category.desc)}
        footer={footer}
        onClose={closeCategory}
      >
        <ShelfList toppings={toppings} takesSale={takesSale} isLoading={isLoading} onPress={selectTopping} />
      </ModalToppingDetail>
      <ModalAddOnRegion
        visible={shown === 'toppingRegion'}
        toppingCountry={countries}
        onPressRegion={sheets.onPressRegion}
        onClose={close}
      />
      <PopupNetflix visible={shown === 'netflix'} onPress={close} />
    </>
  );
}
