import {
  IMGElementContainer,
  IMGElementContentLoading,
  IMGElementContentSuccess,
  useIMGElementProps,
  useIMGElementState,
  type CustomRendererProps,
  type TBlock,
} from '@native-html/render';
import { Text } from 'react-native';
import { Color, FONTS, METRICS, sheet } from '@/components/theme';

/** What stands in the place of a picture that cannot be drawn. */
export function AlternativeText({ alt }: { alt?: string | null }) {
  if (!alt) return null;
  return (
    <Text allowFontScaling={false} style={styles.alt}>
      {alt}
    </Text>
  );
}

function AddressedPicture(props: CustomRendererProps<TBlock>) {
  const picture = useIMGElementProps(props);
  const state = useIMGElementState(picture);
  if (state.type === 'error') return <AlternativeText alt={picture.alt} />;
  return (
    <IMGElementContainer testID={picture.testID} {...picture.containerProps} style={state.containerStyle}>
      {state.type === 'success' ? <IMGElementContentSuccess {...state} /> : <IMGElementContentLoading {...state} />}
    </IMGElementContainer>
  );
}

/** The renderer's own picture, without the empty frame that it leaves for one that fails. */
export function HtmlPicture(props: CustomRendererProps<TBlock>) {
  const { src, alt } = props.tnode.attributes;
  return src ? <AddressedPicture key={src} {...props} /> : <AlternativeText alt={alt} />;
}

const styles = sheet({
  alt: {
    marginVertical: METRICS.gutter.xs,
    fontFamily: FONTS.type.regular,
    fontSize: FONTS.size.XS,
    color: Color.grey75,
    textAlign: 'center',
  },
});
