export const SUCCESS_SAVE_SPEED_TEST = 'SUCCESS_SAVE_SPEED_TEST';

export const LOST_SIM = 'lost_sim';
export const BROKEN_SIM = 'broken_sim';

export const STATUS_TICKET_NOT_CREATED = 1;
export const STATUS_WAITING_FOR_CODE = 2;
export const STATUS_TICKET_IN_REVIEW = 3;
export const STATUS_TICKET_APPROVED = 4;
export const STATUS_TICKET_REJECTED = 5;
export const STATUS_ON_DELIVERY = 6;
export const STATUS_READY_TO_PICKUP = 7;
