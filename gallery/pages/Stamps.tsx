/*
 * Shows the offerwall card, whose button starts a rewarded video, and the stamp amount in its
 * open, done and total forms.
 */
import { CardZoze } from '@/features/entertainment/views/CardZoze';
import { openOfferVideo } from '@/features/stamps/offerwall/rewardedVideo';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import { Specimen } from '../Specimen';

export function Stamps() {
  // A single amount is passed as a number, while the total arrives as text already formatted, with
  // a dot between the thousands.
  return (
    <>
      <Specimen title="Offerwall card">
        <CardZoze
          title="cardPabbl.titleVideo"
          description="cardPabbl.descCard"
          titleButton="cardPabbl.seeVideoButton"
          onPress={() => openOfferVideo({ confirm: false, showMaxPopup: true })}
        />
      </Specimen>
      <Specimen title="Stamp amount: open, done, a total" row>
        <AmountKstamp kStamp={10} />
        <AmountKstamp kStamp={10} isExpired />
        <AmountKstamp kStamp="1.250" isTotal />
      </Specimen>
    </>
  );
}
