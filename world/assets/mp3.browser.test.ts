import { expect, it } from 'vitest';

it('has true MP3 files, which begin at once and are no longer than their sound', async () => {
  const file = await (await fetch('/assets/sound/click.mp3')).arrayBuffer();
  expect(new Uint8Array(file)[0]).toBe(0xff);
  const click = await new OfflineAudioContext(1, 1, 22050).decodeAudioData(file);
  expect(click.duration).toBeCloseTo(0.12, 3);
  expect(click.getChannelData(0).findIndex((value) => Math.abs(value) > 0.1)).toBeLessThan(20);
});
