import type { ShareQuestsRecord } from '@/model/meta/activity/ShareQuestsData';
import { int } from '../../game/args';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { sendLetter } from '../mail/letters';
import { rankList } from '../rank/ranks';
import { forgetPurchases } from '../shop/purchases';
import { activity, giveQuests } from './blocks';
import { FIRST_SHOP, STAGE, stages } from './revelStages';

const GOAL_TAKEN = 21801;
const GOALS = 21802;
const NEW_STAGE = 21803;
const GOALS_CHANGED = 21804;
const SCORE = 21805;

const QUESTS = 16;

const revel = activity(3014);
const goalsOf = revel.area('revelGoals', (player) => ({ taken: revel.isPractised(player) ? [1] : ([] as number[]) }));
/** Set by hand, beyond what the server's players have reached. */
const extraOf = revel.shared('revelGoals', () => ({ extra: {} as Record<number, number> }));

const stageOf = (world: World) => revel.run(world).stage;

const giveStageQuests = giveQuests(revel, {
  type: QUESTS,
  lapses: 4401,
  isGiven: ({ world }, quest) => quest.stage === stageOf(world),
});

/** Whether a shop is the present stage's. */
const isOpen = ({ world }: Player, type?: number) => revel.isOn(world) && row('revel', stageOf(world))?.shopId === type;

const shops = rowsOf('shopItem').filter(({ type = 0 }) => type >= FIRST_SHOP && type < FIRST_SHOP + stages.length);

/** How many of the server have so much power. */
function reachedBy({ world, server }: Player, needFc: number): number {
  const played = world.roles.filter((role) => role.server === server).map(({ profile }) => profile);
  return [...residents, ...played].filter(({ fc }) => fc >= needFc).length;
}

const recordsOf = (player: Player): ShareQuestsRecord[] =>
  rowsOf('revelShareQuests').map(({ id, needFc = 0 }) => ({
    templateId: id,
    num: reachedBy(player, needFc) + (extraOf(player.world).extra[id] ?? 0),
    received: goalsOf(player).taken.includes(id),
  }));

const isReached = ({ templateId, num }: ShareQuestsRecord) =>
  num >= (needRow('revelShareQuests', templateId).needNum ?? 0);

function take(player: Player, { templateId }: ShareQuestsRecord): Goods[] {
  goalsOf(player).taken.push(templateId);
  return needRow('revelShareQuests', templateId).awardsList ?? [];
}

const showScore = (player: Player) => player.push(SCORE, player.profile.fc);

/** Whoever grows counts for the goals of all. */
function grow(player: Player) {
  showScore(player);
  for (const other of player.world.online) other.push(GOALS_CHANGED, recordsOf(other));
}

/** The places of a stage's rank are paid by letter. */
function payRank(world: World, stage: number) {
  const { rank = 0 } = row('revel', stage) ?? {};
  const title = row('rank', rank)?.title ?? '';
  for (const player of world.roles) {
    const place = rankList(player, rank).find(({ profileId }) => profileId === player.profile.id)?.rank ?? 0;
    const band = rowsOf('revelRank').find(
      ({ revel, first = 0, last = 0 }) => revel === stage && place >= first && place <= last,
    );
    if (!band) continue;
    const content = `你在狂歡的${title}中名列第${place}名。\n這是你應得的獎勵，請查收附件。`;
    const attachment = [...(band.awards ?? []), ...(band.extraAwards ?? [])];
    sendLetter(player, { title: `狂歡${title}獎勵`, content, attachment });
  }
}

revel.on({
  join(player) {
    forgetPurchases(player, shops);
    player.push(GOALS, recordsOf(player));
    showScore(player);
  },
  stage(world, before) {
    payRank(world, before);
    for (const player of world.roles) {
      giveStageQuests(player);
      player.push(NEW_STAGE, null);
      showScore(player);
    }
  },
  stop: (world, { stage }) => payRank(world, stage),
  rest: (player) => recordsOf(player).flatMap((goal) => (goal.received || !isReached(goal) ? [] : take(player, goal))),
  grown: grow,
});

/** The revel. The shops sell its goods, as long as their stage lasts. */
export default remote({
  activities: [revel],
  requirements: { [STAGE]: (player, shop) => isOpen(player, shop) },
  paidGoods: Object.fromEntries(
    shops
      .filter(({ consumeItem }) => !consumeItem)
      .map(({ id, type }) => [id, { isOnOffer: (player: Player) => isOpen(player, type), sold() {} }]),
  ),

  enter(player) {
    if (!revel.isOn(player.world)) return;
    player.push(GOALS, recordsOf(player));
    showScore(player);
  },

  today: [['receiveShareQuests', 2]],

  methods: {
    receiveShareQuests: takes([int], (player, id) => {
      revel.need(player);
      const goal = recordsOf(player).find(({ templateId }) => templateId === id) ?? player.refuse('目標不存在');
      if (goal.received) player.refuse('獎勵已領取');
      if (!isReached(goal)) player.refuse('目標尚未達成');
      player.bag.give(take(player, goal), true);
      player.push(GOAL_TAKEN, id);
    }),
  },

  worldSwitches: {
    '全服目標進度 (編號 增加)': (world, value) => {
      const [id = 3, more = 1] = value.split(/\D+/).filter(Boolean).map(Number);
      const { extra } = extraOf(world);
      extra[id] = (extra[id] ?? 0) + more;
      for (const player of world.online) {
        player.push(
          GOALS_CHANGED,
          recordsOf(player).filter(({ templateId }) => templateId === id),
        );
      }
    },
  },
});
