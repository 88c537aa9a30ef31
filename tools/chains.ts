// Names abstract classes that have a single heir: there one class was cut into files by inheritance. What belongs together is
// a neighbour, not an ancestor: src/README.md shows how services, screens and records grow.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { files } from './digest';

/** Bases that may have a single heir, each with its reason. */
const mayStay: Record<string, string> = {};

const header = /^(?:export )?(?:default )?(abstract )?class (\w+)([^{]*)/gm;

/** The classes of a file; `base` is empty where there is none. */
export const classesOf = (source: string) =>
  [...source.matchAll(header)].map(([, isAbstract, name, rest]) => ({ isAbstract, name: name!, base: baseOf(rest!) }));

/** The heirs of each abstract class. */
export function readHeirs(sources: Iterable<string>): Map<string, string[]> {
  const heirs = new Map<string, string[]>();
  const classes = [...sources].flatMap(classesOf);
  for (const { isAbstract, name } of classes) if (isAbstract) heirs.set(name, []);
  for (const { name, base } of classes) heirs.get(base)?.push(name);
  return heirs;
}

/** Type parameters may hold an `extends` of their own. */
function baseOf(rest: string): string {
  let flat = rest;
  while (/<[^<>]*>/.test(flat)) flat = flat.replace(/<[^<>]*>/g, '');
  return /\bextends (\w+)/.exec(flat)?.[1] ?? '';
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const sources = [...files(fileURLToPath(new URL('../src', import.meta.url)))].filter((path) =>
    /(?<!\.test)\.ts$/.test(path),
  );
  const heirs = readHeirs(sources.map((path) => readFileSync(path, 'utf8')));
  const faults: string[] = [];
  for (const [name, [heir, other]] of heirs) {
    if (!heir || other || mayStay[name]) continue;
    faults.push(`${name} has a single heir, ${heir}: make them neighbours, or give the reason in tools/chains.ts`);
  }
  for (const name of Object.keys(mayStay)) if (!heirs.has(name)) faults.push(`${name}: take it out of tools/chains.ts`);
  if (faults.length) {
    console.error(faults.join('\n'));
    process.exit(1);
  }
}
