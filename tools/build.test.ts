import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { build } from './build';

it('keeps one copy of every class, in the script that all others read', async () => {
  const out = mkdtempSync(join(tmpdir(), 'build-'));
  onTestFinished(() => rmSync(out, { recursive: true, force: true }));
  const { version, libversion } = await build({ out, minify: false });
  const classesOf = (file: string) =>
    [...readFileSync(join(out, file), 'utf8').matchAll(/^[^*\n]*?(?:\bclass (\w+)|\b(\w+) = class\b)/gm)].map(
      ([, a, b]) => a ?? b,
    );

  const engine = classesOf('unversion/framework.js');
  const game = classesOf(`${version}/zem.max.js`);
  expect(libversion).toBe(version);
  expect(engine).toContain('Sprite');
  expect(game).toContain('Facade');
  expect(game).not.toContain('Sprite');
  const modules = readdirSync(join(out, version, 'modules')).filter((file) => file.endsWith('.js'));
  expect(modules).toContain('login.js');
  for (const module of modules) {
    const own = classesOf(`${version}/modules/${module}`);
    expect([module, own.filter((name) => game.includes(name) || name === 'Sprite')]).toEqual([module, []]);
  }
}, 60_000);
