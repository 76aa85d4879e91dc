import { AddOnList } from '@/features/catalogue/views/AddOnList';
import { ModalToppingDetail } from '@/features/renew/views/ModalToppingDetail';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';

type Props = {
  visible?: boolean;
  title?: string;
  subtitle?: string;
  addOnList?: ToppingItem[];
  activeLanguage: Language;
  onSelectTopping?: (id: ProductId) => unknown;
  onRequestClose?: () => unknown;
};

export function ModalToppingGroupGift({ visible, title, subtitle, addOnList, activeLanguage, ...on }: Props) {
  return (
    <ModalToppingDetail visible={visible} title={title} subtitle={subtitle} onClose={on.onRequestClose}>
      <AddOnList isSingle dataList={addOnList} activeLanguage={activeLanguage} selectHandler={on.onSelectTopping} />
    </ModalToppingDetail>
  );
}
