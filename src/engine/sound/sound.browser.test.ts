import { afterEach, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { loader, sound } from '..';
import { files } from '../loader/files';

/** A tone as a WAV file: 8000 bytes a second. */
function tone(seconds: number): Blob {
  const samples = Uint8Array.from({ length: seconds * 8000 }, (_, i) => 128 + 100 * Math.sin(i / 3));
  const head = new DataView(new ArrayBuffer(44));
  const word = (at: number, text: string) => {
    for (let i = 0; i < text.length; i++) head.setUint8(at + i, text.charCodeAt(i));
  };
  word(0, 'RIFF');
  head.setUint32(4, 36 + samples.length, true);
  word(8, 'WAVEfmt ');
  head.setUint32(16, 16, true);
  head.setUint16(20, 1, true);
  head.setUint16(22, 1, true);
  head.setUint32(24, 8000, true);
  head.setUint32(28, 8000, true);
  head.setUint16(32, 1, true);
  head.setUint16(34, 8, true);
  word(36, 'data');
  head.setUint32(40, samples.length, true);
  return new Blob([head, samples], { type: 'audio/wav' });
}

const addresses: Record<string, string> = {
  'long.wav': URL.createObjectURL(tone(5)),
  'other.wav': URL.createObjectURL(tone(3)),
  'hit.wav': URL.createObjectURL(tone(0.3)),
};
vi.spyOn(files, 'address').mockImplementation((path) => addresses[path] ?? '/none');

afterEach(() => sound.stopMusic());

const plays = (channel: { position: number }) => vi.waitFor(() => expect(channel.position).toBeGreaterThan(0.05));

it('plays from the first tap on', async () => {
  const music = sound.playMusic('long.wav');
  // A tap in another test of the same page has allowed it already.
  if (!top!.navigator.userActivation.hasBeenActive) expect(sound.playSound('hit.wav').isStopped).toBe(true);
  await userEvent.click(document.body);
  await plays(music);
  expect(music.duration).toBeCloseTo(5, 1);
});

it('goes on with music that plays already, and ends it for another', async () => {
  const music = sound.playMusic('long.wav');
  await plays(music);
  expect(sound.playMusic('long.wav')).toBe(music);
  const other = sound.playMusic('other.wav', false, 2);
  expect(music.isStopped).toBe(true);
  await vi.waitFor(() => expect(other.position).toBeGreaterThan(2));
  await vi.waitFor(() => expect(other.isStopped).toBe(true));
});

it('changes the music any number of times on two players, which browsers never let go of', async () => {
  const players = vi.spyOn(AudioContext.prototype, 'createMediaElementSource');
  for (const url of ['long.wav', 'other.wav', 'long.wav', 'other.wav']) {
    const last = sound.playMusic(url);
    await plays(last);
    await new Promise((done) => setTimeout(done, 600));
  }
  expect(players.mock.calls.length).toBeLessThanOrEqual(2);
  players.mockRestore();
});

it('prepares the player of the next piece with each tap, since some browsers silence one that no tap has touched', async () => {
  const music = sound.playMusic('long.wav');
  await plays(music);
  const load = vi.spyOn(HTMLMediaElement.prototype, 'load');
  await userEvent.click(document.body);
  const touched = load.mock.contexts as HTMLAudioElement[];
  load.mockRestore();
  expect(touched.length).toBeGreaterThan(0);
  expect(touched.every(({ src }) => !src)).toBe(true);
});

it('rests while the game is away, and does not wake music that was paused', async () => {
  const music = sound.playMusic('long.wav');
  await plays(music);
  sound.pause();
  const { position } = music;
  await new Promise((done) => setTimeout(done, 150));
  expect(music.position).toBeCloseTo(position, 1);
  sound.resume();
  await vi.waitFor(() => expect(music.position).toBeGreaterThan(position + 0.05));
  music.pause();
  sound.pause();
  sound.resume();
  const held = music.position;
  await new Promise((done) => setTimeout(done, 150));
  expect(music.position).toBeCloseTo(held, 2);
});

it('leaves the line to the pictures before it asks for new music', async () => {
  addresses['new.wav'] = URL.createObjectURL(tone(3));
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const isBusy = vi.spyOn(loader, 'isBusy', 'get').mockReturnValue(true);
  const music = sound.playMusic('new.wav');
  vi.advanceTimersByTime(5000);
  expect(files.address).not.toHaveBeenCalledWith('new.wav');
  isBusy.mockRestore();
  vi.advanceTimersByTime(1000);
  vi.useRealTimers();
  await plays(music);
});

it('plays an effect to its end, once for many in one moment', async () => {
  const effect = sound.playSound('hit.wav', true);
  // A tap in another test of the same page has allowed it already.
  if (!top!.navigator.userActivation.hasBeenActive) expect(sound.playSound('hit.wav').isStopped).toBe(true);
  await vi.waitFor(() => expect(effect.duration).toBeCloseTo(0.3, 1));
  await vi.waitFor(() => expect(effect.isStopped).toBe(true));
  expect(loader.getRes('hit.wav')).toBeInstanceOf(AudioBuffer);
});

it('keeps no more effects in memory than a fight needs', async () => {
  const urls = ['a.wav', 'b.wav', 'c.wav', 'd.wav', 'e.wav'];
  const minute = URL.createObjectURL(tone(60));
  for (const url of urls) {
    addresses[url] = minute;
    const effect = sound.playSound(url);
    await vi.waitFor(() => expect(loader.getRes(url)).toBeInstanceOf(AudioBuffer), 5000);
    effect.stop();
  }
  expect([loader.getRes('a.wav'), !!loader.getRes('e.wav')]).toEqual([null, true]);
});
