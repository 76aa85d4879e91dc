/*
 * Scrolls a wallet's HTML text, with italics shown upright. Inside an `h3` the emphasis tags are
 * removed beforehand, so `<h3><i>Step</i> 1</h3>` becomes `<h3>Step 1</h3>`.
 */
import { FONTS, Html, METRICS, ScrollView, sheet, type TagStyles } from '@/components';

const regular = { fontFamily: FONTS.type.regular };
/**
 * Both italic classes map to the regular face.
 */
const classes: TagStyles = { italic: regular, 'bold-italic': regular };

/** Emphasis would take the italic face, which is not bold, in the middle of a heading. */
const withPlainHeadings = (html: string) =>
  html.replace(/<h3\b[\s\S]*?<\/h3>/gi, heading => heading.replace(/<\/?(?:i|em)(?:\s[^>]*)?>/gi, ''));

/**
 * Missing or null content becomes an empty string, because `replace` needs one.
 */
export function LinkPaymentTabContent({ content }: { content?: string | null }) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Html selectable html={withPlainHeadings(content ?? '')} baseStyle={styles.text} classesStyles={classes} />
    </ScrollView>
  );
}

const styles = sheet({
  content: { paddingHorizontal: METRICS.gutter.m, paddingVertical: METRICS.gutter.s },
  text: { lineHeight: FONTS.size.XXL },
});
