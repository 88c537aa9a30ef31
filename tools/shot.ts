// npm run shot -- mail: photographs the samples of a feature on the lowest and the tallest stage. The pictures lie in
// .cache/shots.
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Shot } from '../test/shot';
import { openPage } from './page';
import { root } from './setup.mjs';

const HELP = `npm run shot -- <what …> [options]
  mail                           all samples of a feature or folder, four a sheet
  mail/letter                    one sample, in full size
  MailCmd ['context']            a screen without a sample; the context is any expression (GameData, GameConfig …)
  --all                          all samples
  --height 1280                  one height instead of 1280 and 1580, eight samples a sheet
  --tap nameOrLabel              taps before the picture; can be given again
  --do 'GameData.profile.vip=9'  any step; steps run in their order, and "wait:ms" is one, too
  --fight arts:3:420             a fight of the world by its name, seed and frame; hand:3:choice waits for the player
  --account new                  who plays ("player" has played for long)
  --whole                        with the main view and the scene below
  --name file                    name of the picture`;

/** What every start says. */
const CHATTER = /^Connect: |hostAndPortHook|GPU stall/;

/**
 * The tokens keep the order in which options were typed, which the values lose: there, taps and
 * steps stand in separate lists.
 */
const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    tap: { type: 'string', multiple: true },
    do: { type: 'string', multiple: true },
    fight: { type: 'string' },
    account: { type: 'string' },
    height: { type: 'string' },
    whole: { type: 'boolean' },
    name: { type: 'string' },
    all: { type: 'boolean' },
    help: { type: 'boolean' },
  },
});
// Asking for help ends with status 1 as well, like a call that names nothing to photograph.
if (values.help || !(positionals.length || values.whole || values.do || values.all || values.fight)) {
  console.log(HELP);
  process.exit(1);
}

/**
 * Only a first word ending in "Cmd" makes a command, and the word after it becomes the context.
 * Otherwise both stay undefined and the words name samples.
 */
const [command, context] = positionals[0]?.endsWith('Cmd') ? positionals : [];
const shot: Shot = {
  words: values.all || (positionals.length && !command) ? positionals : null,
  command,
  context,
  steps: tokens.flatMap((token) => {
    if (token.kind !== 'option') return [];
    // So "--tap a --do wait:50 --tap b" gives "tap:a", "wait:50", "tap:b". Other options give an
    // empty list, which flatMap drops.
    return token.name === 'tap' ? `tap:${token.value}` : token.name === 'do' ? token.value! : [];
  }),
  account: values.account,
  whole: values.whole,
  fight: values.fight,
  height: Number(values.height) || undefined,
};
/**
 * Without words the join gives an empty text, not undefined, so from there on || has to choose.
 */
const title = values.name ?? command ?? (positionals.join('+') || values.fight || (values.all ? 'all' : 'whole'));
/**
 * Slashes and colons can't stay in a file name: "mail/letter" becomes "mail-letter", and
 * "arts:3:420" becomes "arts-3-420".
 */
const name = title.replace(/[/:]/g, '-');

const folder = join(root, '.cache/shots');
mkdirSync(folder, { recursive: true });
// Sheets of an earlier run would pass for this one's.
for (const old of readdirSync(folder)) if (old.replace(/(\.\d+)?\.png$/, '') === name) rmSync(join(folder, old));

const { tab, close } = await openPage('test/shot.ts');
let isSound = false;
try {
  // Each text of the console is printed once, however often the page repeats it.
  const said = new Set<string>();
  tab.on('console', (line) => {
    const text = line.text();
    if (!said.has(text) && !CHATTER.test(text)) console.log(text);
    said.add(text);
  });
  tab.on('pageerror', (fault) => console.log(fault.stack));
  // Has to be there before the page's shot function runs. Page 2 of "mail" becomes mail.2.png, and
  // without a number it is mail.png; the clearing above knows both forms.
  await tab.exposeFunction('saveSheet', (picture: string, page: number | null, names: string[]) => {
    const file = join(folder, `${name}${page ? `.${page}` : ''}.png`);
    // Cuts off the head of the data URL. The comma that remains is no base64 character, and Node's
    // decoder skips it.
    writeFileSync(file, Buffer.from(picture.slice(picture.indexOf(',')), 'base64'));
    console.log(`${file}  ${names.join(' ')}`);
  });
  // When this throws, isSound stays false, and the run ends with status 1.
  isSound = await tab.evaluate((wanted) => (window as any).shot(wanted), shot);
} catch (fault) {
  // Keeps the message and drops the lines of the stack.
  console.error(`${fault}`.replace(/\n\s+at .*/g, ''));
}
// Stands after the catch, so the page is closed after a failed shot, too.
await close();
process.exit(isSound ? 0 : 1);
