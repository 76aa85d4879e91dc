import { LinearGradient } from 'expo-linear-gradient';
import { Color, Image, sheet, width, type PictureKey } from '@/components';

const FADE = 0.16;
const CLEAR_BLUE = 'rgba(0, 188, 241, 0)';

type Props = {
  source: PictureKey;
  /** Both in widths of the window. */
  height: number;
  drop: number;
};

/** The picture of a blue header, hung so low that its motif stays clear of the tabs' names. */
export function HungPicture({ source, height, drop }: Props) {
  return (
    <>
      <Image source={source} style={[styles.picture, { bottom: -drop * width, height: height * width }]} />
      <LinearGradient
        colors={[Color.skyBlue100, CLEAR_BLUE]}
        style={[styles.seam, { bottom: (height - drop - FADE) * width }]}
      />
    </>
  );
}

const styles = sheet({
  picture: { position: 'absolute', width },
  // A little higher than the picture's edge, which would show through.
  seam: { position: 'absolute', width, height: FADE * width + 2 },
});
