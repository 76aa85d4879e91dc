export type UpdatesPopup = 'whatsNew' | 'perkora' | 'locationOffer' | 'mockedLocation';

const initial = {
  isLoadingWhatsNew: true,
  isLoadingPerkora: true,
  isLoadingLBO: true,
  isWhatsNew: false,
  isPerkora: false,
  isLBO: false,
  isMocked: false,
  isMaintenance: false,
  isSuspend: false,
  isCovered: false,
};

export type PopupFlags = typeof initial;

function nextPopup(flags: PopupFlags): UpdatesPopup | null {
  if (flags.isMaintenance || flags.isSuspend || flags.isCovered) return null;
  if (flags.isWhatsNew) return 'whatsNew';
  if (flags.isPerkora) return 'perkora';
  if (flags.isLBO) return 'locationOffer';
  return flags.isMocked ? 'mockedLocation' : null;
}

type Stage = { isActive: () => boolean; show: (popup: UpdatesPopup | null) => void };

/** Shows one popup at a time, and none before all three checks have ended. A popup's button lets the next one in. */
export function createUpdatesPopupScheduler({ isActive, show }: Stage) {
  let flags = initial;
  let shown: UpdatesPopup | null = null;

  function present(popup: UpdatesPopup | null) {
    if (popup === shown) return;
    shown = popup;
    show(popup);
  }

  function pass() {
    if (flags.isLoadingWhatsNew || flags.isLoadingPerkora || flags.isLoadingLBO) return;
    const next = nextPopup(flags);
    if (isActive()) present(next);
    else if (next !== shown) present(null);
  }

  return {
    change(changes: Partial<PopupFlags>) {
      const changed = { ...flags, ...changes };
      if (JSON.stringify(changed) === JSON.stringify(flags)) return;
      flags = changed;
      pass();
    },
    catchUp: () => flags.isPerkora && pass(),
  };
}
