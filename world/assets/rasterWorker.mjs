// Turns drawings into pictures, in a process of its own: the renderer takes its whole process down when it stumbles.
// Plain JavaScript, so that it starts without a compiler.
import { Resvg } from '@resvg/resvg-js';

process.on('message', async ({ svg, font, encoding }) => {
  try {
    process.send({ picture: await encode(new Resvg(svg, { font }).render(), encoding) });
  } catch (error) {
    process.send({ error: String(error) });
  }
});
process.on('disconnect', () => process.exit());
// A terminal tells all its processes. The server saves first, and this one ends with it.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => {});

async function encode(image, { solid, withHoles }) {
  if (solid.format === 'png') return image.asPng();
  const { width, height, pixels } = image;
  const { format, options } = hasHoles(pixels) ? withHoles : solid;
  if (format === 'png') return image.asPng();
  const { default: sharp } = await import('sharp');
  const raw = { width, height, channels: 4, premultiplied: true };
  return sharp(pixels, { raw }).toFormat(format, options).toBuffer();
}

function hasHoles(pixels) {
  for (let i = 3; i < pixels.length; i += 4) if (pixels[i] < 250) return true;
  return false;
}
