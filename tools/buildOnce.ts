import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { inject } from 'vitest';
import { type BuildOptions, type BuildResult, build } from './build';
import { sourceDigest } from './digest';

declare module 'vitest' {
  interface ProvidedContext {
    /** A folder that the tests of a run share, and no other run. */
    builds: string;
  }
}

/**
 * Builds the game for a test. Those of a run that need the same share it: the first one makes it, the others wait. So all of
 * them only read in its folder, `dist`.
 */
export async function buildOnce(options: Omit<BuildOptions, 'out'> = {}): Promise<BuildResult & { dist: string }> {
  const key = createHash('sha1').update(JSON.stringify([sourceDigest(), options]));
  const dist = join(inject('builds'), key.digest('hex'));
  const begun = `${dist}-begun`;
  while (!existsSync(dist)) {
    // Names the folder only to who has made it.
    if (!mkdirSync(begun, { recursive: true })) {
      await sleep(100);
      continue;
    }
    try {
      await build({ ...options, out: join(begun, 'dist') });
      renameSync(join(begun, 'dist'), dist);
    } catch (fault) {
      // The next one tries for himself, and fails with the same words.
      rmSync(begun, { recursive: true });
      throw fault;
    }
  }
  return { dist, ...JSON.parse(readFileSync(join(dist, 'build.json'), 'utf8')) };
}
