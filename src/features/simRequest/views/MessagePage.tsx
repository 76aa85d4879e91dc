import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  FormPage,
  Html,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Text,
  Theme,
  type PictureKey,
} from '@/components';
import type { StatusAction } from '@/features/activation/insight/StatusPage';
import { transformText } from '@/languages/languageHelper';
import type { TextKey, TextParams } from '@/languages/types';
import { useLanguage } from '@/store/hooks';

type FrameProps = {
  testID: string;
  barTitle: TextKey;
  isGrey?: boolean;
  hasPlainBar?: boolean;
  onBack: () => void;
  children?: ReactNode;
};

export function PageFrame({ testID, barTitle, isGrey, hasPlainBar, onBack, children }: FrameProps) {
  return (
    <View testID={testID} style={[styles.page, isGrey && styles.grey]}>
      <NavBar white={!hasPlainBar} title={barTitle} onPressLeft={onBack} style={!hasPlainBar && styles.bar} />
      {children}
    </View>
  );
}

type Props = FrameProps & {
  picture: PictureKey;
  title: TextKey;
  params?: TextParams;
  isLeftAligned?: boolean;
  /** The first is the main one, unless it `isOutlined`. */
  actions?: StatusAction[];
};

/** A picture, a heading, and the buttons of the next step. */
export function MessagePage({ picture, title, params, isLeftAligned, actions = [], children, ...frame }: Props) {
  const buttons = actions.map((action, index) => (
    <Button
      key={action.title}
      name={action.name}
      transparent={action.isOutlined ?? index > 0}
      title={action.title}
      onPress={() => action.onPress?.()}
    />
  ));
  return (
    <PageFrame {...frame}>
      <FormPage buttons={buttons}>
        <View style={styles.content}>
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <Text h3 center={!isLeftAligned} role="heading" text={title} params={params} style={styles.title} />
          {children}
        </View>
      </FormPage>
    </PageFrame>
  );
}

export function MessageText({ text }: { text: TextKey }) {
  return <Text center text={text} style={styles.text} />;
}

export function MessageMarkup({ text, center }: { text: TextKey; center?: boolean }) {
  return <Html html={transformText(text, useLanguage())} baseStyle={[styles.text, center && styles.centred]} />;
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  grey: { backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  content: { gap: moderateScale(12), paddingTop: METRICS.gutter.m },
  picture: { width: '100%', height: Math.round(0.3 * METRICS.window.height), marginBottom: METRICS.gutter.xs },
  title: { lineHeight: moderateScale(28) },
  text: { lineHeight: moderateScale(21), color: Color.grey100 },
  centred: { textAlign: 'center' },
});
