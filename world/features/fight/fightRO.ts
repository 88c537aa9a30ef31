import { int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { PROTAGONIST } from '../warrior/heroes';
import { warriorOf } from '../warrior/warriors';
import { fightScripts } from './battle/scripts';
import { answerLate, changeFormationOrder, changePosition } from './fightFormation';
import { arrangements, showDefeat, showVictory } from './fightSamples';
import {
  ARRANGING,
  beginFight,
  choose,
  closeFight,
  currentFight,
  isDecided,
  isOver,
  isPaused,
  loseNextFight,
  openedFight,
  openFight,
  openScript,
  payAwards,
  refuseNextFight,
  resumeFight,
  roundOf,
  sendMissing,
  settleFight,
  skipFight,
} from './fights';

const QUICKLY_ENDED = 1106;
const OPENED = 1108;
const AWARDED = 1112;
const STAMINA = 2000;

/** A fight that has begun, or nothing. */
function running(player: Player, id: number) {
  const fight = openedFight(player, id);
  return fight && fight.data.status !== ARRANGING ? fight : null;
}

const numbersOf = (value: string) => value.split(/\D+/).filter(Boolean).map(Number);

export default remote({
  methods: {
    changePosition: takes([int, int, int, int], changePosition),
    changeFormationOrder: takes([int, listOf(int)], changeFormationOrder),

    /** What the fight was for answers when it is decided (`Remote.fights.result`). */
    startFight: takes([int], (player, id) => {
      const fight = openedFight(player, id);
      if (fight?.data.status === ARRANGING) beginFight(player);
      else if (fight && isPaused(fight)) resumeFight(player, fight);
    }),

    /** 0 leaves the choice to the server. A late choice for a round that has passed changes nothing. */
    useSkill: takes([int, int, int], (player, id, round, skillId) => {
      const fight = running(player, id);
      if (fight && !isDecided(fight) && round === roundOf(fight)) choose(player, fight, skillId);
    }),

    quickEnd: takes([int], (player, id) => {
      const fight = running(player, id);
      if (!fight || isDecided(fight)) return;
      player.push(QUICKLY_ENDED, id);
      skipFight(player);
    }),

    checkFightResult: takes([int], (player, id) => {
      const fight = running(player, id);
      if (fight && isDecided(fight)) sendMissing(player, fight, fight.sent - 1);
    }),

    /** The client names the fight that it knows, or 0 when it has asked for one and heard nothing. */
    checkFightExist: takes([int, int], (player, id, held) => {
      if (!id && !isOver(player)) {
        const { data, actions, sent } = currentFight(player)!;
        player.push(OPENED, { ...data, actionList: actions.slice(0, sent) });
        return;
      }
      const fight = openedFight(player, id);
      if (fight && held < fight.sent) sendMissing(player, fight, held);
    }),

    giveUp: takes([int], (player, id) => {
      if (openedFight(player, id)) closeFight(player);
    }),

    /** What follows from a victory comes now (`Remote.fights.beaten`). */
    fightAward(player) {
      const oldLevelStrengthen = player.counter(STAMINA).left;
      const oldLevel = warriorOf(player, PROTAGONIST).level;
      payAwards(player);
      player.push(AWARDED, { oldLevel, newLevel: warriorOf(player, PROTAGONIST).level, oldLevelStrengthen });
    },
  },

  arrive(player) {
    if (!player.connection?.comesBack) settleFight(player);
  },

  switches: {
    '開始戰鬥 (類型 對手)': (player, value) => {
      const [type = 14, defender = 10050041] = numbersOf(value);
      openFight(player, type, defender);
    },
    [`佈陣 (${Object.keys(arrangements).join(' ')})`]: (player, value) => {
      const name = value.trim() || '普通';
      if (!Object.hasOwn(arrangements, name)) player.refuse('沒有這場戰鬥');
      arrangements[name]!(player);
    },
    拒絕下一步: ({ world }) => world.faults.refuse('此時不能換位', 'changePosition'),
    下一步三秒後回應: answerLate,
    '勝利結果 (類型 獎勵件數 升幾級)': (player, value) => {
      const [type = 14, awards = 5, levels] = numbersOf(value || '14 5 0');
      showVictory(player, type, awards, levels);
    },
    '失敗結果 (類型 獎勵件數)': (player, value) => {
      const [type = 14, awards = 0] = numbersOf(value);
      showDefeat(player, type, awards);
    },
    [`演示戰鬥 (${Object.keys(fightScripts).join(' ')} 種子)`]: (player, value) => {
      const [name = 'story', seed = '1'] = value.trim().split(/\s+/).filter(Boolean);
      if (!Object.hasOwn(fightScripts, name)) player.refuse('沒有這場戰鬥');
      openScript(player, name, Number(seed) || 1);
    },
    '拒絕下一場 (文字)': (player, text) => refuseNextFight(player, text || '對手正在休息'),
    輸掉下一場: loseNextFight,
    結束戰鬥: closeFight,
  },
});
