// The component index keeps these names, though no page draws them.
const drawsNothing = () => null;

export const CardDailyMission = drawsNothing;
export const CardKstamp = drawsNothing;
export const ModalLoyaltyRedeem = drawsNothing;
export const PopupMonthversary = drawsNothing;
