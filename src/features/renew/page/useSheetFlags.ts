import { useState } from 'react';

export const allClosed = { cart: false, netflix: false, toppingRegion: false, toppingCategory: false, lbo: false };

export type SheetName = keyof typeof allClosed;

export interface SheetFlags {
  modalVisible: Record<SheetName, boolean>;
  setModalVisible: (name: SheetName, isVisible: boolean) => void;
}

export function useSheetFlags(): SheetFlags {
  const [modalVisible, setFlags] = useState(allClosed);
  const setModalVisible = (name: SheetName, isVisible: boolean) =>
    setFlags(flags => (flags[name] === isVisible ? flags : { ...flags, [name]: isVisible }));
  return { modalVisible, setModalVisible };
}
