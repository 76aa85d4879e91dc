/*
 * Tries out the controls that move between pages: two image sliders, a pagination bar and a pair
 * of tabs. The sliders share their basic props and differ in how they advance. The second one
 * reports the pressed slide in its heading and can lose slides while mounted, down to none. The
 * first pagination bar is controlled from here and the second is fixed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { DoubleTabScreen } from '@/components/controls/DoubleTabScreen';
import { ImageSlider, type Slide } from '@/components/controls/ImageSlider';
import { Pagination } from '@/components/controls/Pagination';
import { Text } from '@/components/controls/Text';
import { METRICS, moderateScale, sheet } from '@/components/theme';
import { Specimen } from '../Specimen';

const banners: Slide[] = [{ img: 'img-banner-loyalty' }, { img: 'img-banner-brand' }, { img: 'img-banner-base' }];

const note = (text: string) => (
  <Text translate={false} center>
    {text}
  </Text>
);

export function Pagers() {
  // Holds the pressed index as text so that it can share one state with the word shown before the
  // first press.
  const [pressed, setPressed] = useState('none');
  // Each button press takes one slide from the end: 3, 2, 1, 0, then back to 3. The slider thus
  // has to deal with its current slide disappearing and with an empty list.
  const [count, setCount] = useState(banners.length);
  // Page numbers start at 1. With 100 items at 10 a page there are 10 pages, more than the limit
  // of 4 given to the bar.
  const [page, setPage] = useState(1);
  // Spread first into both sliders, so a prop written after it wins. The width is the screen less
  // 48.
  const slider = { localImg: true, width: METRICS.screen.width - 48, caroselImageStyle: styles.banner };

  return (
    <>
      <Specimen title="Playing in a loop">
        <ImageSlider {...slider} testID="looping" data={banners} />
      </Specimen>
      <Specimen title={`Swipe only; pressed: ${pressed}`}>
        <ImageSlider
          {...slider}
          testID="swiped"
          isSwipeOnly
          showPaginationOnTop={false}
          data={banners.slice(0, count)}
          onPress={(_, index) => setPressed(String(index))}
        />
        <Button
          name="dropSlide"
          small
          transparent
          translate={false}
          title="Take a slide away"
          onPress={() => setCount(count > 0 ? count - 1 : banners.length)}
        />
      </Specimen>
      <Specimen title="Pagination" bare>
        <View style={styles.pages}>
          <Pagination totalItems={100} itemPerPage={10} maxPage={4} currentPage={page} onPageChange={setPage} />
          <Pagination totalItems={100} itemPerPage={10} maxPage={4} currentPage={5} />
        </View>
      </Specimen>
      <Specimen title="Two tabs" bare>
        <View style={styles.tabs}>
          <DoubleTabScreen
            isTitleTranslate
            firstTabTitle="myReward.navbar.rewardFirstTab"
            secondTabTitle="myReward.navbar.rewardSecondTab"
            firstContent={note('First page')}
            secondContent={note('Second page')}
          />
        </View>
      </Specimen>
    </>
  );
}

const styles = sheet({
  banner: { height: moderateScale(130), borderRadius: 10 },
  pages: { gap: 24, paddingVertical: 16 },
  tabs: { height: moderateScale(140) },
});
