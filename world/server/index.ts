/// <reference types="vite/types/importMeta.d.ts" />
import { byPath, importFolder } from '../game/folder';
import type { Remote } from '../game/remote';
// Waits for the sheets: Node.js 20 may never finish a file that is imported while what it stands on still loads.
import '../sheets';

/** What the features add to the game server, by their files. */
export const remoteFiles = byPath<Remote>(
  import.meta.env
    ? import.meta.glob(['../features/**/*RO.ts', '../features/**/*RO.*.ts', '!**/*.test.ts'], { eager: true })
    : await importFolder(new URL('../features/', import.meta.url).href, /RO(\.\w+)*(?<!\.test)\.ts$/),
);
