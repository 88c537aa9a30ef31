// Runs a TypeScript file of the tools or the world: node tools/run.mjs tools/build.ts [arguments]
import { spawn } from 'node:child_process';
import { installPackages, root } from './setup.mjs';

installPackages();
const child = spawn(process.execPath, ['--import', 'tsx', ...process.argv.slice(2)], { cwd: root, stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  // Windows knows no signals: there the console has told the child itself, and this would end it at once.
  process.on(signal, () => process.platform !== 'win32' && child.kill(signal));
}
// npm hands a signal to the shell in between, which ends without passing it on.
const { ppid } = process;
setInterval(() => process.ppid !== ppid && child.kill(), 500).unref();
child.on('exit', (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
