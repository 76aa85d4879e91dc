import os from 'node:os';
import { parseArgs } from 'node:util';
import { allPlaces, type Language } from '../../e2e/support/places';
import { launchBrowser } from '../lib/browser';
import { buildWeb } from '../lib/webBuild';
import { drawSheets } from './sheets';
import { openStudio, type Shot } from './studio';

const languages: Language[] = ['id', 'en'];

function readChoice(args: string[]) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: { lang: { type: 'string' }, width: { type: 'string' }, quick: { type: 'boolean' } },
  });
  const widths = values.width ? [Number(values.width)] : [320, 390];
  const looks = widths
    .flatMap(width => languages.map(language => ({ width, language })))
    .filter(({ language }) => !values.lang || language === values.lang)
    .filter(({ width, language }) => !values.quick || (language === 'id') === width < 360);
  if (looks.length === 0 || !(widths[0] > 0)) throw new Error('Options: --lang id|en, --width <pixels>, --quick');

  const all = allPlaces();
  const isAskedBy = (name: string, asked: string) => name.startsWith(asked.includes('/') ? asked : `${asked}/`);
  const unknown = positionals.find(asked => !all.some(({ name }) => isAskedBy(name, asked)));
  if (unknown) throw new Error(`No place is named ${unknown}. There are: ${all.map(({ name }) => name).join(', ')}`);
  const places = all.filter(({ name }) => !positionals.length || positionals.some(asked => isAskedBy(name, asked)));
  return { places, looks };
}

export async function main(args: string[]) {
  const { places, looks } = readChoice(args);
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

    for (const file of await drawSheets(browser, shots)) console.log(file);
    for (const { label, faults } of shots) for (const fault of faults) console.error(`✗ ${label}: ${fault}`);
    if (shots.some(({ faults }) => faults.length > 0)) process.exitCode = 1;
  } finally {
    await browser.close();
  }
}
