/*
 * Shows controls that display more than they ask: amounts, ribbons, countdowns, placeholders,
 * chips and menu items, with two step sliders on top. The sliders are the live part. They write
 * their values and a common sliding flag to the page's state, and a line of text below reads them
 * back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CoachmarkChipButton } from '@/components/controls/CoachmarkChipButton';
import { Countdown } from '@/components/controls/Countdown';
import { Number } from '@/components/controls/Number';
import { Ribbon } from '@/components/controls/Ribbon';
import { Skeleton } from '@/components/controls/Skeleton';
import { Sliders } from '@/components/controls/Sliders';
import { Text } from '@/components/controls/Text';
import { Color, sheet } from '@/components/theme';
import { MenuItem } from '@/spare/controls/MenuItem';
import { Specimen } from '../Specimen';

/**
 * The steps in megabytes, 1, 2, 5, 10 and 20 times 1024. The starting quota of 2048 is one of
 * them, as the starting 30 is one of the days.
 */
const MEGABYTES = [1024, 2048, 5120, 10240, 20480];
const DAYS = [1, 3, 7, 14, 30];

/**
 * The imported Number component hides JavaScript's own Number throughout this module, so a
 * conversion such as Number('5') won't work here.
 */
export function Displays() {
  const [quota, setQuota] = useState(2048);
  const [days, setDays] = useState(30);
  // While it is true the text shows '…' in place of the choice; afterwards it reads, for instance,
  // '2048 MB / 30'.
  const [isSliding, setSliding] = useState(false);
  // Both sliders get the same flag and setter, so moving either one marks the pair as sliding.
  const sliding = { isLoadingSlider: isSliding, setLoadingSlider: setSliding };

  // The amounts cover a large, a negative and a fractional value. The countdowns are given fixed
  // strings, and the page runs no timer to change them; one has three digits for the hours and
  // another leaves the hours out.
  return (
    <>
      <Specimen title="Step sliders" bare>
        <View style={styles.sliders}>
          <Sliders
            label="label.slider.data"
            convert
            rangeValue={MEGABYTES}
            currentValue={quota}
            onChangeValue={setQuota}
            {...sliding}
          />
          <Sliders
            label="label.slider.validity"
            color={Color.freshOrange100}
            rangeValue={DAYS}
            currentValue={days}
            onChangeValue={setDays}
            {...sliding}
          />
          <Text translate={false} center testID="choice">
            {isSliding ? '…' : `${quota} MB / ${days}`}
          </Text>
        </View>
      </Specimen>
      <Specimen title="Amounts" row>
        <Number currency bold value={1000000} />
        <Number currency value={-2500} textProps={{ color: Color.forestGreen100 }} />
        <Number value={2500.5} />
      </Specimen>
      <Specimen title="Ribbons">
        <View style={styles.row}>
          <Ribbon isFirst titleRibbon="Promo" colorRibbon={Color.freshOrange100} triangleColor={Color.freshOrange100} />
          <Ribbon titleRibbon="Terlaris" colorRibbon={Color.skyBlue125} />
        </View>
        <View style={styles.row}>
          <Ribbon isV2 isFirst titleRibbon="Baru" colorRibbon={Color.limeGreen100} />
          <Ribbon isV2 titleRibbon="Bonus 10 GB" colorRibbon={Color.sunnyYellow100} titleColorRibbon={Color.grey100} />
          <Ribbon isV2 isLast titleRibbon="Hemat" colorRibbon={Color.red} />
        </View>
      </Specimen>
      <Specimen title="Countdowns" row onBlue>
        <Countdown />
        <Countdown darkMode={false} hours="240" minutes="08" seconds="45" />
        <Countdown darkMode={false} isRed minutes="04" seconds="59" />
      </Specimen>
      <Specimen title="Placeholders" row>
        <Skeleton circle width={48} />
        <View style={styles.lines}>
          <Skeleton width="100%" height={16} />
          <Skeleton width="60%" height={12} />
        </View>
      </Specimen>
      <Specimen title="Chips and menu items" row>
        <CoachmarkChipButton title="Kembali" />
        <CoachmarkChipButton title="Lanjut" isActive />
        <MenuItem icon="kv-3-dots" />
        <MenuItem icon="kv-wifi" label="Network logger" />
      </Specimen>
    </>
  );
}

/**
 * The inner row keeps ribbons side by side without the gap that Specimen puts between its direct
 * children. In lines, flex: 1 gives the column the width that the placeholders' 100% and 60% are
 * measured against.
 */
const styles = sheet({
  sliders: { paddingVertical: 16 },
  row: { flexDirection: 'row' },
  lines: { flex: 1, gap: 8 },
});
