/*
 * Shows one made-up article on the discover card in its small, full and row variants. The raw
 * record goes through the app's own transformerArticles once, when the module loads, and the cards
 * with data share the result. Cards rendered without data stand for the loading state.
 */
import { View } from 'react-native';
import { METRICS, ScrollView } from '@/components';
import { transformerArticles } from '@/features/discover/articles/records';
import { CardVXQVariant, type ArticleVariant } from '@/features/discover/views/CardVXQVariant';
import { useLanguage } from '@/store/hooks';
import { Specimen } from '../Specimen';

/**
 * 'photo' becomes '/../media/article-photo.png'.
 */
const picture = (name: string) => `/../media/article-${name}.png`;

/**
 * The transformer takes and returns a list, so the single record is wrapped on the way in and
 * unpacked on the way out.
 */
const [article] = transformerArticles([
  {
    id: '1',
    article_title_id: 'Foto bagus, cuma dari HP yang kamu punya sekarang',
    article_title_en: 'Better photos with the phone that you have in your pocket',
    article_content_id:
      '<h2>Cahaya</h2>&nbsp;Kamera mahal gak bikin foto jadi bagus. Cahaya yang bikin. Sebelum memotret, cari dulu dari mana terangnya datang, lalu dekati jendelanya.',
    article_content_en:
      '<p>An expensive camera does not make a good photo. Light does. Before you shoot, find out where it comes from, then go to the window.</p>',
    cover_image: picture('photo'),
    company_logo: picture('logo-people'),
    company_name: 'Dompet Muda',
    published_at: '2026-03-07',
    reading_minute_id: 3,
    reading_minute_en: 3,
    total_read: 18_240,
  },
]);

/**
 * Goes on the scroller's content rather than its frame, so the padding scrolls along with the
 * cards.
 */
const gap = { gap: METRICS.gutter.xs, padding: METRICS.gutter.xs };

export function Articles() {
  const lang = useLanguage();
  // Spread first on a card, so that a prop written after it wins: the undated card replaces data
  // with a copy whose published_date is empty and leaves the shared article untouched.
  const shared = { data: article, lang, kStamp: 10 };
  // Typed as ArticleVariant[] so that a name the card doesn't know fails to compile. The name also
  // makes the heading, as in 'row_primary, loading'.
  const rows: ArticleVariant[] = ['row_primary', 'row_secondary'];
  return (
    <>
      <Specimen bare title="Small: done, without a date, loading">
        <ScrollView horizontal contentContainerStyle={gap}>
          <CardVXQVariant {...shared} isCompletedMission />
          <CardVXQVariant {...shared} data={{ ...article, published_date: '' }} />
          <CardVXQVariant />
        </ScrollView>
      </Specimen>
      <Specimen bare title="Full: in a list, compact, loading">
        <CardVXQVariant {...shared} variant="full_primary" />
        <CardVXQVariant {...shared} variant="full_secondary" />
        <CardVXQVariant variant="full_primary" />
      </Specimen>
      {rows.map(variant => (
        <Specimen key={variant} title={`${variant}, loading`}>
          <View>
            <CardVXQVariant {...shared} variant={variant} />
            <CardVXQVariant variant={variant} styleImage={{ width: 56, height: 56 }} />
          </View>
        </Specimen>
      ))}
    </>
  );
}
