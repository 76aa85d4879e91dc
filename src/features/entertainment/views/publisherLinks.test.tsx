import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { renderWithStore } from '@test/renderWithStore';
import { ScreenReaderSpeech } from '@/components/controls/spokenName';
import { ComicRow } from '@/features/discover/comics/cards/ComicRow';
import { FullCard } from '@/features/discover/views/articles/FullCard';
import { RowCard } from '@/features/discover/views/articles/RowCard';
import type { Comic } from '@/store/slices/comic';
import type { DiscoverArticle } from '@/store/slices/news';
import { CardItemVideo } from './CardItemVideo';

const comic = { id: 1, title: 'Naga', company: { name: 'Rumah Komik' } } as unknown as Comic;
const article = {
  id: 1,
  title: { id: 'Kabar' },
  content: { id: '' },
  author: 'Redaksi',
  reading_time: {},
} as unknown as DiscoverArticle;
const layout = { article, lang: 'id', kStamp: 0, isCompletedMission: false, isPrimary: false } as const;

const cards: Record<string, [id: string, card: (open: () => void) => ReactNode]> = {
  comic: ['Comic', open => <ComicRow testId="Comic" data={comic} onPressCompany={open} />],
  article: ['Article-1', open => <RowCard {...layout} onPressBrand={open} />],
  'large article': ['Article-1', open => <FullCard {...layout} isDiscover isHideDesc onPressBrand={open} />],
  video: ['CardItemVideo', open => <CardItemVideo title="Laut" companyName="Layar" onPressCompany={open} />],
};

test.each(Object.keys(cards))(
  'a screen reader that stops at the card of a %s alone opens its publisher',
  async name => {
    jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
    const [id, card] = cards[name];
    const open = jest.fn();
    renderWithStore(<ScreenReaderSpeech>{card(open)}</ScreenReaderSpeech>);
    await act(async () => {});

    const [action] = screen.getByTestId(id).props.accessibilityActions;
    expect(action.name).toBe('Situs penerbit');
    fireEvent(screen.getByTestId(id), 'accessibilityAction', { nativeEvent: { actionName: action.name } });
    expect(open).toHaveBeenCalledTimes(1);
  },
);
