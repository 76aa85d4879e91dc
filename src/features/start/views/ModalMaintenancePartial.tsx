import { Button, Image, METRICS, Overlay, sheet, type PictureSource } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { setPartialMaintenancePopup, type PartialMaintenancePopup } from '@/store/slices/setting';
import { StatusCard } from './StatusCard';

type Props = Partial<PartialMaintenancePopup>;

function sourceOf(image: NonNullable<Props['image']>): PictureSource {
  if (typeof image !== 'string') return image;
  return image.includes('http') ? { uri: image } : { key: image };
}

export function ModalMaintenancePartial({ visible = false, title, desc, image, onPress }: Props) {
  const dispatch = useAppDispatch();

  function close() {
    dispatch(setPartialMaintenancePopup({ visible: false, onPress: doNothing }));
    if (typeof onPress === 'function') onPress();
  }

  return (
    <Overlay
      visible={visible}
      level="popup"
      placement="center"
      animation="slide"
      backdropColor="rgba(0, 0, 0, 0.8)"
      label={title ?? undefined}
      testID="partialMaintenance"
      style={styles.whole}
    >
      <StatusCard
        isTitleSmall
        picture={!!image && <Image source={sourceOf(image)} resizeMode="contain" style={styles.picture} />}
        title={title}
        desc={desc}
        button={<Button title="button.okay" onPress={close} />}
      />
    </Overlay>
  );
}

const styles = sheet({
  // As high as the screen, so that the card slides in from its edge.
  whole: { flexGrow: 1, justifyContent: 'center' },
  picture: { width: METRICS.isLow ? '75%' : '100%', alignSelf: 'center', aspectRatio: 1.1 },
});
