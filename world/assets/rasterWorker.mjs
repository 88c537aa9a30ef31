// Turns drawings into pictures, in a process of its own: the renderer takes its whole process down when it stumbles.
// Plain JavaScript, so that it starts without a compiler.
import { Resvg } from '@resvg/resvg-js';

process.on('message', ({ svg, font }) => {
  try {
    process.send({ png: new Resvg(svg, { font }).render().asPng() });
  } catch (error) {
    process.send({ error: String(error) });
  }
});
process.on('disconnect', () => process.exit());
