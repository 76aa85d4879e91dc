import { Color, Overlay } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { forceCloseProductDetail } from '@/store/slices/products';
import { ProductSheet } from '../detail/ProductSheet';

type Props = { modalVisible: boolean; onClose: () => unknown };

/** Shows what `setProductDetail` asks for. The sheet moves and dims the screen by itself. */
export function ProductDetailModal({ modalVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const close = () => dispatch(forceCloseProductDetail());

  return (
    <Overlay
      visible={modalVisible}
      placement="fill"
      animation="none"
      label={transformText('navbar.packageDetail', lang)}
      backdropColor={Color.transparent}
      backdropTestID="ProductSheetBackdrop"
      onBackdropPress={close}
      onRequestClose={close}
    >
      <ProductSheet onClosed={onClose} />
    </Overlay>
  );
}
