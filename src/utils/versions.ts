import { CONST } from '@/config/CONST';

type Version = string | number | false | null | undefined;

// A letter becomes a part of its own far below zero: "1.2a" is older than "1.2" and than "1.2b".
const partsOf = (version: Version) =>
  String(version ?? '1.0.0')
    .replace(/[^\d.]/g, character => `.${character.toLowerCase().charCodeAt(0) - 2_147_483_647}.`)
    .split('.')
    .map(part => Number(part) | 0);

function compareToApp(version: Version) {
  const other = partsOf(version);
  const own = partsOf(CONST.appVersion);
  for (let index = 0; index < Math.max(other.length, own.length); index++) {
    const difference = (other[index] ?? 0) - (own[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}

export function checkNewUpdate(serverVersion?: Version, serverBuild: string | number | null = '1') {
  const order = compareToApp(serverVersion);
  return order > 0 || (order === 0 && parseInt(String(serverBuild), 10) > parseInt(CONST.appVersionCode, 10));
}

export const checkNewVersion = (storedVersion: Version, announcedVersion: Version) =>
  compareToApp(storedVersion) < 0 && compareToApp(announcedVersion) === 0;
