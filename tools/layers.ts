// Keeps the house in order: imports go downwards only, one folder alone knows the renderer, and a screen is
// opened through its command, never imported from elsewhere.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, posix } from 'node:path';
import { fileURLToPath } from 'node:url';
import { pathFrom } from './digest';
import { readTables } from './tables';

const src = fileURLToPath(new URL('../src', import.meta.url));

/** From the ground up: a folder imports only those that stand before it. */
const floors = [
  'engine',
  'core',
  'utils',
  'conf',
  'media',
  'model/meta',
  'platform',
  'model/service',
  'view',
  'component',
  'modules',
];

/** They stand above all folders, and start the game. */
const starters = ['main', 'ahead', 'rest', 'scripts'];

/** The folder of a module with what several of its features are made of. */
const SHARED = 'shared';

/** Commands and the entries of features belong to the state, though they lie in the modules: services and screens start them. */
const isCommandTable = (file: string) => /^modules\/(\w+\/commands|.*\/features)$/.test(file.replace(/\.ts$/, ''));

const floorOf = (file: string) => {
  if (starters.includes(file.replace(/\.ts$/, ''))) return floors.length;
  if (isCommandTable(file)) return floors.indexOf('model/meta');
  return floors.findIndex((folder) => file === folder || file.startsWith(`${folder}/`));
};

function* sources(folder: string): Generator<string> {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* sources(path);
    else if (/\.ts$/.test(entry.name)) yield path;
  }
}

export function check(file: string, target: string): string | null {
  if (target === 'pixi.js' || target.startsWith('pixi.js/') || target.startsWith('@pixi/')) {
    return file.startsWith('engine/') ? null : 'only src/engine imports the renderer';
  }
  if (!/^[@.]/.test(target) || /^@(?!\/)/.test(target)) return null;
  const to = target.startsWith('@/') ? target.slice(2) : posix.join(dirname(file), target);
  if (to.startsWith('..')) return 'src imports nothing outside itself';
  if (to.startsWith('engine/') && !file.startsWith('engine/')) return 'the engine is imported as @/engine alone';
  const from = floorOf(file);
  const into = floorOf(to);
  if (into < 0) return `${to} lies on no floor`;
  if (into > from) return 'imports go downwards only: move what is needed down, or notify who stands above';
  const [, module, feature] = file.match(/^modules\/(\w+)\/(\w+)\//) ?? [];
  const [, otherModule, otherFeature] = to.match(/^modules\/(\w+)\/(\w+)\//) ?? [];
  const isOwn = module === otherModule && (feature === otherFeature || otherFeature === SHARED);
  if (feature && otherFeature && !isOwn) {
    return "another screen's folder is opened through its command";
  }
  return null;
}

/** A run can be repeated only while time and chance have one source. Sound and drawing change nothing in it. */
export function checkSources(file: string, code: string): string | null {
  const [found] = /Date\.now|Math\.random|performance\.now/.exec(code) ?? [];
  if (!found || /^engine\/(time\/sources|sound|render)|\/art\//.test(file)) return null;
  return `${found}: take DateUtil.now(), or phoneTime(), chance() or stopwatch() of engine/time/sources`;
}

/** While the game runs, a type says nothing: a column that has no more would hold an award, and never turn red. */
export function checkCosts(file: string, code: string): string | null {
  const [, column] = (file.startsWith('conf/') && /^ +(\w+)\??: .*\bConsumeItem\b[^()]*;$/m.exec(code)) || [];
  return column ? `${column}: what the player pays is declared by cost() or costs() of conf/Sheet` : null;
}

/** The ground of the world finds the features' files by their names, and imports none. */
function checkGround(file: string, code: string): string | null {
  const [, target] = /(?:from|import) '((?:\.\.?\/)+features\/[^']+)'/.exec(code) ?? [];
  return target && !file.startsWith('features/') ? `${target}: only features know features` : null;
}

const isTest = (file: string) => /\.(test|samples)\.ts$/.test(file);
// A type costs nothing at run time, yet an import of it upwards ties the layers together all the same.
const importing =
  /(?:^|\n)\s*(?:import|export)\s[^;'"]*?from\s*['"]([^'"]+)['"]|import\(\s*['"]([^'"]+)['"]\s*\)|(?:^|\n)\s*import\s*['"]([^'"]+)['"]/g;

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults: string[] = [];
  for (const path of sources(src)) {
    const file = pathFrom(src, path);
    if (isTest(file)) continue;
    for (const match of readFileSync(path, 'utf8').matchAll(importing)) {
      const target = match[1] ?? match[2] ?? match[3];
      const fault = check(file, target);
      if (fault) faults.push(`src/${file}: ${target}: ${fault}`);
    }
  }
  for (const folder of [src, join(src, '../world/features')]) {
    for (const path of sources(folder)) {
      const [file, code] = [pathFrom(src, path), readFileSync(path, 'utf8')];
      const fault = !isTest(path) && (checkSources(file, code) ?? checkCosts(file, code));
      if (fault) faults.push(`${pathFrom(join(src, '..'), path)}: ${fault}`);
    }
  }
  try {
    readTables();
  } catch (fault) {
    faults.push((fault as Error).message);
  }
  const world = join(src, '../world');
  for (const path of sources(world)) {
    const fault = !isTest(path) && checkGround(pathFrom(world, path), readFileSync(path, 'utf8'));
    if (fault) faults.push(`world/${pathFrom(world, path)}: ${fault}`);
  }
  if (faults.length) {
    console.error(faults.join('\n'));
    process.exit(1);
  }
}
