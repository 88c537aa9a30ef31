import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';
import { type File, readWithin } from './files';

const folder = fileURLToPath(new URL('../shell', import.meta.url));

let script: Promise<string> | null = null;

async function bundle(): Promise<string> {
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

/** The app's own first page, which a phone's package brings along. */
export async function entryPage(path: string): Promise<File | null> {
  const [, edition] = path.match(/^index_(android|ios)\.html$/) ?? [];
  if (!edition) return null;
  const page = await readWithin(folder, 'app.html');
  return page && { ...page, body: page.body.toString().replace('EDITION', edition) };
}
