/**
 * Imports every file of a folder, so that a new one needs no line in a list. Only for plain Node.js: where Vite runs the
 * code (tests, also those in a browser) `import.meta.glob` does the same.
 */
export async function importFolder(folder: string, pattern: RegExp): Promise<Record<string, any>> {
  const { readdir } = await import('node:fs/promises');
  const files = (await readdir(new URL(folder), { recursive: true }))
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => pattern.test(file));
  const modules = await Promise.all(files.map((file) => import(/* @vite-ignore */ new URL(file, folder).href)));
  return Object.fromEntries(files.map((file, i) => [`./${file}`, modules[i]]));
}

/** The file's name without its folder and ending. */
export const baseName = (path: string) => path.replace(/^.*\/|\.ts$/g, '');
