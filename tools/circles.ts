// Names classes whose base imports them, by whatever way round. Where the base is loaded first they would extend nothing, and the
// game doesn't start: it hangs on the order in which others import the two.
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { fileURLToPath } from 'node:url';
import { classesOf } from './chains';
import { files, pathFrom } from './digest';

const importing = /^(?:import|export) (?!type )(?:(\w+|\*[^'{;]*|\{[^}]*\}) from )?'([@.][^']*)';/gm;
/** They are gone when the game runs. */
const isTypes = (names: string) => /^\{(\s*type [^,}]+,?)+\s*\}$/.test(names);

/** `sources`: each file's code by its path below `src`, without its ending. */
export function findCircles(sources: ReadonlyMap<string, string>): string[] {
  const find = (file: string, target: string) => {
    const path = target.startsWith('@/') ? target.slice(2) : join(dirname(file), target);
    return [path, join(path, 'index')].find((one) => sources.has(one));
  };
  const importsOf = (file: string) =>
    [...sources.get(file)!.matchAll(importing)].flatMap(([, names = '', target]) => {
      const from = isTypes(names) ? undefined : find(file, target!);
      return from ? { names, from } : [];
    });
  const imports = new Map([...sources.keys()].map((file) => [file, importsOf(file)]));
  const reached = new Map<string, Set<string>>();
  const reachedFrom = (start: string) => {
    const known = reached.get(start) ?? new Set([start]);
    if (!reached.has(start)) for (const file of known) for (const { from } of imports.get(file)!) known.add(from);
    reached.set(start, known);
    return known;
  };
  return [...sources].flatMap(([file, code]) =>
    classesOf(code).flatMap(({ name, base }) => {
      const home = base && imports.get(file)!.find(({ names }) => new RegExp(`\\b${base}\\b`).test(names))?.from;
      return home && reachedFrom(home).has(file) ? `${name} extends ${base}, which imports it by way of others` : [];
    }),
  );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const src = fileURLToPath(new URL('../src', import.meta.url));
  const paths = [...files(src)].filter((path) => /(?<!\.(test|samples))\.ts$/.test(path));
  const name = (path: string) => pathFrom(src, path).replace(/\.ts$/, '');
  const faults = findCircles(new Map(paths.map((path) => [name(path), readFileSync(path, 'utf8')])));
  if (faults.length) {
    console.error(faults.join('\n'));
    process.exit(1);
  }
}
