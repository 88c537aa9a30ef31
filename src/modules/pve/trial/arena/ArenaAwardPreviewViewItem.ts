import { type Claim, ClaimRow } from '@/component';
import { dressGround } from '@/component/control/dress';
import { ArenaRankAwardTemplate } from '@/conf/trial/ArenaRankAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import { GameResource } from '@/utils/GameResource';
import { TierBadge } from './TierBadge';

type Entry = ArenaRankAward | ArenaRankAwardTemplate;

/** The ladder between the servers. */
const AREA = 2;
const BADGE = { x: 40, y: 66, scale: 0.56 };

/** An award for a best rank, or what a band of ranks gets by mail. */
export class ArenaAwardPreviewViewItem extends ClaimRow<Entry> {
  protected override readonly events = { claim: 'RECEIVE_E', go: 'E_PATH' };
  private readonly badge = this.addChild(new TierBadge());

  constructor() {
    super({ text: 'beside', textWidth: 116, cellSize: 70, steps: true });
    this.badge.pos(BADGE.x, BADGE.y).scale(BADGE.scale);
  }

  protected describe(entry: Entry): Claim {
    const text = tierOf(entry)?.getLevelName();
    return { text, ...(entry instanceof ArenaRankAward ? describeTarget(entry) : describeBand(entry)) };
  }

  protected override draw(claim: Claim): void {
    super.draw(claim);
    const entry = this.dataSource!;
    this.badge.setData(tierOf(entry));
    if (entry instanceof ArenaRankAwardTemplate && isOwn(entry)) dressGround(this.ground, 'rowOwn');
  }

  protected override payloadOf(entry: Entry): number {
    return entry.getTemplateId();
  }
}

function tierOf(entry: Entry): ArenaRankAwardTemplate | null {
  if (!(entry instanceof ArenaRankAward)) return entry;
  const { ceilRank, type } = entry.getTemplate();
  return ArenaRankAwardTemplate.getTemplateByRank(ceilRank < 0 ? Number.MAX_SAFE_INTEGER : ceilRank, type);
}

/** The player's rank on the ladder that pays; 0: he has none. */
function rankOn(ladder: number): number {
  const { arenaData, areaArenaData } = GameData;
  if (ladder === AREA) return areaArenaData.myRank;
  return arenaData.isRanked ? arenaData.arenaRank : 0;
}

function isOwn(band: ArenaRankAwardTemplate): boolean {
  const rank = rankOn(band.type);
  return rank > 0 && band.holds(rank);
}

function describeTarget(award: ArenaRankAward): Claim {
  const { ceilRank, awards } = award.getTemplate();
  const note = ceilRank < 0 ? '參與競技' : GameResource.fill(ceilRank > 1 ? '前{0}名' : '第{0}名', ceilRank);
  return { awards, note, state: award.isReceived() ? 'received' : award.isCanReceive() ? 'due' : 'go' };
}

function describeBand(band: ArenaRankAwardTemplate): Claim {
  const { floorRank, ceilRank, awards, type } = band;
  const rank = rankOn(type);
  const pattern = ceilRank < 0 ? '{0}名以後' : ceilRank > floorRank ? '{0}-{1}名' : '第{0}名';
  const note = GameResource.fill(pattern, floorRank, ceilRank);
  if (isOwn(band)) return { awards, note, state: 'received', label: '當前' };
  return rank && rank < floorRank
    ? { awards, note, state: 'unreached', label: '已超越' }
    : { awards, note, state: 'go' };
}
