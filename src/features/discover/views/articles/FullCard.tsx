import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Text, Theme } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { datedLine, readingTimeOf } from '../../articles/wording';
import {
  Excerpt,
  Info,
  LinePlaceholder,
  Provider,
  providerLink,
  ProviderPlaceholder,
  StampChip,
  Title,
  TITLE_LINE,
  ViewBadge,
  type ArticleLayout,
} from './parts';

type Look = { isPrimary: boolean; isDiscover: boolean; isHideDesc: boolean };

const frameOf = ({ isPrimary, isDiscover }: Look) => [
  styles.card,
  isDiscover && styles.besideOthers,
  !isPrimary && styles.flat,
];

const pictureOf = ({ isPrimary }: Look) => [styles.picture, !isPrimary && styles.lowPicture];

export function FullCard(props: ArticleLayout & Look) {
  const { article, lang, isPrimary, isDiscover, isHideDesc, onPress } = props;
  const open = () => onPress?.(article);
  const provider = (
    <View style={styles.line}>
      <Provider {...props} />
      <Info>{datedLine(article, 'D MMM', lang, readingTimeOf(article, lang))}</Info>
    </View>
  );
  const title = <Title article={article} lang={lang} style={isDiscover && styles.twoLines} />;

  return (
    <Card name={`Article-${article.id}`} onPress={open} inner={providerLink(props)} style={frameOf(props)}>
      <Image source={{ uri: article.image }} style={pictureOf(props)} />
      {isPrimary && <ViewBadge article={article} />}
      <View style={styles.chip}>
        <StampChip {...props} />
      </View>
      <View style={styles.words}>
        {isPrimary ? (
          <>
            {title}
            {provider}
          </>
        ) : (
          <>
            {provider}
            {title}
          </>
        )}
        {!(isPrimary && isHideDesc) && (
          <Excerpt article={article} lang={lang} lines={isPrimary ? 3 : 2} keepsHeight={isDiscover} />
        )}
        {isPrimary && !isHideDesc && (
          <Pressable onPress={open} style={styles.readMore}>
            <Text caption lg bold underline color={Theme.primary()} text="article.button.readMore" />
            <Icon name="kv-forward" size={moderateScale(14)} color={Theme.primary()} />
          </Pressable>
        )}
      </View>
    </Card>
  );
}

export function FullPlaceholder(look: Look) {
  return (
    <Card style={frameOf(look)}>
      <View style={pictureOf(look)} />
      <View style={[styles.words, look.isPrimary ? !look.isHideDesc && styles.manyWords : styles.fewWords]}>
        {look.isPrimary && (
          <>
            <View style={styles.twoLines}>
              <LinePlaceholder width="80%" />
            </View>
            <ProviderPlaceholder />
            {!look.isHideDesc && (
              <>
                <LinePlaceholder />
                <LinePlaceholder width="60%" />
              </>
            )}
          </>
        )}
      </View>
    </Card>
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  card: { marginVertical: xs, marginHorizontal: m },
  besideOthers: { marginVertical: 0, marginHorizontal: 0 },
  flat: {
    borderWidth: 1,
    borderColor: Color.grey25,
    elevation: 0,
    boxShadow: 'none',
    shadowOpacity: 0,
  },
  picture: { width: '100%', height: moderateScale(140), backgroundColor: Color.grey25 },
  lowPicture: { height: moderateScale(130) },
  chip: { position: 'absolute', top: xs, right: xs },
  words: { gap: xs, padding: moderateScale(12) },
  // As high as they get with a full excerpt.
  manyWords: { minHeight: moderateScale(170) },
  fewWords: { minHeight: moderateScale(128) },
  line: { flexDirection: 'row', alignItems: 'center', gap: s },
  twoLines: { minHeight: 2 * TITLE_LINE },
  readMore: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: xxxs },
});
