import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

let folders: Map<string, Set<string>> | undefined;

function search(folder: string, found: Map<string, Set<string>>) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) search(path, found);
    else if (/\.ts$/.test(entry.name) && !/\.(test|samples)\.ts$/.test(entry.name)) {
      for (const [, place, name] of readFileSync(path, 'utf8').matchAll(/\b(ui\/[\w/]+)\/(\w+)\.png\b/g)) {
        found.set(place, (found.get(place) ?? new Set()).add(name));
      }
    }
  }
}

/** Folders of small parts, with the pictures that the client's code speaks of. */
function mentions(): Map<string, Set<string>> {
  if (!folders) {
    folders = new Map();
    search(fileURLToPath(new URL('../../src', import.meta.url)), folders);
  }
  return folders;
}

/** What a folder's atlas holds. The rest is loaded singly. */
export const mentioned = (folder: string): string[] => [...(mentions().get(folder) ?? [])].sort();
