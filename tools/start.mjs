// npm start: builds what has changed since the last time, then opens the world to play in.
import { installPackages } from './setup.mjs';

installPackages();
process.argv.splice(2, 0, 'tools/start.ts');
await import('./run.mjs');
