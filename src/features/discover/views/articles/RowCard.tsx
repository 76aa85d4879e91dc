import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { datedLine, readingTimeOf, SEPARATOR } from '../../articles/wording';
import {
  Info,
  LinePlaceholder,
  Provider,
  providerLink,
  ProviderPlaceholder,
  StampChip,
  Title,
  type ArticleLayout,
} from './parts';

type Look = { isPrimary: boolean; style?: StyleProp<ViewStyle>; styleImage?: StyleProp<ImageStyle> };

const Line = ({ wraps, children }: { wraps?: boolean; children: ReactNode }) => (
  <View style={[styles.line, wraps && styles.wrapping]}>{children}</View>
);

export function RowCard(props: ArticleLayout & Look) {
  const { article, lang, isPrimary, onPress } = props;
  const info = datedLine(article, 'D MMM', lang, readingTimeOf(article, lang));
  return (
    <Pressable
      name={`Article-${article.id}`}
      inner={providerLink(props)}
      hitSlop={0}
      onPress={() => onPress?.(article)}
      style={({ pressed }) => [styles.row, props.style, pressed && styles.pressed]}
    >
      <Image source={{ uri: article.image }} style={[styles.picture, props.styleImage]} />
      <View style={styles.words}>
        {isPrimary ? (
          <>
            <Provider {...props} />
            <Title article={article} lang={lang} />
            <Line wraps>
              <Info>{info + SEPARATOR.trimEnd()}</Info>
              <Line>
                <Icon name="kv-password-show" size={moderateScale(14)} color={Color.grey75} />
                <Info>{transformText('article.text.total_view', lang, { view: article.views || 0 })}</Info>
              </Line>
            </Line>
          </>
        ) : (
          <>
            <Line wraps>
              <Provider {...props} />
              <Info>{info}</Info>
              <StampChip {...props} />
            </Line>
            <Line>
              <Title article={article} lang={lang} style={styles.title} />
              <Icon name="kv-arrow-right" size={moderateScale(18)} />
            </Line>
          </>
        )}
      </View>
    </Pressable>
  );
}

export function RowPlaceholder({ style, styleImage }: Omit<Look, 'isPrimary'>) {
  const { width = PICTURE, height = PICTURE, borderRadius } = StyleSheet.flatten(styleImage) ?? {};
  return (
    <View style={[styles.row, style]}>
      <Skeleton
        width={typeof width === 'number' ? width : PICTURE}
        height={typeof height === 'number' ? height : PICTURE}
        radius={typeof borderRadius === 'number' ? borderRadius : RADIUS}
      />
      <View style={styles.words}>
        <ProviderPlaceholder />
        <LinePlaceholder />
        <LinePlaceholder width="60%" />
      </View>
      <Icon name="kv-arrow-right" size={moderateScale(18)} color={Color.grey50} />
    </View>
  );
}

const PICTURE = moderateScale(72);
const RADIUS = moderateScale(8);
const { xxs, s } = METRICS.gutter;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), paddingVertical: moderateScale(10) },
  pressed: { opacity: 0.7 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: RADIUS, backgroundColor: Color.grey25 },
  words: { flex: 1, minHeight: PICTURE, justifyContent: 'space-between', gap: xxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: xxs },
  wrapping: { flexWrap: 'wrap' },
  title: { flex: 1, marginRight: s },
});
