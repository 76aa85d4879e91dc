import type { ComponentProps } from 'react';
import { Color, FONTS, Input, SearchPill, sheet } from '@/components';

type InputProps = ComponentProps<typeof Input<string>>;

type Props = Pick<InputProps, 'value' | 'onFocus' | 'onBlur' | 'onSubmitEditing' | 'autoFocus' | 'containerStyle'> & {
  placeholder?: string;
  onChangeText?: (text: string) => void;
  isUnderline?: boolean;
  inputProps?: InputProps;
};

export function InputSearchAddress({ containerStyle, inputProps, isUnderline, ...props }: Props) {
  const settings: InputProps = {
    noBorder: true,
    multiline: false,
    leftIcon: 'location',
    isLeftContentImage: true,
    leftIconSize: 18,
    fontColor: Color.grey75,
    inputStyle: [styles.entry, isUnderline && !props.value && styles.underlined],
    ...props,
  };
  return (
    <SearchPill style={containerStyle}>
      <Input {...Object.assign(settings, inputProps)} />
    </SearchPill>
  );
}

const styles = sheet({
  entry: { fontSize: FONTS.size.S },
  underlined: { fontFamily: FONTS.type.medium, textDecorationLine: 'underline', textDecorationColor: Color.grey75 },
});
