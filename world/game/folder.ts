// Sheets and their classes import each other in a ring, which has to be entered here, whichever file comes first.
import '@/conf/GameConfig';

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

/** What the files of the features export, by their paths below `features/`, in the same order on every machine. */
export const byPath = <T>(files: Record<string, { default: T }>): Record<string, T> =>
  Object.fromEntries(
    Object.keys(files)
      .sort()
      .map((path) => [path.replace(/^\.+\/(features\/)?/, ''), files[path].default]),
  );

/** What a file adds to: `item` for `inn/sheets/item.food.ts`, `itemRO` for `gear/itemRO.soul.ts`. */
export const subjectOf = (path: string) => path.replace(/^.*\//, '').split('.')[0];
