import { fileURLToPath } from 'node:url';
import { target } from '../../tools/target';
import { type File, readWithin } from './files';

const folder = fileURLToPath(new URL('../shell', import.meta.url));
const alias = { '@': fileURLToPath(new URL('../../src', import.meta.url)) };

const SCRIPTS = ['page.js', 'gm/page.js'];
const bundled: Record<string, Promise<string>> = {};

async function bundle(path: string): Promise<string> {
  const { rolldown } = await import('rolldown');
  const input = `${folder}/${path.replace(/js$/, 'ts')}`;
  // Whoever tries the game on an old phone gets this page first.
  const build = await rolldown({ input, platform: 'browser', tsconfig: false, resolve: { alias }, transform: target });
  const { output } = await build.generate({ format: 'iife' });
  await build.close();
  return output[0].code;
}

/** The page with the phone and the console, and the operators' page. A script is bundled when it is first asked for. */
export async function shellFile(path: string): Promise<File | null> {
  if (!SCRIPTS.includes(path)) return /\.(html|css|js)$/.test(path) ? readWithin(folder, path) : null;
  bundled[path] ??= bundle(path);
  return { type: 'text/javascript', body: await bundled[path] };
}
