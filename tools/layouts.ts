// Reads the layouts of all views. The build puts each beside the code of its view.
// Fails when a layout names an unknown type or property, or lacks a node that its view declares.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { checkLayout, type LayoutNode, layoutNames, nodeTypeNames } from '../src/engine';
import { loadBundled } from './loadBundled';
import { root } from './setup.mjs';

const src = join(root, 'src');

/** Views outside of the modules are there from the start. Their layouts lie in the game script. */
export const SHARED = 'shared';

export type Layouts = Record<string, Record<string, LayoutNode>>;

/** All layouts by module and by the name of their view. */
export async function readLayouts(): Promise<Layouts> {
  // The client asks for the file of each module, whether it has screens yet or not.
  const modules = [SHARED, ...readdirSync(join(src, 'modules'))];
  const layouts: Layouts = Object.fromEntries(modules.map((module) => [module, {}]));
  const faults: string[] = [];
  const { default: files } = await loadBundled<typeof import('./layoutFiles')>('tools/layoutFiles.ts');
  for (const [file, layout] of Object.entries(files)) {
    const name = basename(file, '.layout.ts');
    const module = file.match(/^\/src\/modules\/(\w+)/)?.[1] ?? SHARED;
    if (layouts[module]![name]) faults.push(`two layouts of ${module} are named ${name}`);
    layouts[module]![name] = layout;
    const view = join(root, file.replace(/\.layout\.ts$/, '.ts'));
    if (!existsSync(view)) faults.push(`${name} has a layout, but there is no ${relative(src, view)}`);
    else faults.push(...checkView(name, readFileSync(view, 'utf8'), layout));
    for (const fault of checkLayout(layout)) faults.push(`${name}: ${fault}`);
  }
  if (faults.length) throw new Error(`Layouts with faults:\n${faults.map((fault) => `  ${fault}`).join('\n')}`);
  return layouts;
}

/** Says which nodes a view declares by hand that its layout lacks. */
export function checkView(name: string, source: string, layout: LayoutNode): string[] {
  const names = layoutNames(layout);
  const type = `(?:Sprite|RichText|${nodeTypeNames().join('|')})\\b`;
  const fields = new RegExp(`\\bdeclare +(?:\\w+ +)*(\\w+): *${type}|(\\w+)!: *${type}`, 'g');
  const merged = source.match(new RegExp(`interface ${name}\\b[^{]*{([^}]*)}`))?.[1] ?? '';
  const declared = [
    ...[...source.matchAll(fields)].map((match) => match[1] ?? match[2]),
    ...[...merged.matchAll(new RegExp(`(\\w+): *${type}`, 'g'))].map((match) => match[1]),
  ];
  const missing = declared.filter((member) => member && !names.has(member));
  return missing.map((member) => `${name} declares ${member}, but ${name}.layout.ts has no such node`);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  try {
    await readLayouts();
  } catch (fault) {
    console.error((fault as Error).message);
    process.exit(1);
  }
}
