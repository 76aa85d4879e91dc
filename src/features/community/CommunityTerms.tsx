import { useState } from 'react';
import { ModalWebView } from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { ModalTnCKelvoSpace } from './views/ModalTnCKelvoSpace';

type Props = {
  /** Which of the server's terms. */
  tncType?: 'detail-page' | 'entry-point';
  visible: boolean;
  onContinue: () => unknown;
  onCancel: () => unknown;
  onRead?: () => unknown;
};

/** The terms sheet, with its detour to the full text. */
export function CommunityTerms({ tncType = 'detail-page', visible, onContinue, onCancel, onRead }: Props) {
  const language = useLanguage();
  const info = useAppSelector(state => state.kelvospace.info);
  const [agree, setAgree] = useState(false);
  const [page, setPage] = useState({ uri: '', isOpen: false });
  if (page.isOpen && !visible) setPage({ ...page, isOpen: false });

  return (
    <>
      <ModalTnCKelvoSpace
        lang={language}
        data={info}
        typeInfo="tnc"
        tncType={tncType}
        agree={agree}
        visible={visible && !page.isOpen}
        onPressRadioButton={() => setAgree(!agree)}
        onPressTop={() => visible && onContinue()}
        onPressBottom={() => visible && onCancel()}
        handleTnCKelvoSpace={uri => {
          setPage({ uri, isOpen: true });
          onRead?.();
        }}
      />
      <ModalWebView
        uri={page.uri}
        modalVisible={page.isOpen}
        onRequestClose={() => setPage({ ...page, isOpen: false })}
      />
    </>
  );
}
