/*
 * Opens the product detail sheet for several kinds of package and for goods. A trigger first fills
 * the store's bundle data, then stores a detail request with its button handlers. The modal's
 * visibility is read back from the same slice, and closing it dispatches to that slice too. The
 * handlers note each press in local state, so the page shows which buttons were used and in what
 * order.
 */
import { useState } from 'react';
import { Text } from '@/components/controls/Text';
import { transformItemNonTelco } from '@/features/catalogue/goods/records';
import { ProductDetailModal } from '@/features/catalogue/views/ProductDetailModal';
import type { Language } from '@/languages/types';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import {
  closeProductDetail,
  setBundleData,
  setProductDetail,
  type ProductDetailRequest,
} from '@/store/slices/products';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';
import { media, samplePackages } from './cards/samples';

/**
 * Terms as HTML fragments, eight per language in the same order. A language without a list here
 * would make the builder below throw, as it indexes this object with no fallback.
 */
const terms = {
  id: [
    'Kuota utama berlaku <b>24 jam</b> di semua jaringan dan untuk semua aplikasi.',
    'Masa aktif dihitung sejak pembayaran diterima dan berakhir pukul 23.59 WIB.',
    'Kalau kamu punya beberapa paket, yang paling cepat berakhir dipakai lebih dulu.',
    'Sisa kuota hangus di akhir masa aktif dan gak bisa ditukar dengan pulsa.',
    'Kuota bisa dibagi ke perangkat lain lewat hotspot tanpa biaya tambahan.',
    'Paket ini gak berlaku di luar negeri. Pakai topping roaming kalau kamu bepergian.',
    'Kamu dapat pemberitahuan saat kuota tinggal 10% dan sehari sebelum berakhir.',
    'Harga sudah termasuk pajak. Paket yang sudah aktif gak bisa dibatalkan.',
  ],
  en: [
    'The main data works <b>all day</b>, on every network and for every app.',
    'The active period starts when we receive your payment and ends at 23:59 WIB.',
    'If you hold several packages, the one that ends first is used first.',
    'Data that is left lapses with the package and cannot be traded for credit.',
    'You can share the data with other devices through a hotspot at no charge.',
    'This package does not work abroad. Add a roaming topping when you travel.',
    'We tell you when 10% of the data is left, and a day before the package ends.',
    'The price includes tax. A package that is active cannot be cancelled.',
  ],
};

/**
 * Joins a bold heading and a numbered list into one HTML string. The terms go in unescaped, which
 * is what keeps the bold part of the first one.
 */
const described = (language: Language) =>
  `<p><b>${{ id: 'Ketentuan', en: 'Terms' }[language]}</b></p><ol>${terms[language].map(term => `<li>${term}</li>`).join('')}</ol>`;

/**
 * Builds a goods record in the snake_case form that transformItemNonTelco takes and returns the
 * converted item. Variants point at attributes by id: [1, 4] is blue in M with 7 in stock, [2, 5]
 * is black in L with 5. Those add up to the 12 in total_available. White, id 3, belongs to no
 * variant, so it can be listed but not matched to stock.
 */
function sampleShirt(language: Language) {
  // Picks one language at build time, so the shirt must be built again when the language changes.
  // The attribute names carry both languages instead.
  const say = (id: string, en: string) => ({ id, en })[language];
  const colour = { type: 'color', name_id: 'Warna', name_en: 'Colours' };
  const size = { type: 'size', name_id: 'Ukuran', name_en: 'Sizes' };
  return transformItemNonTelco({
    id: 31,
    slug: 'kaos-kelvo',
    title: say('Kaos Kelvo Katun Adem', 'Kelvo Soft Cotton T-shirt'),
    desc: say('Katun 24s yang adem, plus kuota buat sebulan.', 'Cool 24s cotton, with a month of data on top.'),
    price: 129_000,
    data: 5,
    validity: 30,
    merchandise_data: {
      images: [media('goods-shirt'), media('goods-shirt-dark')],
      total_available: 12,
      attributes: [
        { ...colour, id: 1, value: say('Biru', 'Blue') },
        { ...colour, id: 2, value: say('Hitam', 'Black') },
        { ...colour, id: 3, value: say('Putih', 'White') },
        { ...size, id: 4, value: 'M' },
        { ...size, id: 5, value: 'L' },
      ],
      variant: [
        { id: 1, sku: 'KAOS-BIRU-M', stock: 7, attribute_ids: [1, 4] },
        { id: 2, sku: 'KAOS-HITAM-L', stock: 5, attribute_ids: [2, 5] },
      ],
    },
  });
}

export function ProductSheet() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // The flag may be unset in the store, and the modal is then given false.
  const isShown = useAppSelector(state => state.products.detail.show ?? false);
  const [presses, setPresses] = useState<string[]>([]);
  const { payday, binge, unlimited } = samplePackages(language);
  // The long terms are added to a copy in both languages. The suggestions in opener use the plain
  // payday item and so go without them.
  const data = { ...payday, packageDescription: { id: described('id'), en: described('en') } };

  // Returns a handler rather than recording at once. The updater form matters because handlers
  // kept in the store can outlive the render that made them; each still appends to the latest
  // list, as in "cart, cart, primary".
  const note = (press: string) => () => setPresses(earlier => [...earlier, press]);
  const opener = (request: ProductDetailRequest) => () => {
    // Makes pairs of id and item for Object.fromEntries, so two packages with the same id would
    // collapse into the later one. The flag goes on copies, leaving the samples unchanged.
    const suggested = [payday, binge, unlimited].map(item => [item.id, { ...item, isPredefined: true }]);
    // Stored before the detail request, so the suggestions are already there when the sheet is
    // asked to show.
    dispatch(setBundleData(Object.fromEntries(suggested)));
    const buttons = { onPressCart: note('cart'), onPressPrimary: note('primary'), onPressSecondary: note('add') };
    // The buttons are spread last and therefore replace any handlers of the same names in the
    // request.
    dispatch(setProductDetail({ ...request, ...buttons }));
  };

  // The two goods entries differ only in forceFullscreen. The gift request blanks the description
  // to show the sheet without one.
  return (
    <>
      <Triggers
        title="Product sheet"
        actions={{
          package: opener({ type: 'PREDEFINED_PACKAGE', data }),
          subscription: opener({ type: 'AUTORENEWAL_PACKAGE', data, closeOnPress: true }),
          'send gift': opener({ type: 'SEND_GIFT_PACKAGE', data: unlimited, closeOnPress: true }),
          'request gift': opener({ type: 'REQUEST_GIFT_PACKAGE', data: { ...binge, desc: '' }, closeOnPress: true }),
          recommended: opener({ type: 'RECOMMENDATION_PACKAGE', data, closeOnPress: true }),
          goods: opener({ type: 'nontelco', data: sampleShirt(language) }),
          'goods from a link': opener({ type: 'nontelco', data: sampleShirt(language), forceFullscreen: true }),
        }}
      />
      <Specimen title="Pressed">
        <Text translate={false} testID="presses">
          {presses.join(', ') || '-'}
        </Text>
      </Specimen>
      <ProductDetailModal modalVisible={isShown} onClose={() => dispatch(closeProductDetail())} />
    </>
  );
}
