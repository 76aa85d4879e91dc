import type { TextTable } from '../entry';

export const simCardTexts = {
  'rereve.popup.connectionError.title': {
    id: 'Oups, kayaknya kamu masi nyambung ke jaringan lain',
    en: 'Oups, seems you are connected to other network',
  },
  'rereve.popup.connectionError.desc': {
    id: 'Matikan wifi kamu dan pastikan kamu tersambung dengan jaringan selular Kelvo',
    en: 'Disconnect your WIFI and make sure you are using Kelvo network',
  },
} satisfies TextTable;
