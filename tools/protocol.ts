// npm run protocol: writes what the client and the game server say to each other on one page.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { writePage } from './protocol/page';
import { readProtocol } from './protocol/read';
import { playTranscripts } from './protocol/transcript';
import { root } from './setup.mjs';

const file = join(root, 'docs/protocol.html');
mkdirSync(dirname(file), { recursive: true });
writeFileSync(file, writePage(readProtocol(), await playTranscripts()));
console.log(file);
process.exit();
