import type { ClueRecord } from '@/model/meta/activity/OpenTreasureData';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { constant } from '../item/things';
import { sendLetter } from '../mail/letters';
import { showPoints } from '../pve/scenes';
import { hand, questsOf, renew } from '../quests/quests';
import { activity } from './blocks';
import { CLUES } from './sheets/openTreasureQuest';

const MAP = 3640;
const SOLVED = 3641;
const AWARDED = 3642;
const OUT = 3643;
const CHANGED = 3601;
const DROPPED = 3604;

const CLUES_A_DAY = 3502;
const TREASURE = 10;
const AWARD = 1;
const HIDDEN_FIGHT = 'pvePoint';
const [OFFERED, REACHED, DONE] = [3, 5, 6];
/** Before it the hunt is no concern of a player. */
const LEVEL = 15;
/** Clues that one who has played for long has solved. */
const PRACTISED = 4;

const hunt = activity(3005);
const stateOf = hunt.area('treasure', () => ({ out: 0, received: false }));

const questOf = (player: Player, id: number) => questsOf(player).held[id];

const cluesOf = (player: Player): ClueRecord[] =>
  CLUES.slice(0, stateOf(player).out).flatMap((templateId) => {
    const quest = questOf(player, templateId);
    return quest ? { templateId, questsId: quest.id } : [];
  });

const isSolved = (player: Player, id: number) => questOf(player, id)?.status === DONE;
const isWhole = (player: Player) => CLUES.every((id) => isSolved(player, id));

/** The next clue comes out when the last one is solved, and not before its day. */
function bringOut(player: Player) {
  const state = stateOf(player);
  const allowed = Math.min(CLUES.length, hunt.day(player.world) * Number(constant(CLUES_A_DAY)));
  const last = CLUES[state.out - 1];
  if (player.profile.level < LEVEL || state.out >= allowed || (last && !isSolved(player, last))) return;
  const id = CLUES[state.out++];
  const { acceptNpc, needType, needParams = [] } = needRow('quests', id);
  const quest = renew(player, id);
  if (acceptNpc) quest.status = OFFERED;
  // The piece knows its quest before anybody speaks of that.
  player.push(OUT, cluesOf(player));
  player.push(CHANGED, { ...quest });
  if (needType === HIDDEN_FIGHT) showPoints(player, needParams.map(Number), []);
}

function begin(player: Player) {
  if (hunt.isPractised(player)) {
    for (const id of CLUES.slice(0, PRACTISED)) {
      renew(player, id).status = DONE;
      questsOf(player).finished.push(id);
    }
    stateOf(player).out = PRACTISED;
  }
  player.push(MAP, { awardTemplateId: AWARD, clues: cluesOf(player) });
}

/** The clue that is out. False when none is. */
function solve(player: Player): boolean {
  const open = cluesOf(player).find(({ templateId }) => !isSolved(player, templateId));
  if (!open) return false;
  questOf(player, open.templateId).status = REACHED;
  hand(player, open.templateId);
  return true;
}

function end(player: Player) {
  const quests = questsOf(player);
  const { received } = stateOf(player);
  if (isWhole(player) && !received) {
    const attachment = needRow('openTreasureAward', AWARD).awardItems ?? [];
    sendLetter(player, { title: '藏寶圖', content: '你拼好的藏寶圖還沒有領取獎勵，現隨信送上。', attachment });
  }
  for (const { id, needType, needParams = [] } of rowsOf('quests').filter(({ type }) => type === TREASURE)) {
    if (needType === HIDDEN_FIGHT) showPoints(player, [], needParams.map(Number));
    if (!quests.held[id]) continue;
    delete quests.held[id];
    player.push(DROPPED, id);
  }
  quests.finished = quests.finished.filter((id) => !CLUES.includes(id));
}

hunt.on({ join: begin, login: bringOut, leave: end });

/** The treasure map. Each clue is a quest, and brings a piece. */
export default remote({
  activities: [hunt],
  levelUp: (player) => hunt.isOn(player.world) && bringOut(player),
  questsHanded: {
    [TREASURE](player, templateId) {
      player.push(SOLVED, { templateId, questsId: questOf(player, templateId).id });
      bringOut(player);
    },
  },

  arrive(player) {
    player.profile.activityData.openTreasureReceived = hunt.isOn(player.world) && stateOf(player).received;
  },
  areas: (player) =>
    hunt.isOn(player.world) ? { openTreasureData: { awardTemplateId: AWARD, clues: cluesOf(player) } } : {},

  today: [
    (player) => {
      while (solve(player));
    },
  ],

  methods: {
    receiveTreasureAward(player) {
      hunt.need(player);
      const state = stateOf(player);
      if (state.received) player.refuse('獎勵已領取');
      if (!isWhole(player)) player.refuse('獎勵尚未達成');
      state.received = true;
      player.bag.give(row('openTreasureAward', AWARD)?.awardItems ?? [], true);
      player.push(AWARDED, null);
    },
  },

  switches: {
    完成目前的線索: (player) => solve(player) || player.refuse('沒有進行中的線索'),
  },
});
