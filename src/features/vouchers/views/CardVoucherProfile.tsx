import type { PictureSource } from '@/components';
import { CardComponent } from '@/features/payment/views/CardComponent';
import type { TextKey, TextParams } from '@/languages/types';

interface Props {
  image?: PictureSource;
  category?: string;
  title?: string;
  textValidity?: TextKey | '-';
  /** The parameters of `textValidity`. */
  validity?: TextParams | null;
  onPress?: () => unknown;
}

export function CardVoucherProfile({ image, category, title, textValidity, validity, onPress }: Props) {
  return (
    <CardComponent
      name="CardVoucherProfile"
      image={image}
      topText={category}
      title={title}
      bottomText={textValidity}
      bottomTextTranslate={textValidity !== '-'}
      bottomTextProps={{ params: validity ?? undefined }}
      onPress={onPress}
    />
  );
}
