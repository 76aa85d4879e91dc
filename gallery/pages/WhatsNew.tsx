/*
 * Gallery page that shows the install popup with a choice of sample changelogs. A button puts one
 * sample into state, the popup is visible while that state holds an object, and pressing the popup
 * clears it. The samples cover a picture, an inline animation, a long text and no content.
 */
import { useState } from 'react';
import { PopupNewInstall } from '@/features/start/views/PopupNewInstall';
import { Triggers } from '../Triggers';

const notes = '<ul><li><b>Cek kuota</b> lebih cepat dari halaman depan</li><li>Kirim kado kuota buat teman</li></ul>';

const still = (k: unknown) => ({ a: 0, k });
const growing = {
  a: 1,
  k: [
    { t: 0, s: [20, 20], i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } },
    { t: 30, s: [100, 100] },
  ],
};
const disc = [
  { ty: 'el', p: still([0, 0]), s: still([160, 160]) },
  { ty: 'fl', c: still([0, 0.74, 0.95, 1]), o: still(100) },
];
const layer = { ty: 4, ip: 0, op: 30, st: 0, ks: { p: still([154, 100]), s: growing }, shapes: disc };
/**
 * Thirty frames at 30 a second make one second, in which the disc grows from 20 to 100 percent.
 */
const pulse = { v: '5.7.0', fr: 30, ip: 0, op: 30, w: 308, h: 199, layers: [layer] };

const changelogs = {
  picture: { imageUri: '/media/welcome-rewards.png', desc: notes },
  animation: {
    imageUri: `data:application/json;name=pulse.json,${encodeURIComponent(JSON.stringify(pulse))}`,
    desc: 'Cek kuota dan beli paket sekarang lebih cepat.',
  },
  long: { imageUri: '/media/welcome-number.png', desc: notes.repeat(8) },
  empty: {},
};

export function WhatsNew() {
  const [changelog, setChangelog] = useState<object>();
  const actions = Object.entries(changelogs).map(([name, given]) => [name, () => setChangelog(given)]);

  // The empty sample is still an object and not undefined, so it opens the popup too, without
  // picture or description.
  return (
    <>
      <Triggers title="What's new" actions={Object.fromEntries(actions)} />
      <PopupNewInstall
        title="Yang baru di Kelvo"
        cta="Oke"
        {...changelog}
        isVisible={changelog !== undefined}
        onPress={() => setChangelog(undefined)}
      />
    </>
  );
}
