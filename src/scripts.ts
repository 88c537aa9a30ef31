import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Sheet } from '@/conf/Sheet';
import { Facade, Service } from '@/core/mvc';
import { bringRest, findLoss, laterServices, NotHere, REST, scriptOf } from '@/core/mvc/scripts';
import { loader, stopwatch } from '@/engine';
import { sha256 } from '@/utils/sha256';

/** What the script of a feature is made of. */
export interface ScriptFiles {
  /** The piece that holds its table of screens. */
  entry: string;
  /** Below `modules/`. */
  files: string[];
}

// The build puts these two in front of the game script.
declare const zemIndex: {
  scriptOf: Record<string, string>;
  needs: Record<string, ScriptFiles | undefined>;
  /** What each file below `modules/` must match. Those of the later ones come with `rest`. */
  digests: Record<string, string>;
};
declare function zemRun(piece: string): unknown;

/** Of making services, until the next picture. */
const BUDGET_MS = 30;

/**
 * A browser waits without end for a script whose line has died in the middle. The start has brought a larger one in this time. What
 * comes late all the same counts: on the slowest lines no other try would be quicker.
 */
const SCRIPT_WITHIN_MS = 60_000;

/** Files that are here or on their way. Several features need the same ones. */
const asked = new Map<string, Promise<void>>();

/** Ends the wait for a script. */
const arrive = new Map<string, () => void>();

/** From now on a command or a tab brings its own script. */
export function installScripts(): void {
  Object.assign(scriptOf, zemIndex.scriptOf);
  loader.importModule = async (name, attempt) => {
    try {
      await importScript(name, attempt);
    } catch (fault) {
      await findLoss();
      throw fault;
    }
  };
  Object.assign(globalThis, { zemBring: bringScript });
  Sheet.bring = bringSheets;
}

/** A command that no feature has a screen for needs nothing. */
async function importScript(name: string, attempt: number): Promise<void> {
  const needs = zemIndex.needs[name];
  if (!needs) return;
  const bring = (file: string) => once(scriptPath(file), () => addScript(file, attempt));
  if (needs.files.includes(REST)) await bring(REST);
  await Promise.all([
    ...needs.files.map(bring),
    needs.files.includes(REST) && GameConfig.later && once(sheetsPath(), loadSheets),
  ]);
  if (needs.files.includes(REST)) {
    zemRun(REST);
    await makeLaterServices();
    Service.deliverKept();
  }
  zemRun(needs.entry);
  // The screen is built in a task of its own.
  await picture();
}

/** Lets a picture come between two pieces of work. */
const picture = () => new Promise((done) => setTimeout(done));

/** All at once would hold the picture up on a cheap phone, while the player walks or has just tapped. */
async function makeLaterServices(): Promise<void> {
  let start = stopwatch();
  for (const service of laterServices) {
    if (stopwatch() - start > BUDGET_MS) {
      await picture();
      start = stopwatch();
    }
    Facade.getService(service);
  }
}

const scriptPath = (file: string) => `${ClientConfig.version}/modules/${file}.js`;

const sheetsPath = () => `${ClientConfig.version}/${GameConfig.later}`;

/** Something uses a script that is still on its way. That is rare, and the game stands still until it is here. */
function bringScript(file: string): void {
  const text = readNow(addressOf(scriptPath(file)));
  if (!isShipped() && sha256(text) !== zemIndex.digests[file]) throw new Error(`${file} is another script`);
  const script = document.createElement('script');
  script.text = text;
  document.head.appendChild(script);
  // What has waited for the services may need their sheets, too.
  if (file === REST) bringRest();
}

/** As `bringScript`, for whoever reads one of the later sheets. */
function bringSheets(): void {
  const { assets, timesign } = ClientConfig;
  if (GameConfig.later)
    GameConfig.loadLater(JSON.parse(readNow(`${assets}${sheetsPath()}?${encodeURIComponent(timesign)}`)));
}

function readNow(address: string): string {
  const request = new XMLHttpRequest();
  request.open('GET', address, false);
  try {
    request.send();
  } catch (fault) {
    throw new NotHere(`${fault}`);
  }
  if (request.status >= 400) throw new NotHere(`status ${request.status}`);
  return request.responseText;
}

function once(path: string, load: (path: string) => Promise<void>): Promise<void> {
  let arrival = asked.get(path);
  if (!arrival) {
    arrival = load(path);
    asked.set(path, arrival);
    arrival.catch(() => asked.delete(path));
  }
  return arrival;
}

const loadSheets = (url: string) => loadFile(url, (sheets) => GameConfig.later && GameConfig.loadLater(sheets));

function loadFile(url: string, use: (data: any) => void): Promise<void> {
  return new Promise((resolve, reject) => {
    loader.load(url, (data) => {
      if (!data) return reject(new Error(`${url} did not come`));
      use(data);
      loader.clearRes(url);
      resolve();
    });
  });
}

/** A script lies beside that of the game: in the app's package, or where the operator keeps the version. */
function addressOf(path: string, again = ''): string {
  const { assets, timesign } = ClientConfig;
  return isShipped() ? `../${path}` : `${assets}${path}?${encodeURIComponent(timesign)}${again}`;
}

const isShipped = () => Object.hasOwn(ClientConfig.nativeAssetsVersionMap, ClientConfig.version);

function addScript(file: string, attempt: number): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    if (!isShipped()) {
      script.crossOrigin = 'anonymous';
      script.integrity = zemIndex.digests[file];
    }
    script.src = addressOf(scriptPath(file), attempt ? `&${attempt}` : '');
    const fail = () => {
      script.remove();
      reject(new Error('the script did not come'));
    };
    const patience = setTimeout(fail, SCRIPT_WITHIN_MS);
    arrive.set(file, () => {
      clearTimeout(patience);
      resolve();
    });
    script.onload = () => {
      asked.set(scriptPath(file), Promise.resolve());
      arrive.get(file)!();
    };
    script.onerror = () => {
      clearTimeout(patience);
      fail();
    };
    document.head.appendChild(script);
  });
}
