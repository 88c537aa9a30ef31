import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import type { DebugFightFormation } from '@/model/meta/debug/DebugFightFormation';
import { type FightFormationRecord, SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DebugFormationCmd } from './commands';
import { DebugSimpleFormation } from './DebugSimpleFormation';
import { MagicFrameService } from './MagicFrameService';

/** In place of a side's id: the server makes the usual one; it leaves that side alone. */
const [USUAL, KEEP] = [0, -1];

type Side = FightFormationRecord | DebugFightFormation;

interface Sides {
  attacker?: Side | null;
  defender?: Side | null;
}

/** What has come of many fights between the same sides. */
interface Tally {
  count: number;
  wins: number;
  /** On average. */
  rounds: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1151: Sides;
    1152: Tally;
    1153: FightInit;
  }
}

/** Fights between sides that a developer puts together. The server computes them, and nothing comes of them. */
export class MagicFightService extends Service {
  private readonly frame = this.getService(MagicFrameService);
  /** Sides that were found here, and take their place together with the one that the server makes. */
  private atHand: Sides = {};

  override onRegister() {
    super.onRegister();
    this.onRpc(1151, this.setDebugFightTeam);
    this.onRpc(1152, this.setMulDebugFightResult);
    this.onRpc(1153, this.setFightDebug);
  }

  /** At first the player's own line-up meets the first enemy of the story. */
  openDebugFormation(): void {
    const data = GameData.debugFightData;
    data.allPointList = GameConfig.getSheetList('pvePoint', 'id').filter(
      (point) => point.isPoint() || point.isBranchPoint(),
    );
    data.fightBg ||= GameConfig.getSheetList('fightType', 'id')[0]?.bg ?? '';
    if (!data.attacker.playerId) this.makeDebugFightTeam(USUAL, USUAL);
    DebugFormationCmd.start();
  }

  /** Each id names a point or a player. */
  makeDebugFightTeam(attackId: number, defendId: number, requestId = 0): void {
    const data = GameData.debugFightData;
    data.updateFormationMap();
    const attacker = data.attackFormationMap.get(attackId);
    const defender = data.defendFormationMap.get(defendId);
    const ids = [attacker ? KEEP : attackId, defender ? KEEP : defendId];
    this.atHand = { attacker, defender };
    if (ids.some((id) => id >= 0)) this.frame.askServer('makeDebugFightTeam', ids, requestId);
    else this.frame.postDebugFrameMessage(requestId, this.takeSides({}));
  }

  debugFight(count = 1, haveElf = true, requestId = 0): void {
    const data = GameData.debugFightData;
    const sides = [data.attacker, data.defender].map((side) => new DebugSimpleFormation(side));
    data.updateFormationMap();
    this.frame.askServer('debugFight', [...sides, haveElf, count, data.fightBg], requestId);
  }

  private setDebugFightTeam(made: Sides) {
    this.frame.responseMagicMethod(this.takeSides(made));
  }

  private setMulDebugFightResult(tally: Tally) {
    if (this.frame.responseMagicMethod(tally)) return;
    const { count, wins = 0, rounds } = tally;
    AlertView.alert(new AlertContext(`模擬${count}次，進攻方獲勝<#g>${wins}<#n>次，平均${rounds}回合`));
  }

  private setFightDebug(fight: FightInit) {
    this.frame.responseMagicMethod();
    this.frame.hideDebugFrame();
    this.getService(FightService).setReviewData(fight, true);
  }

  /** Tells who meets now. */
  private takeSides(made: Sides) {
    const data = GameData.debugFightData;
    const take = (name: keyof Sides, side: number) => {
      const found = this.atHand[name];
      // A side that stands already keeps what was edited.
      const source = made[name] ?? (found?.playerId === data[name].playerId ? null : found);
      if (source) data[name].setData(source, side);
      const { playerId, fc, warriorList } = data[name];
      return { playerId, fc, warriors: warriorList.map((warrior) => warrior.name) };
    };
    const sides = { defender: take('defender', SIDE_DEFENDER), attacker: take('attacker', SIDE_ATTACKER) };
    this.atHand = {};
    data.update();
    return sides;
  }
}
