import os from 'node:os';
import { parseArgs } from 'node:util';
import { allPlaces, type Language } from '../../e2e/support/places';
import { launchBrowser } from '../lib/browser';
import { buildWeb } from '../lib/webBuild';
import { readmePlaces, writeReadmePictures } from './readme';
import { drawSheets } from './sheets';
import { openStudio, type Shot } from './studio';

const languages: Language[] = ['id', 'en'];

function findPlaces(asked: string[]) {
  const all = allPlaces();
  const isAskedBy = (name: string, part: string) => name.startsWith(part.includes('/') ? part : `${part}/`);
  const unknown = asked.find(part => !all.some(({ name }) => isAskedBy(name, part)));
  if (unknown) throw new Error(`No place is named ${unknown}. There are: ${all.map(({ name }) => name).join(', ')}`);
  return all.filter(({ name }) => !asked.length || asked.some(part => isAskedBy(name, part)));
}

function readChoice(args: string[]) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      lang: { type: 'string' },
      width: { type: 'string' },
      quick: { type: 'boolean' },
      ios: { type: 'boolean' },
      readme: { type: 'boolean' },
    },
  });
  const platform = values.ios ? ('ios' as const) : ('android' as const);
  if (values.readme) {
    const places = findPlaces(readmePlaces).map(({ name, place }) => ({ name, place: { ...place, isLong: false } }));
    return { places, looks: [{ width: 390, language: 'en' as const, platform }], write: writeReadmePictures };
  }

  const widths = values.width ? [Number(values.width)] : [320, 390];
  const looks = widths
    .flatMap(width => languages.map(language => ({ width, language, platform })))
    .filter(({ language }) => !values.lang || language === values.lang)
    .filter(({ width, language }) => !values.quick || (language === 'id') === width < 360);
  if (looks.length === 0 || !(widths[0] > 0)) {
    throw new Error('Options: --lang id|en, --width <pixels>, --quick, --ios, --readme');
  }
  return { places: findPlaces(positionals), looks, write: drawSheets };
}

export async function main(args: string[]) {
  const { places, looks, write } = readChoice(args);
  if (places.some(({ place }) => 'route' in place)) await buildWeb('app');
  if (places.some(({ place }) => 'gallery' in place)) await buildWeb('gallery');

  const browser = await launchBrowser();
  try {
    const jobs = places.flatMap(place => looks.map(look => ({ ...place, ...look })));
    const shots: Shot[] = [];
    let next = 0;
    const work = async () => {
      const studio = await openStudio(browser);
      for (let index = next++; index < jobs.length; index = next++) shots[index] = await studio.shoot(jobs[index]);
    };
    await Promise.all(Array.from({ length: Math.min(jobs.length > 4 ? 2 : 1, os.availableParallelism()) }, work));

    for (const file of await write(shots, browser)) console.log(file);
    for (const { label, faults } of shots) for (const fault of faults) console.error(`✗ ${label}: ${fault}`);
    if (shots.some(({ faults }) => faults.length > 0)) process.exitCode = 1;
  } finally {
    await browser.close();
  }
}
