// Reads from the features' `screens.ts` which commands and which tabs need which script, without running them.
import { existsSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { files, pathFrom } from './digest';

const modules = fileURLToPath(new URL('../src/modules', import.meta.url));
/** Where the features have names that all files share. */
const named = ['feature/FeatureId.ts', 'inn/InnConstants.ts']
  .map((file) => readFileSync(join(modules, '../conf', file), 'utf8'))
  .join('');

export interface Table {
  /** Its folder below `modules`, as in "common/mail". */
  script: string;
  file: string;
  /** Names of commands, and feature ids of pages. */
  keys: string[];
}

/** Throws when two tables claim the same, or one can't be read. */
export function readTables(): Table[] {
  const read = (file: string) => (existsSync(file) ? readFileSync(file, 'utf8') : '');
  const tables = [...files(modules)]
    .filter((file) => basename(file) === 'screens.ts')
    .map((file) => {
      const script = pathFrom(modules, dirname(file));
      return { script, file, keys: keysOf(script, read(file), read(join(dirname(file), 'features.ts'))) };
    });
  checkClaims(tables, 'screens.ts');
  checkClaims(readFeatureEntries(), 'features.ts');
  return tables;
}

/** Every command that the table names without starting it, and the ids of its pages: numbers, shared names, or constants of these two files. */
export function keysOf(script: string, table: string, features = ''): string[] {
  const code = table.replace(/^import [^;]*;|\/\*[\s\S]*?\*\/|\/\/.*/gm, '');
  const commands = [...code.matchAll(/(?<!instanceof )\b[A-Z]\w*Cmd\b(?!\.)/g)].map(([name]) => name);
  const pages = [...code.matchAll(/(?<![\w.])page(?:<[^(]*>)?\(\s*(\[[^\]]*\]|[^,]+)/g)]
    .flatMap(([, ids]) => ids.split(/[[\],\s]+/).filter(Boolean))
    .map((id) => {
      const number = numberOf(id, code + features);
      if (!number)
        throw new Error(
          `src/modules/${script}/screens.ts: the page ${id} needs a number that stands here, in features.ts or in FeatureId`,
        );
      return number;
    });
  return [...new Set([...commands, ...pages])];
}

function numberOf(word: string, code: string): string | undefined {
  if (/^\d+$/.test(word)) return word;
  const [, table, name] = /^(\w+)\.(\w+)$/.exec(word) ?? [];
  if (table) return named.match(new RegExp(`\\bconst ${table} = \\{[^}]*\\b${name}: (\\d+),`))?.[1];
  return /^\w+$/.test(word) ? code.match(new RegExp(`\\bconst ${word} = (\\d+);`))?.[1] : undefined;
}

function readFeatureEntries(): Table[] {
  return [...files(modules)]
    .filter((file) => basename(file) === 'features.ts')
    .map((file) => {
      const code = readFileSync(file, 'utf8');
      const script = pathFrom(modules, dirname(file));
      const table = code.match(/^export const features\b[\s\S]*?};$/m)?.[0];
      if (!table) throw new Error(`src/modules/${script}/features.ts has to export the table "features"`);
      const keys = [...table.matchAll(/^ {2}\[?([\w.]+)\]?:/gm)].map(([, id]) => numberOf(id, code) ?? id);
      return { script, file, keys };
    });
}

function checkClaims(tables: Table[], name: string): void {
  const owners = new Map<string, string>();
  for (const { script, keys } of tables) {
    for (const key of keys) {
      if (owners.has(key)) throw new Error(`${key} stands in the ${name} of both ${owners.get(key)} and ${script}`);
      owners.set(key, script);
    }
  }
}
