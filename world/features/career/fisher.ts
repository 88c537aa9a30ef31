import { chance } from '@/engine';
import type { FisherRecord, FishRecordLog } from '@/model/meta/career/FisherInfo';
import { HOUR } from '@/utils/spans';
import { area, shared } from '../../game/area';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { needRow, rowsOf } from '../../sheets';
import type { FishRow } from './sheets/fish';

const RECORD_TIME = 1648;

/** A large one weighs up to so many times as much as the heaviest usual one. */
const LARGE = 1.6;
/** Residents were lucky before the player came: fish, and hours ago. */
const OLD_RECORDS = [
  [1, 90],
  [3, 71],
  [6, 50],
  [3, 26],
  [9, 3],
];

/** The line in the water, and what is going to bite. */
export interface Line {
  ground: number;
  fish: number;
  isBig: boolean;
  weight: number;
  biteStartTime: number;
  biteLoseTime: number;
  /** When the struggle with a large fish has begun; 0: it hasn't. */
  catchTime: number;
}

/** What an operator wants of the next catch. */
export interface Wish {
  fish?: number;
  big?: boolean;
  buyer?: boolean;
  advanced?: boolean;
}

export const fisherOf = area('fisher', () => ({
  levelAwardReceiveds: [] as number[],
  fishTypeActived: [] as number[],
  fishCountInfo: {} as Record<number, number>,
  fishWeightInfo: {} as Record<number, number>,
  grounds: {} as Record<number, { actived: boolean; fishTypeActived: number[]; advancedEndTime: number }>,
  line: null as Line | null,
  /** So many large fish have been due. */
  casts: 0,
  /** The fish that a buyer has asked for; 0: none. */
  offered: 0,
  wish: {} as Wish,
}));

export const groundOf = (player: Player, id: number) =>
  (fisherOf(player).grounds[id] ??= { actived: false, fishTypeActived: [], advancedEndTime: 0 });

const recordsOf = shared('fishRecords', (world) => ({
  logs: OLD_RECORDS.map(([templateId, hours], i): FishRecordLog => {
    const { profileId, name } = residents[(i * 3) % residents.length];
    const { to } = needRow<FishRow>('fish', templateId);
    const before = OLD_RECORDS.findIndex(([fish]) => fish === templateId);
    const last = before < i ? residents[(before * 3) % residents.length] : null;
    return {
      templateId,
      profileId,
      profileName: name,
      weight: round(to * (1.02 + i * 0.03)),
      logTime: world.clock.now() - hours * HOUR,
      ...(last && {
        lastProfileId: last.profileId,
        lastProfileName: last.name,
        lastWeight: round(to * (1.02 + before * 0.03)),
      }),
    };
  }),
}));

export const logsOf = (player: Player) => recordsOf(player.world).logs;

const round = (weight: number) => Math.round(weight * 10) / 10;

/** What a fish of that kind happens to weigh. */
export function weigh(fishId: number, isBig = false): number {
  const { from, to } = needRow<FishRow>('fish', fishId);
  const [least, most] = isBig ? [to, to * LARGE] : [from, to];
  return round(least + (most - least) * chance());
}

export function fisherRecord(player: Player): FisherRecord {
  const { levelAwardReceiveds, fishTypeActived, fishCountInfo, fishWeightInfo } = fisherOf(player);
  return {
    levelAwardReceiveds,
    fishTypeActived,
    fishCountInfo,
    fishWeightInfo,
    grounds: rowsOf('fishGround').map(({ id }) => ({ templateId: id, ...groundOf(player, id) })),
    recordTime: logsOf(player).at(-1)?.logTime ?? 0,
  };
}

/** Enters a catch among the records of the server, if it is one, and tells everybody. */
export function compareWithRecords(
  player: Player,
  { profileId, name }: { profileId: number; name: string },
  templateId: number,
  weight: number,
) {
  const logs = logsOf(player);
  const last = logs.findLast((log) => log.templateId === templateId);
  if (last && last.weight >= weight) return;
  const logTime = player.world.clock.now();
  logs.push({
    templateId,
    weight,
    profileId,
    profileName: name,
    logTime,
    ...(last && { lastProfileId: last.profileId, lastProfileName: last.profileName, lastWeight: last.weight }),
  });
  for (const other of player.world.online) other.push(RECORD_TIME, logTime);
}

/** A page of his album, to be shown to others. */
export function ownPhoto(player: Player, fish: number) {
  const { fishTypeActived, fishWeightInfo } = fisherOf(player);
  if (!fishTypeActived.includes(fish)) player.refuse('尚未啟動該魚的圖鑑');
  const { name, itemTemplateId } = needRow('fish', fish);
  return { name, itemTemplateId, weight: fishWeightInfo[fish] ?? 0 };
}
