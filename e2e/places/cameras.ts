import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Places } from '../support/places';

const card = { camera: { text: 'NIK : 3174055708990003' } };

export const places: Places = {
  scan: { route: 'SCANKTPIDENTITYREGISTRATION', as: demoNumbers.paid, shows: 'LiveCamera' },
  scanned: { route: 'SCANKTP', setup: card, shows: 'StillPicture', overnight: 'the card has been read' },
  unregistration: { route: 'SCANKTPIDENTITYUNREGISTRATION', shows: 'LiveCamera' },
  card: { route: 'TAKEPHOTOSQUARE', params: { guideType: 'KTP' }, shows: 'Shutter' },
  selfie: {
    route: 'SELFIEFOTOKTP',
    before: ({ app }) => app.go('SELFIEFOTOKTP'),
    open: ({ page }) => page.getByTestId('Shutter').click(),
    shows: 'StillPicture',
  },
  barcode: { route: 'SCANBARCODE', shows: 'LiveCamera' },
  denied: { route: 'SCANBARCODE', setup: { permissions: { camera: 'blocked' } }, shows: 'CameraDenied' },
};
