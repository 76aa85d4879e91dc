/*
 * Lays out the small controls in their main variants: radio buttons, check boxes, switches,
 * ratings, progress bars, chat marks and shadows. Nearly all of it is static, with the props
 * written out next to each other so that variants can be compared by eye. The switches are the
 * exception, as they share one piece of state and move together.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BubbleChat } from '@/components/controls/BubbleChat';
import { Checkbox } from '@/components/controls/Checkbox';
import { CircleText } from '@/components/controls/CircleText';
import { FloatingChat } from '@/components/controls/FloatingChat';
import { Image } from '@/components/controls/Image';
import { InnerShadow } from '@/components/controls/InnerShadow';
import { ProgressBar } from '@/components/controls/ProgressBar';
import { RadioButton } from '@/components/controls/RadioButton';
import { RatingStar } from '@/components/controls/RatingStar';
import { ToggleButton } from '@/components/controls/ToggleButton';
import { Color, moderateScale, sheet } from '@/components/theme';
import { InsetShadow } from '@/spare/controls/InsetShadow';
import { Specimen } from '../Specimen';

/**
 * The three progress bars cover different inputs: no props at all, 2 of 3 with a caption, and 30
 * of 20, which is past the total at 150 percent. The two inner shadows differ in their sides: the
 * first leaves them at their defaults, the second turns off left, top and right.
 */
export function Marks() {
  // One boolean feeds four switches. The first of each pair gets it as it is and the second gets
  // its opposite, so a pair shows both positions at any time and pressing one switch flips all
  // four.
  const [isOn, setOn] = useState(true);
  // Reads the value from the current render and is rebuilt on the next one, so every press after a
  // render starts from the position on screen.
  const flip = () => setOn(!isOn);

  return (
    <>
      <Specimen title="Round marks" row>
        <RadioButton />
        <RadioButton isSelected />
        <RadioButton isChecklist={false} isSelected />
        <RadioButton grey />
        <RadioButton isShadow />
        <RadioButton isShadow isChecklist={false} isSelected />
      </Specimen>
      <Specimen title="Check boxes: enabled, disabled" row>
        <Checkbox />
        <Checkbox isChecked />
        <Checkbox isDisabled />
        <Checkbox isDisabled isChecked />
      </Specimen>
      <Specimen title="Switches" row>
        <ToggleButton isActive={isOn} onPress={flip} />
        <ToggleButton isActive={!isOn} onPress={flip} />
        <ToggleButton isLanguage isActive={isOn} onPress={flip} />
        <ToggleButton isLanguage isActive={!isOn} onPress={flip} />
      </Specimen>
      <Specimen title="Rating">
        <RatingStar rateValue={3} />
      </Specimen>
      <Specimen title="Progress">
        <View style={styles.bubbles}>
          <BubbleChat translate={false} text="+250 kCoin" />
          <BubbleChat isShowImage text="connection.connected" />
        </View>
        <View>
          <ProgressBar />
          <ProgressBar total={3} progress={2} isShowProgress text="2/3" />
          <ProgressBar total={20} progress={30} progressBarHeight={6} barColor={Color.skyBlue100} />
        </View>
      </Specimen>
      <Specimen title="Over a picture, and the chat button">
        <View style={styles.picture}>
          <Image source="img-banner-loyalty" grayscale style={styles.picture} />
          <CircleText title="nontelco.soldOut.label" size={moderateScale(72)} fontSize={12} />
        </View>
        <FloatingChat />
      </Specimen>
      <Specimen title="Inner and inset shadows" row>
        <InnerShadow containerStyle={styles.well} />
        <InnerShadow containerStyle={styles.well} left={false} top={false} right={false} />
        <InsetShadow containerStyle={styles.well} />
      </Specimen>
    </>
  );
}

/**
 * The picture style is given to both the wrapper and the image inside it, so the two keep the same
 * size and the round label is laid over an area that matches the picture.
 */
const styles = sheet({
  bubbles: { flexDirection: 'row', justifyContent: 'space-around' },
  picture: { width: moderateScale(160), height: moderateScale(110), borderRadius: 10 },
  well: { width: 72, height: 48, borderRadius: 10, backgroundColor: Color.grey15 },
});
