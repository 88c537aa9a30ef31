// Turns drawings into pictures, in a thread of its own. Plain JavaScript, so that it starts without a compiler.
import { parentPort, workerData } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';

const titles = { fontFiles: [workerData.font], loadSystemFonts: false, defaultFontFamily: workerData.family };
const all = { ...titles, loadSystemFonts: true };

parentPort.on('message', ({ id, svg, strange }) => {
  try {
    const png = new Resvg(svg, { font: strange ? all : titles }).render().asPng();
    parentPort.postMessage({ id, png });
  } catch (error) {
    parentPort.postMessage({ id, error: String(error) });
  }
});
