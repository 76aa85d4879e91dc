import { Modal } from '@/features/start/views/Modal';
import { Popup } from '@/components/organisms/Popup';
import { Toast } from '@/components/organisms/Toast';
import { ModalSocialAccountBinding } from '@/features/auth/views/ModalSocialAccountBinding';
import { ProductDetailModal } from '@/features/catalogue/views/ProductDetailModal';
import { PopupBirthday } from '@/features/loyalty/views/PopupBirthday';
import { PopupNonTelcoVariant } from '@/features/shop/views/PopupNonTelcoVariant';
import { ModalSuspendUserReqSim } from '@/features/simRequest/views/ModalSuspendUserReqSim';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { setPopUpVariant } from '@/store/slices/nontelco';
import { clearPopUp } from '@/store/slices/popup';
import { closeProductDetail } from '@/store/slices/products';
import { setSocmedBinding } from '@/store/slices/setting';
import { ModalForceUpdate } from '@/features/start/views/ModalForceUpdate';
import { ModalMaintenance } from '@/features/start/views/ModalMaintenance';
import { ModalMaintenancePartial } from '@/features/start/views/ModalMaintenancePartial';
import { handleGoBack, handleToggleLiveChat, onPressModalSupendReqSim, rateApps } from './callbacks';
import { OnceShown } from './OnceShown';

type PageProps = { currentPage: string };

function GeneralOverlays({ currentPage }: PageProps) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const hasModal = useAppSelector(state => state.modal.isShow);
  const hasProduct = useAppSelector(state => state.products.detail.show ?? false);
  const popup = useAppSelector(state => state.popup);
  const applicationName = useAppSelector(state => state.setting.applicationName);
  const birthday = useAppSelector(state => state.rating.popupBirthday);
  const hasVariants = useAppSelector(state => state.nontelco.popupVariant.isVisible);

  return (
    <>
      <Toast />
      <OnceShown when={hasModal}>{() => <Modal />}</OnceShown>
      <OnceShown when={hasProduct}>
        {() => <ProductDetailModal modalVisible={hasProduct} onClose={() => dispatch(closeProductDetail())} />}
      </OnceShown>
      <OnceShown when={popup.isShow}>
        {() => (
          <Popup
            popup={popup}
            currentPage={currentPage}
            applicationName={applicationName}
            onPressDefault={() => dispatch(clearPopUp())}
            handleGoBack={() => dispatch(handleGoBack(currentPage))}
            handleToggleLiveChat={() => dispatch(handleToggleLiveChat(currentPage))}
          />
        )}
      </OnceShown>
      <OnceShown when={birthday.visible}>
        {() => <PopupBirthday {...birthday} onPress={() => dispatch(rateApps())} />}
      </OnceShown>
      <OnceShown when={hasVariants}>
        {() => (
          <PopupNonTelcoVariant
            lang={lang}
            visible={hasVariants}
            onClose={() => dispatch(setPopUpVariant({ isVisible: false }))}
          />
        )}
      </OnceShown>
    </>
  );
}

function AccountPrompts() {
  const dispatch = useAppDispatch();
  const binding = useAppSelector(state => state.setting.socmedBinding);
  const isSuspended = useAppSelector(state => state.setting.isShowPopupSuspendReqSim);

  return (
    <>
      <OnceShown when={binding.isShowModal}>
        {() => (
          <ModalSocialAccountBinding {...binding} onClose={() => dispatch(setSocmedBinding({ isShowModal: false }))} />
        )}
      </OnceShown>
      <OnceShown when={isSuspended}>
        {() => <ModalSuspendUserReqSim visible={isSuspended} onPress={() => dispatch(onPressModalSupendReqSim())} />}
      </OnceShown>
    </>
  );
}

/** In drawing order: a later one lies above an earlier one. */
export function Overlays({ currentPage }: PageProps) {
  const lang = useLanguage();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const isForceUpdate = useAppSelector(state => state.setting.isForceUpdate);
  const maintenanceMessage = useAppSelector(state => state.setting.maintenanceMessage);
  const updateMessage = useAppSelector(state => state.setting.updateMessage);
  const partial = useAppSelector(state => state.setting.partialMaintenancePopup);
  const mustUpdate = isForceUpdate && !isMaintenance;

  return (
    <>
      {!isMaintenance && !isForceUpdate && <GeneralOverlays currentPage={currentPage} />}
      <AccountPrompts />
      <OnceShown when={partial.visible}>{() => <ModalMaintenancePartial {...partial} />}</OnceShown>
      <OnceShown when={isMaintenance}>
        {() => <ModalMaintenance lang={lang} visible={isMaintenance} message={maintenanceMessage} />}
      </OnceShown>
      <OnceShown when={mustUpdate}>
        {() => <ModalForceUpdate lang={lang} visible={mustUpdate} message={updateMessage} />}
      </OnceShown>
    </>
  );
}
