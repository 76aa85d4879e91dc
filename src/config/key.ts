/*
 * Gives the build's chatbot and rating settings shorter names.
 */
import { build } from './build';

export const key = {
  chatBotChannel: build.CHATBOT_CHANNEL,
  chatBotKey: build.CHATBOT_KEY,
  ratingQRVKey: build.RATING_QRV_KEY,
} as const;
