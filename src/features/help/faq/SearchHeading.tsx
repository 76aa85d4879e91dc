import { Color, FONTS, moderateScale, sheet, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import type { Found } from './searchSteps';

const keys = {
  search: { found: 'faq.resultFound', none: 'faq.resultNotFound' },
  tag: { found: 'faq.taggingFound', none: 'faq.taggingNotFound' },
} as const;

type Props = Found & { isRecommending: boolean };

export function SearchHeading({ kind, isRecommending, keyword, results, suggestion }: Props) {
  const language = useLanguage();
  const named = { keyword: kind === 'search' ? `"${keyword}"` : keyword };
  return (
    <>
      <Text role="heading" h3 text={keys[kind][isRecommending ? 'none' : 'found']} params={named} />
      {!isRecommending && kind === 'search' && (
        <Text color={Color.grey75} text="faq.resultCounter" params={{ count: results.length }} />
      )}
      {suggestion !== '' && (
        <>
          <Text translate={false} style={styles.correction}>
            {transformText('faq.text.recommendation', language)}
            <Text translate={false} bold style={styles.correction}>
              {suggestion}
            </Text>
          </Text>
          <Text bold md text="faq.text.relatedTopic" params={{ keyword: `"${suggestion}"` }} />
        </>
      )}
    </>
  );
}

const styles = sheet({ correction: { fontSize: FONTS.size.M, lineHeight: moderateScale(26) } });
