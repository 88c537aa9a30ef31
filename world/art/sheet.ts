/**
 * Writes contact sheets of the world's pictures to .cache/sheets/, one a group, to look at after a change.
 * node tools/run.mjs world/art/sheet.ts [group or address …]
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { find } from '../assets/find';
import { Raster } from '../assets/raster';
import { RasterFonts } from '../assets/rasterFonts';
import { type Drawing, rect, svg, text } from './draw';
import { samples } from './samples';
import { onPaper } from './tokens';
import { unknown } from './unknown';

const WIDTH = 1400;
const LABEL = 22;
/** Larger pictures are shown smaller, all the more when there are many. */
const tallest = (count: number) => (count > 60 ? 120 : 420);

function contactSheet(addresses: string[]): Drawing {
  let x = 16;
  let y = 16;
  let row = 0;
  let body = '';
  for (const address of addresses) {
    const asset = find(address) ?? unknown(address);
    if (!('body' in asset)) continue;
    const scale = Math.min(1, tallest(addresses.length) / asset.height, (WIDTH - 40) / asset.width);
    const [w, h] = [asset.width * scale, asset.height * scale];
    const label = address.split('/').pop()!;
    const box = Math.max(w, label.length * 7.4);
    if (x + box > WIDTH - 16) {
      x = 16;
      y += row;
      row = 0;
    }
    body += `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="0 0 ${asset.width} ${asset.height}">${asset.body}</svg>`;
    body += text(x, y + h + 11, label, { size: 13, color: onPaper.soft });
    x += box + 16;
    row = Math.max(row, h + LABEL + 10);
  }
  const height = y + row + 8;
  return { width: WIDTH, height, body: rect(0, 0, WIDTH, height, '#D8CCAE') + body };
}

const folder = fileURLToPath(new URL('../../.cache/sheets/', import.meta.url));
mkdirSync(folder, { recursive: true });
const raster = new Raster(new RasterFonts(folder));
const wanted = process.argv.slice(2);
const sheets = Object.entries(samples).filter(([name]) => !wanted.length || wanted.includes(name));
const single = wanted.filter((name) => !samples[name]);
if (single.length) sheets.push(['picked', single]);
for (const [name, addresses] of sheets) {
  writeFileSync(`${folder}${name}.png`, await raster.draw(svg(contactSheet(addresses))));
  console.log(`${folder}${name}.png`);
}
