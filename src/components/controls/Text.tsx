import type { ComponentProps, ReactNode, Ref } from 'react';
import { Animated, Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { Theme } from '@/components/theme';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { TextKey, TextParams } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { Html, type TagStyles } from './Html';
import { escapeParams } from './htmlRules';
import { typography, type TextFlags } from './typography';

/**
 * Props in which `Field` is a text key, or any text once `Flag` is false.
 * A composite declares its props with this and draws them with `RuntimeText`.
 */
export type Translatable<Field extends string, Flag extends string = 'translate', Plain = string> =
  | ({ [_ in Flag]?: boolean } & { [_ in Field]?: TextKey | '' | null })
  | ({ [_ in Flag]: false } & { [_ in Field]?: Plain | null });

type Drawing =
  | { animated?: false; style?: NativeTextProps['style'] }
  | { animated: true; style?: ComponentProps<typeof Animated.Text>['style'] };

/** Everything a text takes apart from its words. */
export type TextLook = TextFlags &
  Omit<NativeTextProps, 'children' | 'style'> &
  Drawing & {
    color?: string;
    params?: TextParams;
    html?: boolean;
    styleTag?: TagStyles;
    ref?: Ref<NativeText>;
  };

export type TextProps = TextLook & Translatable<'children', 'translate', ReactNode> & { text?: TextKey | '' | null };

/** `Text` for a key that the compiler cannot see: one handed through a composite, or built from a server's code. */
export function RuntimeText(props: TextLook & { children?: ReactNode; text?: string | null; translate?: boolean }) {
  const { text, children = text, translate = true, params, html, styleTag, color = Theme.dark, ...others } = props;
  const language = useLanguage();

  if (children === undefined || children === null || children === '' || children === false) return null;

  const content =
    translate && typeof children === 'string'
      ? transformRuntimeKey(children, language, html && params ? escapeParams(params) : params)
      : children;
  const { look, rest } = typography(others);
  const base = [look, { color }];

  if (others.animated) {
    return (
      <Animated.Text {...rest} allowFontScaling={false} style={[base, others.style]}>
        {content}
      </Animated.Text>
    );
  }
  if (html && typeof content === 'string') {
    return <Html html={content} baseStyle={[base, others.style]} tagsStyles={{ ...styleTag, ...plainRuns }} />;
  }
  return (
    <NativeText {...rest} allowFontScaling={false} style={[base, others.style]}>
      {content}
    </NativeText>
  );
}

/**
 * A key that is written out goes in `text`, `<Text bold text="guestMode.youAreGuest" />`, because the compiler
 * widens a literal child to a string. A value of the type `TextKey` may be the child.
 */
export const Text: (props: TextProps) => ReactNode = RuntimeText;

// In a text these three tags look like the text itself, whatever `styleTag` says.
const plainRuns: TagStyles = { p: { marginVertical: 0 }, b: {}, strong: {} };
