// npm start: builds what has changed since the last time, then opens the world to play in.
import './checkNode.mjs';

process.argv.splice(2, 0, 'tools/start.ts');
import('./run.mjs');
