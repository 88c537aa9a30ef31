import { createHash, randomInt } from 'node:crypto';
import { readFileSync, statSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

const KEPT_MS = 14 * 86_400_000;

/** The first checkout of the clone. In a further worktree `.git` is a file that names a folder in the first one's `.git`. */
function cloneRoot(): string {
  const root = fileURLToPath(new URL('../..', import.meta.url));
  const git = join(root, '.git');
  if (!statSync(git, { throwIfNoEntry: false })?.isFile()) return root;
  const own = resolve(root, readFileSync(git, 'utf8').replace('gitdir:', '').trim());
  return /^(.+)[\\/]\.git[\\/]worktrees[\\/]/.exec(own)?.[1] ?? root;
}

/**
 * Finished pictures on disk, each under the digest of its drawing. So a picture is drawn once, whatever changes around it,
 * under however many addresses it is asked for, and for all worktrees of a clone.
 */
export class PictureStore {
  private readonly coming = new Map<string, Promise<Buffer>>();

  constructor(readonly folder = join(cloneRoot(), '.cache/pictures')) {}

  /** `drawing` is all that the picture depends on. */
  get(drawing: string, draw: () => Promise<Buffer>): Promise<Buffer> {
    const file = this.fileOf(drawing);
    let picture = this.coming.get(file);
    if (!picture) {
      picture = readFile(file).catch(async () => keep(file, await draw()));
      this.coming.set(file, picture);
      const forget = () => this.coming.delete(file);
      picture.then(forget, forget);
    }
    return picture;
  }

  /** Null while it hasn't been drawn. */
  find(drawing: string): Promise<Buffer | null> {
    return readFile(this.fileOf(drawing)).catch(() => null);
  }

  /** Drops old pictures from one of the 256 shelves: little work for one start, and all have their turn. */
  async sweep(): Promise<void> {
    const shelf = join(this.folder, randomInt(256).toString(16).padStart(2, '0'));
    for (const name of await readdir(shelf).catch(() => [])) {
      const file = join(shelf, name);
      const made = await stat(file).catch(() => null);
      if (made && made.mtimeMs < Date.now() - KEPT_MS) await rm(file, { force: true });
    }
  }

  private fileOf(drawing: string): string {
    const digest = createHash('sha1').update(drawing).digest('hex');
    return join(this.folder, digest.slice(0, 2), `${digest.slice(2)}.png`);
  }
}

/** Another process may read it at any moment, so it comes into place whole. On a full disk it is drawn anew each time. */
async function keep(file: string, body: Buffer): Promise<Buffer> {
  const draft = `${file}.${process.pid}.${randomInt(1e9)}`;
  try {
    await mkdir(dirname(file), { recursive: true });
    await writeFile(draft, body);
    await rename(draft, file);
  } catch {
    await rm(draft, { force: true }).catch(() => {});
  }
  return body;
}
