// npm run rough -- inn: plays a feature at random on a bad network, and tells what breaks. See test/rough/.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import type { Order, Result } from '../test/rough/page';
import { openPage } from './page';
import { root } from './setup.mjs';

const HELP = `npm run rough -- [feature …] [options]
  inn                              a feature, from each of its samples; inn/kitchen is one sample
  (nothing)                        the whole game, from the login
  --seed 2                         another run; the same seed plays the same one
  --steps 5000                     a longer one
  --replay .cache/rough/1.json     the way to a finding once more, with every call`;

const TELL_EVERY_MS = 20_000;
/** Either takes about half a minute. */
const [FEATURE_STEPS, GAME_STEPS] = [600, 1600];

const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    seed: { type: 'string', default: '1' },
    steps: { type: 'string' },
    replay: { type: 'string' },
    help: { type: 'boolean' },
  },
});
const order: Order = {
  words,
  seed: Number(values.seed),
  steps: Number(values.steps ?? (words.length ? FEATURE_STEPS : GAME_STEPS)),
};
if (values.help || !Number.isInteger(order.seed) || !(order.steps > 0)) {
  console.log(HELP);
  process.exit(1);
}

const started = Date.now();
const folder = `${root}.cache/rough`;
const { tab, close } = await openPage('test/rough/page.ts');
// The way to the customer service opens a page of its own.
tab.on('popup', (page) => page.close());
const telling = setInterval(async () => {
  const progress = await tab.evaluate(() => (window as any).progress()).catch(() => '');
  if (progress) console.log(`${Math.round((Date.now() - started) / 1000)} s, ${progress}`);
}, TELL_EVERY_MS);
let isSound = false;
try {
  const { summary, findings }: Result = values.replay
    ? await tab.evaluate((finding) => (window as any).replay(finding), JSON.parse(readFileSync(values.replay, 'utf8')))
    : await tab.evaluate((order) => (window as any).rough(order), order);
  console.log(summary.join('\n'));
  mkdirSync(folder, { recursive: true });
  for (const [i, { finding, text, log, photo }] of findings.entries()) {
    const file = join(folder, `${values.replay ? 'again-' : ''}${i + 1}`);
    writeFileSync(`${file}.json`, JSON.stringify(finding));
    writeFileSync(`${file}.log`, log.join('\n'));
    writeFileSync(`${file}.png`, Buffer.from(photo.replace(/^.*,/, ''), 'base64'));
    console.log(`\n${text}\n    ${relative(process.cwd(), file)}.json, .log and .png`);
  }
  console.log(`\n${findings.length || 'nothing'} found in ${Math.round((Date.now() - started) / 1000)} s`);
  isSound = !findings.length;
} catch (fault) {
  console.error(`${fault}`);
}
clearInterval(telling);
await close();
process.exit(isSound ? 0 : 1);
