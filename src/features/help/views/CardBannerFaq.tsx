/*
 * Draws a card with a picture, a title and an arrow. The single flag isTicket switches the name,
 * colour, picture and title together, so the two variants differ in nothing else.
 */
import { Color, Icon, Image, METRICS, moderateScale, sheet, Text, Theme } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

/** Leads to the tickets, or to the most asked questions. */
export function CardBannerFaq({ isTicket = true, onPress }: { isTicket?: boolean; onPress?: () => unknown }) {
  return (
    <Card
      name={isTicket ? 'TicketBanner' : 'PopularBanner'}
      color={isTicket ? Color.skyBlue125 : Color.limeGreen100}
      radius={moderateScale(16)}
      onPress={() => onPress?.()}
      contentStyle={styles.card}
    >
      <Image source={isTicket ? 'img-hand-faq' : 'img-girl-faq'} resizeMode="contain" style={styles.picture} />
      <Text
        md
        bold
        color={Theme.light}
        text={isTicket ? 'faq.text.checkStatusTicket' : 'faq.text.frequentlyAsked'}
        style={styles.title}
      />
      <Icon name="kv-arrow-right" size={24} color={Theme.light} />
    </Card>
  );
}

/**
 * The title takes the space left between the picture and the arrow, which keeps the arrow at the
 * far edge whatever the length of the text.
 */
const styles = sheet({
  card: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.s },
  picture: { width: moderateScale(56), height: moderateScale(56) },
  title: { flex: 1, lineHeight: moderateScale(22) },
});
