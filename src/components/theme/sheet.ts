import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

export type Style = ViewStyle & TextStyle & ImageStyle;

/** `StyleSheet.create` infers a type for every style, which makes the type check four times slower. */
export const sheet = <Name extends string>(styles: Record<Name, Style>): Record<Name, Style> =>
  // eslint-disable-next-line no-restricted-properties
  StyleSheet.create(styles);
