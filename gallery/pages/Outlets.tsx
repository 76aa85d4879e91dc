/*
 * Shows pickup points as cards and a sheet with the coordinates of one place. The cards are
 * static, while a trigger opens the sheet, whose copy button puts the coordinates on the
 * clipboard.
 */
import { useState } from 'react';
import { CardPickup } from '@/features/pickup/views/CardPickup';
import { copyText, showSystemMessage } from '@/libraries';
import { ModalLatLong } from '@/spare/pickup/ModalLatLong';
import type { PickupPoint } from '@/store/slices/pickup';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';

const address = 'Jl. Tebet Raya No. 12, Tebet Timur, Jakarta Selatan';

/**
 * Each entry leaves out different optional fields, and opening hours come both as plain text and
 * as HTML paragraphs. The type is used as the React key, so a new entry needs a type not yet
 * listed.
 */
const outlets: PickupPoint[] = [
  { type: 'booth', name: 'Servalo Tebet', address, phone: '02150001234', open_at: '09.00 - 21.00', distance: 0.35 },
  {
    type: 'mcash',
    name: 'Kios Stasiun Tebet',
    address,
    open_status: 0,
    open_at: '<p>Senin - Jumat</p><p>08.00 - 17.00</p>',
  },
  { type: 'indomaret-point', name: 'Indomaret Tebet Raya', address, open_at: '07.00 - 22.00', distance: 1.2 },
  { type: 'alfatrex-hub', name: 'Alfamart Pasar Tebet Timur Dalam Raya', address, sla: '3 hari', distance: 12 },
];

/**
 * The message waits for the copy and appears only when it reports success; otherwise nothing is
 * shown.
 */
async function copy(latlong: string) {
  if (await copyText(latlong)) showSystemMessage('Copied to Clipboard');
}

/**
 * The keyword list has an empty string between two words, so the cards are also tried with a blank
 * search term.
 */
export function Outlets() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Triggers title="ModalLatLong" actions={{ coordinates: () => setOpen(true) }} />
      <Specimen title="CardPickup">
        {outlets.map(outlet => (
          <CardPickup key={outlet.type} locationData={outlet} keyword={['tebet', '', 'raya']} />
        ))}
      </Specimen>
      <ModalLatLong
        visible={isOpen}
        region={{ latitude: -6.2281, longitude: 106.8552 }}
        currentLocation={{ district: 'Tebet' }}
        onPressCopy={copy}
        onRequestClose={() => setOpen(false)}
      />
    </>
  );
}
