import { chance } from '@/engine';
import type { ArrowRecord, PreyRecord } from '@/model/meta/career/Hunt';
import type { HunterRecord, HuntRecordLog } from '@/model/meta/career/HunterInfo';
import { HOUR } from '@/utils/spans';
import { area, shared } from '../../game/area';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { needRow, rowsOf } from '../../sheets';
import type { PreyRow } from './sheets/prey';

const RECORD_TIME = 1747;

/** The least time between two shots; ms. */
const ARROW_GAP = 400;
/** Residents were hunting before the player came: prey, and hours ago. */
const OLD_RECORDS = [
  [1, 80],
  [4, 65],
  [2, 41],
  [4, 19],
  [7, 5],
];

/** A hunt that is under way. */
export interface Hunt {
  ground: number;
  bow: number;
  /** 0: the first wave hasn't been asked for. */
  finishTime: number;
  arrowNum: number;
  lastShot: number;
  lastId: number;
  /** Coins, or points in the contest. */
  res: number;
  preys: PreyRecord[];
  arrows: ArrowRecord[];
  /** By category. */
  kills: Record<number, number>;
}

export const hunterOf = area('hunter', () => ({
  levelAwardReceiveds: [] as number[],
  preyTypeActived: [] as number[],
  huntCountInfo: {} as Record<number, number>,
  huntAgeInfo: {} as Record<number, number>,
  activedBows: [1],
  currentBow: 1,
  hunt: null as Hunt | null,
  /** What an operator wants of the next waves: this prey. */
  wish: 0,
}));

const recordsOf = shared('huntRecords', (world) => ({
  logs: OLD_RECORDS.map(([templateId, hours], i): HuntRecordLog => {
    const { profileId, name } = residents[(i * 4 + 1) % residents.length];
    const { to } = needRow<PreyRow>('prey', templateId);
    const before = OLD_RECORDS.findIndex(([prey]) => prey === templateId);
    const last = before < i ? residents[(before * 4 + 1) % residents.length] : null;
    return {
      templateId,
      profileId,
      profileName: name,
      age: Math.round(to * (0.8 + i * 0.02)),
      logTime: world.clock.now() - hours * HOUR,
      ...(last && {
        lastProfileId: last.profileId,
        lastProfileName: last.name,
        lastAge: Math.round(to * (0.8 + before * 0.02)),
      }),
    };
  }),
}));

export const huntLogsOf = (player: Player) => recordsOf(player.world).logs;

/** How old a demon of that kind happens to be. Old ones are rare. */
export function ageOf(preyId: number): number {
  const { from, to } = needRow<PreyRow>('prey', preyId);
  return Math.round(from + (to - from) * chance() ** 3);
}

export function hunterRecord(player: Player): HunterRecord {
  const { hunt, wish, ...record } = hunterOf(player);
  return { ...record, arrowGap: ARROW_GAP, recordTime: huntLogsOf(player).at(-1)?.logTime ?? 0 };
}

/** Enters a kill among the records of the server, if it is one, and tells everybody. */
export function compareWithHuntRecords(
  player: Player,
  { profileId, name }: { profileId: number; name: string },
  templateId: number,
  age: number,
) {
  const logs = huntLogsOf(player);
  const last = logs.findLast((log) => log.templateId === templateId);
  if (last && last.age >= age) return;
  const logTime = player.world.clock.now();
  logs.push({
    templateId,
    age,
    profileId,
    profileName: name,
    logTime,
    ...(last && { lastProfileId: last.profileId, lastProfileName: last.profileName, lastAge: last.age }),
  });
  for (const other of player.world.online) other.push(RECORD_TIME, logTime);
}

/** A page of his album, to be shown to others. */
export function ownPrey(player: Player, prey: number) {
  const { preyTypeActived, huntAgeInfo } = hunterOf(player);
  if (!preyTypeActived.includes(prey)) player.refuse('尚未啟動該獵物的圖鑑');
  const { name, itemTemplateId } = needRow<PreyRow>('prey', prey);
  return { name: name!, itemTemplateId, age: huntAgeInfo[prey] ?? 0 };
}

/** What the skills of his level add, of one kind. */
export const skillSum = (level: number, bonus: 'attAdd' | 'timeAdd' | 'coinAdd' | 'specialRateAdd' | 'arrowAdd') =>
  rowsOf('hunterLevel').reduce((sum, step) => {
    if (!step.skillId || step.level! > level) return sum;
    return sum + (needRow('hunterSkill', step.skillId)[bonus] ?? 0);
  }, 0);
