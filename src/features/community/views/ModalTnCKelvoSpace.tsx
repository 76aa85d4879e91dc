import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  RadioButton,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import type { Language } from '@/languages/types';
import { doNothing } from '@/store/shapes';
import type { SpaceInfoSet } from '@/store/slices/kelvospace';

type Props = {
  lang?: Language;
  data?: SpaceInfoSet;
  typeInfo?: keyof SpaceInfoSet | '';
  tncType?: string;
  agree?: boolean;
  visible?: boolean;
  onPressTop?: () => unknown;
  onPressBottom?: () => unknown;
  onPressRadioButton?: () => unknown;
  handleTnCKelvoSpace?: (url: string) => unknown;
};

export function ModalTnCKelvoSpace({
  lang = 'id',
  data,
  typeInfo,
  tncType = '',
  agree = false,
  visible = false,
  onPressTop,
  onPressBottom,
  onPressRadioButton,
  handleTnCKelvoSpace,
}: Props) {
  if (!data || !typeInfo) return null;
  const terms = typeInfo === 'tnc' ? data.tnc[tncType] : data[typeInfo];
  if (!terms?.title) return null;
  const paragraphs = (terms.desc?.[lang] ?? '').split('|');

  return (
    <Overlay visible={visible} animation="fade" testID="CommunityTerms" onRequestClose={doNothing}>
      <BottomSheet>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Text lg bold role="heading" translate={false}>
            {terms.title[lang]}
          </Text>
          {paragraphs.map((paragraph, index) => (
            <Text key={index} translate={false} color={Color.grey75} style={styles.paragraph}>
              {paragraph.trim()}{' '}
              {index === paragraphs.length - 1 && (
                <Text
                  bold
                  role="link"
                  testID="CommunityTermsLink"
                  text="kelvoSpace.button.here"
                  onPress={() => handleTnCKelvoSpace?.(terms.url ?? '')}
                  style={styles.link}
                />
              )}
            </Text>
          ))}
          <Pressable name="CommunityAgree" onPress={() => onPressRadioButton?.()} style={styles.agreement}>
            <RadioButton isSelected={agree} style={!agree && styles.unticked} />
            <Text text="kelvoSpace.button.agree" />
          </Pressable>
          <View style={styles.foot}>
            <View style={styles.buttons}>
              <Button small name="CommunityContinue" title="button.continue" disabled={!agree} onPress={onPressTop} />
              <Button
                small
                transparent
                name="CommunityCancel"
                title="kelvoSpace.button.cancel"
                onPress={onPressBottom}
              />
            </View>
            <Image source={{ uri: terms.image }} imgWidth={moderateScale(100)} />
          </View>
        </ScrollView>
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { gap: gutter.xs, padding: moderateScale(20), paddingBottom: gutter.xxxs },
  paragraph: { lineHeight: moderateScale(20) },
  link: { textDecorationLine: 'underline' },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs, paddingVertical: gutter.xs },
  unticked: { borderColor: Color.grey50 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: gutter.m },
  buttons: { flex: 1, gap: gutter.xs },
});
