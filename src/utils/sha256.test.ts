import { createHash } from 'node:crypto';
import { expect, it } from 'vitest';
import { sha256 } from './sha256';

it.each(['', 'a', '霽山錄', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(100_000)])('digests %s', (text) => {
  expect(sha256(text)).toBe(`sha256-${createHash('sha256').update(text).digest('base64')}`);
});
