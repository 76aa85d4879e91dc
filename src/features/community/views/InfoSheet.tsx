import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BottomSheet, Color, Image, METRICS, moderateScale, Overlay, ScrollView, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import { doNothing } from '@/store/shapes';
import type { SpaceInfo } from '@/store/slices/kelvospace';

type Props = {
  testID: string;
  info?: Partial<SpaceInfo>;
  lang: Language;
  visible: boolean;
  /** Runs on in the last paragraph. */
  ending?: ReactNode;
  aboveButtons?: ReactNode;
  children: ReactNode;
};

export function InfoSheet({ testID, info, lang, visible, ending, aboveButtons, children }: Props) {
  if (!info?.title) return null;
  const paragraphs = (info.desc?.[lang] ?? '').split('|');

  return (
    <Overlay visible={visible} animation="fade" testID={testID} onRequestClose={doNothing}>
      <BottomSheet>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Text lg bold role="heading" translate={false}>
            {info.title[lang]}
          </Text>
          {paragraphs.map((paragraph, index) => (
            <Text key={index} translate={false} color={Color.grey75} style={styles.paragraph}>
              {paragraph.trim()} {index === paragraphs.length - 1 && ending}
            </Text>
          ))}
          {aboveButtons}
          <View style={styles.foot}>
            <View style={styles.buttons}>{children}</View>
            <Image source={{ uri: info.image }} imgWidth={moderateScale(100)} />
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
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: gutter.m, marginTop: gutter.xs },
  buttons: { flex: 1, gap: gutter.xs },
});
