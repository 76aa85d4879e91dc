import { NoticeCard, Overlay } from '@/components';

type Props = { visible?: boolean; name?: string; onPress?: () => unknown; onBackPress?: () => unknown };

export function ModalUpdateNikNokk({ visible = false, name = '', onPress, onBackPress }: Props) {
  return (
    <Overlay
      visible={visible}
      placement="center"
      animation="slide"
      backdropColor="rgba(0, 0, 0, 0.8)"
      testID="ModalUpdateNikNokk"
      onRequestClose={onBackPress}
    >
      <NoticeCard
        picture="img-popup-update-nik-nokk"
        pictureRatio={1.1}
        title="title.forceUpdateNikNokk"
        titleParams={{ name }}
        text="text.forceUpdateNikNokk"
        button="button.updateNikNok"
        onPress={onPress}
      />
    </Overlay>
  );
}
