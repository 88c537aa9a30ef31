// A player's game begins without the services and sheets that it doesn't need at once. Whoever uses one too early would make it
// stand still, or fail on a bad line: here that is a slip, and names him.
import { GameConfig } from '@/conf/GameConfig';
import { Sheet } from '@/conf/Sheet';
import { startSheets } from '@/conf/startSheets';
import { Command, type Ctor, Facade, Service } from '@/core/mvc';
import { bringRest, scriptOf } from '@/core/mvc/scripts';
import { clock, loader, reportFault } from '@/engine';
import * as services from '@/model/service/services';
import * as startServices from '@/model/service/startServices';
import { sheetFiles } from '../world/sheets';

/** About what a slow line leaves them after the player's data. */
const COMES_AFTER_MS = 8000;

/** Begins the names of the scripts that need nothing of what comes later. */
const EARLY = 'early ';

const startNames: readonly string[] = startSheets;
const lateSheets = Object.values(GameConfig)
  .flatMap((one) => (typeof one === 'function' && 'sheet' in one ? (one.sheet as Sheet<object>) : []))
  .filter(({ name }) => !startNames.includes(name));
const lateServices = new Set<unknown>(Object.values(services));
for (const service of Object.values(startServices)) lateServices.delete(service);

const laterFile = () => JSON.parse(sheetFiles['config.later.json']!());

const { getService } = Facade;
const { load } = GameConfig;
let isAway = false;

/** Called before any other screen is known: these are the ones of the start. */
export function noteEarlyScreens(): void {
  for (const command of Command.runs.keys()) {
    scriptOf[command.name] = `${EARLY}${(command as typeof Command).module}`;
  }
}

export function beginWithoutLate(): void {
  isAway = true;
  // The next screen of each module brings them anew.
  loader['scripts'].clear();
  for (const sheet of lateSheets) sheet.load(null);
  GameConfig.load = (file) => {
    load(file);
    for (const sheet of lateSheets) sheet.load(null);
  };
  Sheet.bring = (name) => {
    tellTooEarly(`the sheet "${name}"`);
    GameConfig.loadLater({ [name]: laterFile()[name] });
  };
  Facade.getService = <T extends Service>(service: Ctor<T>): T => {
    if (lateServices.has(service)) tellTooEarly(service.name);
    return getService(service);
  };
  Facade.addNotify('DATA_INIT', beginWithoutLate, () => {
    clock.once(null, COMES_AFTER_MS, beginWithoutLate, bringRest);
  });
}

/** Where the script of a screen comes from. */
export function bringFor(script: string): void {
  if (!isAway || script.startsWith(EARLY)) return;
  endWithoutLate();
  for (const service of Object.values(services)) Facade.getService<Service>(service);
  Service.deliverKept();
}

export function endWithoutLate(): void {
  if (!isAway) return;
  isAway = false;
  Object.assign(GameConfig, { load });
  Object.assign(Facade, { getService });
  Sheet.bring = null;
  GameConfig.loadLater(laterFile());
}

/** The game goes on, as it does for a player. */
function tellTooEarly(what: string): void {
  reportFault(new ReferenceError(`${what} comes later, and is used already`), 'the start of the game');
}
