import { useRef, type ReactNode } from 'react';
import { shallowEqual } from 'react-redux';
import { Loaded, useBlur, useTimer } from '@/components';
import { inOrder } from '@/features/catalogue/lists';
import { AddOnList } from '@/features/catalogue/views/AddOnList';
import { AppRoutePush } from '@/navigation/reference';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { isChosen, toggleTopping } from '../basket/selection';
import { ModalAddOnRegion } from '../views/ModalAddOnRegion';
import { ModalToppingDetail } from '../views/ModalToppingDetail';
import { PopupNetflix } from '../views/PopupNetflix';
import { categoryNamed, mappingSelectedAddOnList, mapToppingCategoryHandler } from './grouping';
import type { ToppingCatalogue } from './loading';
import type { ToppingSheet } from './steps';
import type { ToppingSheetsState } from './useToppingSheets';

const DETAIL_DELAY = 300;
const PICKER_DELAY = 100;

type ListProps = {
  toppings: ToppingItem[];
  takesSale: boolean;
  onPress: (id: ProductId) => unknown;
};

/** Reads the cart by itself, so that a tap leaves the sheet around it alone. */
function ShelfList({ toppings, takesSale, onPress }: ListProps) {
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
      activeLanguage={language}
    />
  );
}

type Props = { sheets: ToppingSheetsState; isInFront: boolean; catalogue: ToppingCatalogue; footer: ReactNode };

export function ToppingSheets({ sheets, isInFront, catalogue, footer }: Props) {
  const { shelf, takesSale, setModalVisible } = sheets;
  // An overlay lies over every screen, also over one that a link has opened meanwhile.
  const isShown = (name: ToppingSheet) => isInFront && sheets.modalVisible[name];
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
  const picker = useTimer(() => setModalVisible('toppingRegion', true));
  const detail = useTimer(() =>
    AppRoutePush('SUBSCRIPTIONSADDONDETAIL', {
      addonId: subscription.current,
      setModalVisible: isVisible => setModalVisible('toppingCategory', isVisible),
    }),
  );
  useBlur(detail.stop);

  function selectTopping(id: ProductId) {
    const isSubscription = categoryNamed(categories, shelf?.group)?.isSinglePurchase;
    const state = store.getState();
    const isHeld = isChosen(state, 'addon', id) || (takesSale && isChosen(state, 'addonFS', id));
    if (!isSubscription || isHeld) return dispatch(toggleTopping(id, { takesSale }));
    setModalVisible('toppingCategory', false);
    subscription.current = id;
    detail.start(DETAIL_DELAY);
  }

  function closeCategory() {
    setModalVisible('toppingCategory', false);
    if (destination) picker.start(PICKER_DELAY);
  }

  return (
    <>
      <ModalToppingDetail
        visible={isShown('toppingCategory')}
        title={first ? first.title[language] : (shelf?.title ?? shelf?.region)}
        subtitle={first && (destination?.subtitle || first.category.desc)}
        footer={footer}
        onClose={closeCategory}
      >
        <Loaded
          load={{ ...catalogue.toppings, isEmpty: !first }}
          placeholder={<AddOnList isLoading activeLanguage={language} />}
          empty="catalogue.nothingOnSale"
        >
          <ShelfList toppings={toppings} takesSale={takesSale} onPress={selectTopping} />
        </Loaded>
      </ModalToppingDetail>
      <ModalAddOnRegion
        visible={isShown('toppingRegion')}
        load={catalogue.destinations}
        toppingCountry={countries}
        onPressRegion={sheets.onPressRegion}
        onClose={() => setModalVisible('toppingRegion', false)}
      />
      <PopupNetflix visible={isShown('netflix')} onPress={() => setModalVisible('netflix', false)} />
    </>
  );
}
