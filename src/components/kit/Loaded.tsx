import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { Skeleton } from '@/components/controls/Skeleton';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { useNotice } from './notices';

/** What `useLoad` and `usePaging` say of themselves. */
export interface LoadState {
  isLoading: boolean;
  isLost: boolean;
  isEmpty?: boolean;
  reload: () => unknown;
}

interface Look {
  /** A page fills the room that is left, a part is a block among others, and a figure stands in its line. */
  form?: 'page' | 'part' | 'figure';
  /** On a dark ground. */
  white?: boolean;
}

interface Props extends Look {
  load: LoadState;
  placeholder?: ReactNode;
  empty?: TextKey | ReactElement;
  /** A function draws the placeholders and the word that there is nothing by itself. */
  children?: ReactNode | ((isLoading: boolean) => ReactNode);
}

/** Draws what a load has come to: a placeholder, a notice with another try, a word that there is nothing, or the content. */
export function Loaded({ load, form = 'part', white, placeholder, empty = 'load.empty', children }: Props) {
  if (load.isLost) return <Lost form={form} white={white} onRetry={load.reload} />;
  if (typeof children === 'function') return children(load.isLoading);
  if (load.isLoading) return placeholder === undefined ? <Placeholder form={form} /> : placeholder;
  if (!load.isEmpty || form === 'figure') return children;
  return typeof empty === 'string' ? <Nothing text={empty} hasPicture={form === 'page'} /> : empty;
}

/** For a view that hears only that its load is lost. */
export function Lost({ form = 'part', white, onRetry }: Look & { onRetry: () => unknown }) {
  useNotice();
  const retry = () => void onRetry();
  if (form === 'figure') return <LostFigure white={white} onRetry={retry} />;
  return form === 'page' ? <LostPage onRetry={retry} /> : <LostPart onRetry={retry} />;
}

type Retry = { onRetry: () => void };

const LostPage = ({ onRetry }: Retry) => (
  <View testID="LoadLost" role="alert" style={styles.page}>
    <Image source="img-popup-tryagain" resizeMode="contain" style={styles.picture} />
    <Text h3 bold center role="heading" text="load.lost" />
    <Text center color={Color.grey75} text="load.lostDesc" style={styles.desc} />
    <Button title="button.tryAgain" onPress={onRetry} style={styles.wide} />
  </View>
);

const LostPart = ({ onRetry }: Retry) => (
  <View testID="LoadLost" role="alert" style={styles.part}>
    <Image source="img-popup-tryagain" resizeMode="contain" style={styles.smallPicture} />
    <View style={styles.words}>
      <Text bold text="load.lost" />
      <Button small transparent title="button.tryAgain" onPress={onRetry} style={styles.retry} />
    </View>
  </View>
);

function LostFigure({ white, onRetry }: Retry & { white?: boolean }) {
  const color = white ? Color.white : Color.skyBlue125;
  const language = useLanguage();
  const name = `${transformText('load.lost', language)}. ${transformText('button.tryAgain', language)}`;
  return (
    <Pressable testID="LoadLost" accessibilityLabel={name} onPress={onRetry} style={styles.figure}>
      <Icon name="kv-reload" size={moderateScale(14)} color={color} />
      <Text caption lg bold color={color} text="button.tryAgain" />
    </Pressable>
  );
}

function Placeholder({ form }: Required<Pick<Props, 'form'>>) {
  if (form === 'figure') return <Skeleton width={moderateScale(72)} height={moderateScale(18)} />;
  return (
    <View testID="LoadPlaceholder" style={styles.waiting}>
      {(['100%', '80%', '60%'] as const).map(width => (
        <Skeleton key={width} width={width} height={moderateScale(20)} />
      ))}
    </View>
  );
}

const Nothing = ({ text, hasPicture }: { text: TextKey; hasPicture: boolean }) => (
  <View testID="LoadEmpty" style={hasPicture ? styles.page : styles.nothing}>
    {hasPicture && <Image source="img-popup-notfound" resizeMode="contain" style={styles.picture} />}
    <Text center color={Color.grey75} text={text} style={styles.desc} />
  </View>
);

const { xxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: xs, padding: m },
  picture: { flexShrink: 1, width: moderateScale(200), height: moderateScale(170) },
  desc: { lineHeight: moderateScale(21) },
  // As wide on every page, also within a column that has margins of its own.
  wide: { width: METRICS.window.width - 2 * m, marginTop: s },
  part: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s, padding: s },
  smallPicture: { width: moderateScale(104), height: moderateScale(90) },
  words: { flexShrink: 1, gap: xs },
  retry: { alignSelf: 'flex-start', paddingHorizontal: s },
  figure: { flexDirection: 'row', alignItems: 'center', gap: xxs },
  waiting: { gap: xs, padding: s },
  nothing: { padding: s },
});
