// npm start: what it takes to play, on a fresh machine too.
process.argv.splice(2, 0, 'world/main.ts');
await import('./run.mjs');
