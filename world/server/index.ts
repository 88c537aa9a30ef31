/// <reference types="vite/types/importMeta.d.ts" />
import { baseName, importFolder } from '../game/folder';
import type { Entrance, Remote } from '../game/remote';

const files: Record<string, { default: Remote | Entrance }> = import.meta.env
  ? import.meta.glob('../features/*/*RO.ts', { eager: true })
  : await importFolder(new URL('../features/', import.meta.url).href, /RO\.ts$/);

/** Every remote object of the game server, by its name. */
export const remotes = new Map(Object.entries(files).map(([path, file]) => [baseName(path), file.default]));
