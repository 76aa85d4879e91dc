/**
 * Capitalises just the first letter, so `bankTransfer` becomes `PaymentBankTransferId`.
 */
export const methodTestId = (type: string) => `Payment${type.charAt(0).toUpperCase()}${type.slice(1)}Id`;
