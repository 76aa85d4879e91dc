import { View } from 'react-native';
import { Color, FONTS, METRICS, moderateScale, Pressable, sheet, Text, type TagStyles } from '@/components';
import { MediaHtml } from '@/features/web/MediaHtml';
import { openLink } from '@/libraries';
import type { FaqAnswer } from '@/store/slices/faq';
import { showPictureMenu } from './pictureMenu';

// Without an app for the address the page simply stays.
const follow = (address: string) => void openLink(address).catch(() => {});

export type Tag = NonNullable<FaqAnswer['sub_list']>[number];

/** The question, its tags and the answer. */
export function AnswerBody({ answer, onPressTag }: { answer: FaqAnswer; onPressTag: (tag: Tag) => unknown }) {
  const tags = answer.sub_list ?? [];
  return (
    <>
      <View role="heading" testID="AnswerTitle">
        <Text html translate={false} md bold style={styles.title}>
          {answer.title}
        </Text>
      </View>
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag, index) => (
            <Pressable key={index} onPress={() => onPressTag(tag)} style={styles.tag}>
              <Text translate={false} caption lg bold color={Color.skyBlue125}>
                {tag.list_sub_category_name}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      <View testID="AnswerBody">
        <MediaHtml
          html={answer.body ?? ''}
          baseStyle={styles.body}
          tagsStyles={tagsStyles}
          onLongPressPicture={showPictureMenu}
          onLinkPress={follow}
        />
      </View>
    </>
  );
}

const bold = { fontFamily: FONTS.type.bold };
const regular = { fontFamily: FONTS.type.regular };
const tagsStyles: TagStyles = { ol: bold, ul: bold, li: regular };

const styles = sheet({
  title: { lineHeight: moderateScale(24) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.gutter.xs },
  tag: {
    paddingHorizontal: moderateScale(12),
    paddingVertical: METRICS.gutter.xxs,
    borderRadius: METRICS.gutter.s,
    backgroundColor: Color.skyBlue25,
  },
  body: { fontSize: FONTS.size.M, lineHeight: 24 },
});
