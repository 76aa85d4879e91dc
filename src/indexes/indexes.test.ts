import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const namesOf = (file: string) => jest.requireActual<Record<string, unknown>>(file);

// The type check refuses a clash between two `export *`, but lets a name of the door's own hide one in silence.
it.each(['constantsIndex', 'storeIndex', 'actionIndex', 'utilsIndex', 'func'])(
  '%s hides no name that it gathers',
  name => {
    const door = join(__dirname, `${name}.ts`);
    const gathered = Array.from(readFileSync(door, 'utf8').matchAll(/^export \* from '(.+)'/gm), ([, path]) =>
      namesOf(path.startsWith('.') ? join(dirname(door), path) : path),
    );
    const offered = namesOf(door);
    const hidden = gathered.flatMap(names =>
      Object.keys(names).filter(key => key !== 'default' && !Object.is(offered[key], names[key])),
    );

    expect(gathered).not.toEqual([]);
    expect(hidden).toEqual([]);
  },
);

it('offers the names that no page uses any more', () => {
  expect(namesOf(join(__dirname, 'storeIndex.ts'))).toHaveProperty('transformVoucher', expect.any(Function));
});
