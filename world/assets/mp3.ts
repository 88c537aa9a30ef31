import { setImmediate as breathe } from 'node:timers/promises';

/** Enough for one channel of plucked strings. */
const KILOBITS = 48;
/** Samples in a frame, and the silence that the encoder puts before the first. */
const [FRAME, DELAY] = [576, 576];
/** Samples that are encoded before the server answers others again. */
const AT_ONCE = 16_384;

/** One channel at 16, 22.05 or 24 kHz. */
export async function mp3(samples: Float32Array, sampleRate: 16000 | 22050 | 24000): Promise<Buffer> {
  const encoder = await (await import('wasm-media-encoders')).createMp3Encoder();
  encoder.configure({ sampleRate, outputSampleRate: sampleRate, channels: 1, bitrate: KILOBITS });
  const parts: Buffer[] = [];
  for (let at = 0; at < samples.length; at += AT_ONCE) {
    parts.push(Buffer.from(encoder.encode([samples.subarray(at, at + AT_ONCE)])));
    await breathe();
  }
  const frames = Buffer.concat([...parts, encoder.finalize()]);
  return Buffer.concat([infoFrame(frames, samples.length, sampleRate), frames]);
}

/** Tells players how much silence to skip at both ends. Without it a click comes 50 ms late, and a loop stumbles. */
function infoFrame(frames: Buffer, samples: number, sampleRate: number): Buffer {
  const frameBytes = (FRAME * KILOBITS * 125) / sampleRate;
  const count = Math.round(frames.length / frameBytes);
  const info = Buffer.alloc(Math.floor(frameBytes));
  frames.copy(info, 0, 0, 4);
  info[2] &= ~2; // no byte of padding
  let at = 13; // behind the header and its empty side information
  at += info.write('Info', at);
  at = info.writeUInt32BE(1, at); // of the fields that may follow, only the count of frames does
  at = info.writeUInt32BE(count, at);
  info.write('LAME3.100', at);
  info.writeUIntBE((DELAY << 12) | (count * FRAME - DELAY - samples), at + 21, 3);
  return info;
}
