import { NoticeCard, Overlay } from '@/components';

export function ModalSuspendUserReqSim({ visible = false, onPress }: { visible?: boolean; onPress?: () => unknown }) {
  return (
    <Overlay visible={visible} placement="center" backdropColor="rgba(0, 0, 0, 0.8)" testID="ModalSuspendUserReqSim">
      <NoticeCard
        picture="imgPopCorn"
        pictureRatio={1.4}
        title="popup.title.suspendReqSim"
        text="popup.desc.suspendReqSim"
        button="requestSimCard.button.checkStatus"
        onPress={onPress}
      />
    </Overlay>
  );
}
