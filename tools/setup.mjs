// Gets a fresh machine ready: packages for everything, a browser and Chinese fonts for the tests. Plain
// JavaScript without imports from packages, since it runs before there are any.
import './checkNode.mjs';
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, lstatSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** What npm start builds and plays. `dist/` is the operator's, whose pictures take minutes to write. */
export const playFolder = `${root}.cache/play`;

export function fail(text) {
  console.error(text);
  process.exit(1);
}

/** Installs the packages when there are none, when their list has changed since, or when they are those of another system. */
export function installPackages() {
  // Linked packages belong to another checkout, and installing would empty them under its feet.
  if (lstatSync(`${root}node_modules`, { throwIfNoEntry: false })?.isSymbolicLink()) return;
  const wanted = `${process.platform} ${process.arch}\n${readFileSync(`${root}package-lock.json`, 'utf8')}`;
  const mark = `${root}node_modules/.installed`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  console.log('Installing packages …');
  // On Windows npm is a script, which only a shell can run. Where NODE_ENV is "production" it would leave out most packages.
  const install = 'npm ci --include=dev --no-audit --no-fund --loglevel=error';
  const npm = spawnSync(install, { cwd: root, stdio: 'inherit', shell: true });
  if (npm.status !== 0) fail('The packages could not be installed. Is there a network? Try again once it is back.');
  writeFileSync(mark, wanted);
}

const finds = (command, args) => {
  try {
    return execFileSync(command, args, { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
  } catch {
    return '';
  }
};

/** The shell comes first: it starts no window with bars and menus for each page. */
const BROWSERS = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

export const findChromium = () =>
  process.env.CHROMIUM || finds('sh', ['-c', BROWSERS.map((name) => `command -v ${name}`).join(' || ')]);

/** The tests in a browser need Chromium and a Chinese font. On Debian they are installed, elsewhere asked for. */
export function installBrowser() {
  const missing = [];
  if (!findChromium()) missing.push('chromium-headless-shell');
  // Other systems bring one.
  if (process.platform === 'linux' && !finds('fc-list', [':lang=zh-tw', 'family'])) {
    missing.push('fonts-noto-cjk', 'fontconfig');
  }
  if (!missing.length) return;
  if (!finds('sh', ['-c', 'command -v apt-get']) || process.getuid?.() !== 0) {
    fail(`Please install ${missing.join(', ')} first (a path to the browser may stand in CHROMIUM).`);
  }
  console.log(`Installing ${missing.join(', ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const options = { stdio: ['ignore', 'ignore', 'inherit'], env };
  spawnSync('apt-get', ['update', '-qq'], options);
  const apt = spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...missing], options);
  if (apt.status !== 0) fail(`Could not install ${missing.join(', ')}. Is there a network?`);
}

/** The card is played by the processor. */
export const BROWSER_ARGS = [
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--no-sandbox',
  '--disable-background-networking',
  // Megabytes of finished code are compiled sooner in one go than while they arrive.
  '--disable-features=ScriptStreaming',
];
