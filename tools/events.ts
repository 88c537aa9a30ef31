// Names notifications and events that nobody hears, and those that are heard and never raised: the one is work for nothing, the
// other a rule that doesn't run. A name that also stands elsewhere, as in a table, may be either, and is left alone.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { files } from './digest';

const RAISES = /\b(?:(?:notify|event)\(|dispatch\([\w.]+,)\s*$/;
const HEARS = /\b(?:onNotify|addNotify|hear|on|once)\(\s*$/;
const LETS_GO = /\b(?:removeNotify|off|offAll|isHeard|hasListener)\(\s*$/;
/** As long as the longest of these calls with a line break after it. */
const BEFORE = 40;

interface Uses {
  raised: boolean;
  heard: boolean;
}

/** What is wrong, a line each. */
export function findIdle(sources: Iterable<string>): string[] {
  const names = new Map<string, Uses>();
  /** Ends of names that are put together, as in `${scope}ACTIVITY_STOP`. */
  const ends: string[] = [];
  for (const source of sources) {
    const code = source.replace(/\/\*[\s\S]*?\*\/|(?<![:'"])\/\/.*/g, '');
    for (const [, end] of code.matchAll(/\$\{[^}`]*\}(\w+)`/g)) ends.push(end!);
    for (const { 1: name, index } of code.matchAll(/'([A-Za-z]\w*)'/g)) {
      const before = code.slice(Math.max(0, index - BEFORE), index);
      const uses = names.get(name!) ?? { raised: false, heard: false };
      names.set(name!, uses);
      if (LETS_GO.test(before)) continue;
      uses.raised ||= !HEARS.test(before);
      uses.heard ||= !RAISES.test(before);
    }
  }
  return [...names].flatMap(([name, { raised, heard }]) => {
    if (raised === heard || ends.some((end) => name.endsWith(end))) return [];
    return raised ? `"${name}" is raised, and nobody hears it` : `"${name}" is heard, and never raised`;
  });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const paths = [...files(fileURLToPath(new URL('../src', import.meta.url)))];
  const sources = paths.filter((path) => /\.ts$/.test(path) && !/\.(test|samples)\.ts$/.test(path));
  const faults = findIdle(sources.map((path) => readFileSync(path, 'utf8')));
  if (faults.length) {
    console.error(faults.join('\n'));
    process.exit(1);
  }
}
