export const InstallStatus = { DOWNLOADING: 2, DOWNLOADED: 11 } as const;

export interface UpdateCheck {
  shouldUpdate: boolean;
  other: { status?: number };
}
