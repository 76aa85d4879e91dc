import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  FONTS,
  Html,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { addressOrKey } from '@/features/web/contentPictures';
import type { Language } from '@/languages/types';
import type { PartialMaintenanceContent } from '@/store/slices/setting';

type Props = {
  visible?: boolean;
  data?: PartialMaintenanceContent | null;
  lang?: Language;
  onClose?: () => unknown;
  onPressLink?: () => unknown;
};

const asOneParagraph = (markup: string) => `<p>${markup.replaceAll('</p>', ' ').replaceAll('<p>', '')}</p>`;

/** Says that the civil registry cannot be reached, so that no SIM can be activated for now. */
export function ModalDukcapil({ visible = false, data, lang = 'id', onClose, onPressLink }: Props) {
  if (!data) return null;
  const description = data[`desc_${lang}`];

  return (
    <Overlay
      visible={visible}
      placement="bottom"
      backdropColor={Color.transparentGrey80}
      testID="ModalDukcapil"
      onRequestClose={onClose}
    >
      <BottomSheet>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Image source={addressOrKey(data.image ?? '')} resizeMode="contain" style={styles.picture} />
          <Text md bold role="heading" numberOfLines={2} translate={false} style={styles.title}>
            {data[`title_${lang}`]}
          </Text>
          {description ? (
            <Html html={asOneParagraph(String(description))} baseStyle={styles.description} />
          ) : (
            <View style={styles.noDescription} />
          )}
          {!!data.faq_text && (
            <Pressable role="link" onPress={() => onPressLink?.()} style={styles.link}>
              <Text caption lg underline color={Color.skyBlue125} translate={false}>
                {data.faq_text}
              </Text>
            </Pressable>
          )}
        </ScrollView>
        <Button title="button.back" onPress={() => onClose?.()} style={styles.button} />
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { padding: gutter.m },
  picture: { alignSelf: 'center', width: moderateScale(247), height: moderateScale(153), marginBottom: gutter.s },
  title: { lineHeight: moderateScale(24) },
  description: { fontSize: FONTS.size.XS, lineHeight: moderateScale(20) },
  noDescription: { height: 150 },
  link: { alignSelf: 'flex-start' },
  button: { marginHorizontal: gutter.m },
});
