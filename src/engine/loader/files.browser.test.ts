import { expect, it, vi } from 'vitest';
import { files } from './files';

it('decodes pictures on browsers that know only those of the page', async () => {
  vi.stubGlobal('createImageBitmap', undefined);
  files.base = '/assets/';
  const picture = await files.picture('ui/kit/redDot.png', new AbortController().signal);
  vi.unstubAllGlobals();
  expect([picture.width, picture.height]).toEqual([26, 28]);
});
