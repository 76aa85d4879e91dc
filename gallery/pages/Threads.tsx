/*
 * Shows community thread cards built from the guest highlights, in their trending and popular
 * forms.
 */
import { ScrollView } from '@/components';
import { guestAnswers } from '@/features/community/guestAnswers';
import { transformThread } from '@/features/community/records';
import { CardItemKelvoSpace } from '@/features/community/views/CardItemKelvoSpace';
import { CardPopulerThread } from '@/features/community/views/CardPopulerThread';
import { useLanguage } from '@/store/hooks';
import { Specimen } from '../Specimen';

export function Threads() {
  const language = useLanguage();
  // Takes the first and fourth threads, so the order of the guest data matters and it needs at
  // least four entries. Passing the transform straight to map also hands it the index as a second
  // argument.
  const [first, , , plain] = guestAnswers.highlight(language).data.map(transformThread);

  // The trending card without data is the loading one.
  return (
    <>
      <Specimen bare title="Trending: with a picture, without one, loading">
        <ScrollView horizontal>
          <CardItemKelvoSpace data={first} />
          <CardItemKelvoSpace data={plain} />
          <CardItemKelvoSpace isLast />
        </ScrollView>
      </Specimen>
      <Specimen bare title="Popular: earned, without author and date">
        <CardPopulerThread data={{ ...plain, author: null, dateLastComment: '' }} kStamp={10} isCompletedMission />
      </Specimen>
    </>
  );
}
