import { fileURLToPath } from 'node:url';
import { type File, readWithin } from './files';

const folder = fileURLToPath(new URL('../shell', import.meta.url));

let script: Promise<string> | null = null;

async function bundle(): Promise<string> {
  const { rolldown } = await import('rolldown');
  const build = await rolldown({ input: `${folder}/page.ts`, platform: 'browser' });
  const { output } = await build.generate({ format: 'iife' });
  await build.close();
  return output[0].code;
}

/** The page with the phone and the operator's console. Its script is bundled when it is first asked for. */
export async function shellFile(path: string): Promise<File | null> {
  if (path !== 'page.js') return path.endsWith('.ts') ? null : readWithin(folder, path);
  script ??= bundle();
  return { type: 'text/javascript', body: await script };
}
