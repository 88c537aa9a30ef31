// Turns drawings into pictures, in a process of its own: the renderer takes its whole process down when it stumbles.
// Plain JavaScript, so that it starts without a compiler.
import { Resvg } from '@resvg/resvg-js';

const [fontFile, defaultFontFamily] = process.argv.slice(2);
const titles = { fontFiles: [fontFile], loadSystemFonts: false, defaultFontFamily };
const all = { ...titles, loadSystemFonts: true };

process.on('message', ({ svg, strange }) => {
  try {
    process.send({ png: new Resvg(svg, { font: strange ? all : titles }).render().asPng() });
  } catch (error) {
    process.send({ error: String(error) });
  }
});
process.on('disconnect', () => process.exit());
