import type { Feature } from '../../kit';
import { checkoutPages } from './checkoutPages';
import { creditCodes } from './credit';
import { desk } from './desk';
import { instructions } from './instructions';
import { linkedWallet } from './linkedWallet';
import { methods } from './methods';
import { requests } from './requests';

export const payments: Feature = {
  signedIn: { ...methods, ...requests, ...creditCodes, ...linkedWallet.signedIn, ...instructions },
  pages: { ...checkoutPages, ...linkedWallet.pages, ...desk },
};
