import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { accountSheets } from './account/account';
import { achieveSheets } from './achieve/achieve';
import { activitySheets } from './activity/activity';
import { artifactSheets } from './artifact/artifact';
import { careerSheets } from './career/career';
import { circleSheets } from './circle/circle';
import { clanSheets } from './clan/clan';
import { devilSheets } from './devil/devil';
import { elfSheets } from './elf/elf';
import { favorSheets } from './favor/favor';
import { featureSheets } from './feature/feature';
import { airwarSheets } from './festival/airwar';
import { festivalSheets } from './festival/festival';
import { fightSheets } from './fight/fight';
import { gearSheets } from './gear/gear';
import { guSheets } from './gu/gu';
import { innSheets } from './inn/inn';
import { itemSheets } from './item/item';
import { lookSheets } from './look/look';
import { mazeSheets } from './maze/maze';
import { miniSheets } from './mini/mini';
import { platformSheets } from './platform/platform';
import { profileSheets } from './profile/profile';
import { pveSheets } from './pve/pve';
import { questsSheets } from './quests/quests';
import { rankSheets } from './rank/rank';
import { type Getter, type Key, Sheet } from './Sheet';
import { shopSheets } from './shop/shop';
import { socialSheets } from './social/social';
import { summonSheets } from './summon/summon';
import { tournamentSheets } from './tournament/tournament';
import { trialSheets } from './trial/trial';
import { warriorSheets } from './warrior/warrior';
import { weaponSheets } from './weapon/weapon';

const getters = {
  ...accountSheets,
  ...achieveSheets,
  ...activitySheets,
  ...airwarSheets,
  ...artifactSheets,
  ...careerSheets,
  ...circleSheets,
  ...clanSheets,
  ...devilSheets,
  ...elfSheets,
  ...favorSheets,
  ...featureSheets,
  ...festivalSheets,
  ...fightSheets,
  ...gearSheets,
  ...guSheets,
  ...innSheets,
  ...itemSheets,
  ...lookSheets,
  ...mazeSheets,
  ...miniSheets,
  ...platformSheets,
  ...profileSheets,
  ...pveSheets,
  ...questsSheets,
  ...rankSheets,
  ...shopSheets,
  ...socialSheets,
  ...summonSheets,
  ...tournamentSheets,
  ...trialSheets,
  ...warriorSheets,
  ...weaponSheets,
};

type Getters = typeof getters;

/** The record of each sheet by the sheet's name: `vip` for `getVipTemplate`. */
export type Templates = {
  [G in keyof Getters as G extends `get${infer Kind}Template` ? Uncapitalize<Kind> : never]: Getters[G] extends Getter<
    infer T,
    any
  >
    ? T
    : never;
};
export type SheetName = keyof Templates;

/** A record as the sheet has it: goods without their methods, and no methods of its own. */
type Plain<T> = {
  [C in keyof T as T[C] extends (...args: any[]) => any ? never : C]: T[C];
};

const sheets = new Map<string, Sheet<any>>();
for (const [getter, { sheet }] of Object.entries<Getter<any, any>>(getters)) {
  sheet.name = getter.charAt(3).toLowerCase() + getter.slice(4, -'Template'.length);
  sheets.set(sheet.name, sheet);
}

// Both classes import this file, so it may run before they are there.
Sheet.makeCost = (goods) => ConsumeItem.newInstance(goods);
Sheet.makeAward = (goods) => AwardItem.create(goods);

/** The file that the sheets came from. */
let loaded: unknown;

/** The configuration sheets, read-only once they are loaded. Each getter gives null for an id that its sheet lacks. */
export const GameConfig = {
  ...getters,

  /** Counts the loads: what was made from the sheets holds as long as it stays. */
  loads: 0,

  /** The file beside this one with the sheets that the start doesn't read. Empty: none is to come. */
  later: '',

  /** Takes all sheets at once, or none when the file is no table of records. The same file again changes nothing. */
  load(file: unknown): void {
    if (file === loaded) return;
    checkSheets(file);
    loaded = file;
    for (const [name, sheet] of sheets) sheet.load(Object.hasOwn(file, name) ? file[name] : null);
    GameConfig.later = file.later?.[0]?.file ?? '';
    GameConfig.loads++;
  },

  /** Takes the later sheets. Nobody has read them yet, so all that was made from the others holds. */
  loadLater(file: unknown): void {
    checkSheets(file);
    GameConfig.later = '';
    for (const [name, sheet] of sheets) if (Object.hasOwn(file, name)) sheet.load(file[name]);
  },

  /** All templates of a sheet in ascending order of the field; the list is the caller's own. */
  getSheetList<S extends SheetName>(name: S, keyField: keyof Templates[S] & string): Templates[S][] {
    return [...sheets.get(name)!.sorted(keyField)];
  },

  /** The plain records of a sheet by their id. */
  getSheetMap<S extends SheetName>(name: S): Record<Key, Plain<Templates[S]>> {
    return sheets.get(name)!.map() as Record<Key, Plain<Templates[S]>>;
  },

  /** The templates whose column has the value, in the order of the sheet; the list is the caller's own. */
  getGroup<S extends SheetName>(name: S, column: keyof Templates[S] & string, value: Key): Templates[S][] {
    return sheets.get(name)!.group(column, value);
  },
};

/** Names the sheet and the row, for whoever has written them. */
function checkSheets(file: unknown): asserts file is Record<string, Record<string, any>[]> {
  if (!isRecord(file)) throw new Error('the configuration is no table of sheets');
  for (const [name, rows] of Object.entries(file)) {
    if (!Array.isArray(rows)) throw new Error(`the sheet "${name}" is no list of rows`);
    const wrong = rows.findIndex((row) => !isRecord(row));
    if (wrong >= 0) throw new Error(`row ${wrong + 1} of the sheet "${name}" is ${JSON.stringify(rows[wrong])}`);
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
