/*
 * Shows the maintenance and forced update screens. The partial notice goes through the settings
 * slice: a button dispatches its content, and the modal is drawn from what the slice holds. The
 * two full blockers depend on local state instead.
 */
import { useState } from 'react';
import { ModalForceUpdate } from '@/features/start/views/ModalForceUpdate';
import { ModalMaintenance } from '@/features/start/views/ModalMaintenance';
import { ModalMaintenancePartial } from '@/features/start/views/ModalMaintenancePartial';
import { Button } from '@/components/controls/Button';
import { transformText } from '@/languages/languageHelper';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { setPartialMaintenancePopup } from '@/store/slices/setting';
import { Specimen } from '../Specimen';

export function Status() {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const partial = useAppSelector(state => state.setting.partialMaintenancePopup);
  // One value for both blockers, so they can't show together. Undefined means neither, and nothing
  // here sets it back, so a chosen blocker stays for as long as this page's state lives.
  const [blocker, setBlocker] = useState<'maintenance' | 'update'>();

  // Translated before dispatch, so the store holds finished text and an open notice keeps its
  // language if the setting changes.
  const title = transformText('title.maintenance', lang);
  const desc = transformText('text.maintenance', lang);
  // Every variant names image, title and desc, so each dispatch replaces all the content of the
  // one before. The last repeats the description twelve times to force a long text.
  const partials = {
    whole: { image: 'img-maintenance', title, desc },
    'no picture': { image: null, title, desc },
    'long, no title': { image: 'img-maintenance', title: '', desc: `${desc} `.repeat(12) },
  };

  return (
    <>
      <Specimen title="Partial maintenance">
        {Object.entries(partials).map(([name, content]) => (
          <Button
            key={name}
            small
            translate={false}
            title={name}
            onPress={() => dispatch(setPartialMaintenancePopup({ visible: true, ...content }))}
          />
        ))}
      </Specimen>
      <Specimen title="These stay until a reload">
        <Button small translate={false} title="maintenance" onPress={() => setBlocker('maintenance')} />
        <Button small translate={false} title="forced update" onPress={() => setBlocker('update')} />
      </Specimen>
      <ModalMaintenancePartial {...partial} />
      <ModalMaintenance lang={lang} visible={blocker === 'maintenance'} />
      <ModalForceUpdate lang={lang} visible={blocker === 'update'} />
    </>
  );
}
