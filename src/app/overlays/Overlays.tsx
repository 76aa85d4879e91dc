/*
 * Draws the app's store-driven overlays from one place: flags in the store say which of them show,
 * and each is wrapped in OnceShown, which holds back its view until the flag is first true.
 * Closing goes the other way, by an action that lowers the flag, so no overlay keeps its own
 * visibility here. Overlays chooses between the groups: maintenance or a forced update takes the
 * general overlays out of the tree, while the account prompts stay in it. When both of those flags
 * are set, maintenance wins.
 */
import { Modal } from '@/features/start/views/Modal';
import { Popup } from '@/components/organisms/Popup';
import { Toast } from '@/components/organisms/Toast';
import { ModalSocialAccountBinding } from '@/features/auth/views/ModalSocialAccountBinding';
import { ProductDetailModal } from '@/features/catalogue/views/ProductDetailModal';
import { PopupBirthday } from '@/features/loyalty/views/PopupBirthday';
import { PopupNonTelcoVariant } from '@/features/shop/views/PopupNonTelcoVariant';
import { ModalSuspendUserReqSim } from '@/features/simRequest/views/ModalSuspendUserReqSim';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { changeModal } from '@/store/slices/modal';
import { setPopUpVariant } from '@/store/slices/nontelco';
import { clearPopUp } from '@/store/slices/popup';
import { closeProductDetail } from '@/store/slices/products';
import { clearPopupBirthDay } from '@/store/slices/rating';
import { setIsShowPopupSuspendReqSim, setPartialMaintenancePopup, setSocmedBinding } from '@/store/slices/setting';
import { ModalForceUpdate } from '@/features/start/views/ModalForceUpdate';
import { ModalMaintenance } from '@/features/start/views/ModalMaintenance';
import { ModalMaintenancePartial } from '@/features/start/views/ModalMaintenancePartial';
import { handleGoBack, handleToggleLiveChat, onPressModalSupendReqSim, rateApps } from './callbacks';
import { OnceShown } from './OnceShown';

type PageProps = { currentPage: string };

/**
 * Holds the overlays that must give way to maintenance and a forced update. Overlays unmounts this
 * whole group then, which drops each OnceShown's memory of having been shown but leaves the store
 * flags alone. A popup whose flag is still set when the group mounts again is therefore drawn
 * again.
 */
function GeneralOverlays({ currentPage }: PageProps) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const hasModal = useAppSelector(state => state.modal.isShow);
  // The detail's show flag can be absent, and absent counts as closed, so that the modal gets a
  // real boolean.
  const hasProduct = useAppSelector(state => state.products.detail.show ?? false);
  const popup = useAppSelector(state => state.popup);
  const applicationName = useAppSelector(state => state.setting.applicationName);
  const birthday = useAppSelector(state => state.rating.popupBirthday);
  const hasVariants = useAppSelector(state => state.nontelco.popupVariant.isVisible);

  // Each child is a function, so its view is not touched until OnceShown calls it. The close given
  // to OnceShown serves a failed draw only; the view gets its own onClose or onPress for the
  // user's taps. Both must lower the same flag that feeds `when`: if close left it up, the overlay
  // would be mounted again at once and could fail again without end.
  return (
    <>
      <Toast />
      <OnceShown name="Modal" when={hasModal} close={() => dispatch(changeModal({ isShow: false, content: '' }))}>
        {() => <Modal />}
      </OnceShown>
      <OnceShown name="ProductDetailModal" when={hasProduct} close={() => dispatch(closeProductDetail())}>
        {() => <ProductDetailModal modalVisible={hasProduct} onClose={() => dispatch(closeProductDetail())} />}
      </OnceShown>
      <OnceShown name="Popup" when={popup.isShow} close={() => dispatch(clearPopUp())}>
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
      <OnceShown name="PopupBirthday" when={birthday.visible} close={() => dispatch(clearPopupBirthDay())}>
        {() => (
          <PopupBirthday
            {...birthday}
            onPress={() => dispatch(rateApps())}
            onClose={() => dispatch(clearPopupBirthDay())}
          />
        )}
      </OnceShown>
      <OnceShown
        name="PopupNonTelcoVariant"
        when={hasVariants}
        close={() => dispatch(setPopUpVariant({ isVisible: false }))}
      >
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

/**
 * Kept apart from GeneralOverlays because these two stay mounted during maintenance and a forced
 * update. The modals for those come later in the drawing order and so lie above them.
 */
function AccountPrompts() {
  const dispatch = useAppDispatch();
  const binding = useAppSelector(state => state.setting.socmedBinding);
  const isSuspended = useAppSelector(state => state.setting.isShowPopupSuspendReqSim);

  // The binding slice is spread into its view, so a field added to that slice reaches the view as
  // a prop too. onClose comes after the spread and wins over a field of the same name.
  return (
    <>
      <OnceShown
        name="ModalSocialAccountBinding"
        when={binding.isShowModal}
        close={() => dispatch(setSocmedBinding({ isShowModal: false }))}
      >
        {() => (
          <ModalSocialAccountBinding {...binding} onClose={() => dispatch(setSocmedBinding({ isShowModal: false }))} />
        )}
      </OnceShown>
      <OnceShown
        name="ModalSuspendUserReqSim"
        when={isSuspended}
        close={() => dispatch(setIsShowPopupSuspendReqSim(false))}
      >
        {() => <ModalSuspendUserReqSim visible={isSuspended} onPress={() => dispatch(onPressModalSupendReqSim())} />}
      </OnceShown>
    </>
  );
}

/** In drawing order: a later one lies above an earlier one. */
export function Overlays({ currentPage }: PageProps) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const isForceUpdate = useAppSelector(state => state.setting.isForceUpdate);
  const maintenanceMessage = useAppSelector(state => state.setting.maintenanceMessage);
  const updateMessage = useAppSelector(state => state.setting.updateMessage);
  const partial = useAppSelector(state => state.setting.partialMaintenancePopup);
  // Only one of the two barring modals may show. With maintenance and a forced update both set,
  // this is false and the maintenance modal stands alone; once maintenance ends, it turns true and
  // the update modal takes over.
  const mustUpdate = isForceUpdate && !isMaintenance;

  // The last two overlays have no close on purpose of the rule in OnceShown: if their view cannot
  // be drawn, a filled failure notice bars the app for as long as `when` holds. Giving them a
  // close would let a drawing error open the app during maintenance or past a forced update.
  return (
    <>
      {!isMaintenance && !isForceUpdate && <GeneralOverlays currentPage={currentPage} />}
      <AccountPrompts />
      <OnceShown
        name="ModalMaintenancePartial"
        when={partial.visible}
        close={() => dispatch(setPartialMaintenancePopup({ visible: false }))}
      >
        {() => <ModalMaintenancePartial {...partial} />}
      </OnceShown>
      <OnceShown name="ModalMaintenance" when={isMaintenance}>
        {() => <ModalMaintenance lang={lang} visible={isMaintenance} message={maintenanceMessage} />}
      </OnceShown>
      <OnceShown name="ModalForceUpdate" when={mustUpdate}>
        {() => <ModalForceUpdate lang={lang} visible={mustUpdate} message={updateMessage} />}
      </OnceShown>
    </>
  );
}
