// The world has over a thousand files: to bundle them first takes a fraction of the time that loading them one by one takes.
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type Plugin, rolldown } from 'rolldown';
import { viteImportGlobPlugin } from 'rolldown/experimental';
import { root } from './setup.mjs';
import { target } from './target.ts';

/** All that is no file of ours. On Windows the path of one begins with a letter, too. */
export const PACKAGES = /^(?!@\/|@oxc-project\/|entry:|\w:)[\w@]/;

/** Code that reads files beside itself goes on finding them. */
export const ownAddresses: Plugin = {
  name: 'own-addresses',
  transform: {
    filter: { code: 'import.meta.url' },
    handler: (code, path) => ({
      code: code.replaceAll('import.meta.url', JSON.stringify(pathToFileURL(path).href)),
      map: null,
    }),
  },
};

/** Imports a file of ours ("world/assets/index.ts") with all that it needs, as one script. */
export async function loadBundled<Module>(file: string): Promise<Module> {
  const dir = join(root, `.cache/bundled/${file.replace(/\W/g, '_')}-${process.pid}`);
  const build = await rolldown({
    input: join(root, file),
    platform: 'node',
    logLevel: 'silent',
    external: PACKAGES,
    resolve: { alias: { '@': join(root, 'src') } },
    tsconfig: false,
    transform: { ...target, define: { 'import.meta.env': '{}' } },
    plugins: [ownAddresses, viteImportGlobPlugin({ root })],
  });
  // Node keeps what it has imported under an address, and sources change.
  const { output } = await build.write({ dir, keepNames: true, entryFileNames: '[hash].mjs', codeSplitting: false });
  await build.close();
  return import(pathToFileURL(join(dir, output[0].fileName)).href).finally(() =>
    rmSync(dir, { recursive: true, force: true }),
  );
}
