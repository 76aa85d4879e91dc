const pad = (part: number) => String(part).padStart(2, '0');

// A countdown that has run out, or has no end time, stands at zero.
function clockParts(milliseconds: number) {
  const seconds = Math.floor(Math.max(milliseconds || 0, 0) / 1000);
  return { hour: Math.floor(seconds / 3600), min: Math.floor(seconds / 60) % 60, sec: seconds % 60 };
}

export function getMinSec(milliseconds: number, raw = false) {
  const { hour, min, sec } = clockParts(milliseconds);
  const show = (part: number) => (raw || part >= 10 ? part : pad(part));
  return { hour: show(hour % 24), min: show(min), sec: show(sec) };
}

export function formatTimes(milliseconds: number, raw = false) {
  const { hour, min, sec } = clockParts(milliseconds);
  const show = raw ? String : pad;
  return { hour: show(hour), min: show(min), sec: show(sec) };
}

export function convertSecondToDurationTime(seconds?: number | string | null) {
  const { hour, min, sec } = clockParts(Number(seconds) * 1000);
  return (hour > 0 ? [hour, min, sec] : [min, sec]).map(pad).join(':');
}

export function getPluralString(plural?: unknown) {
  const ending = plural ? 's' : '';
  return {
    seconds: { id: 'detik', en: `second${ending}` },
    minutes: { id: 'menit', en: `minute${ending}` },
    hours: { id: 'jam', en: `hour${ending}` },
    day: { id: 'hari', en: `day${ending}` },
  };
}
