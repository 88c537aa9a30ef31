import type { AwardItem } from '@/conf/item/AwardItem';
import { FightOp, type FightResultAction } from '@/model/meta/fight/FightAction';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { SECOND } from '@/utils/spans';
import { FightResultWinView } from './FightResultWinView';

const STAYS = 10;

interface Fled {
  type: number;
  /** His id in that kind of fight. */
  guard: number;
  awards: readonly AwardItem[];
}

/** A victory without a fight: the guard has fled. It closes by itself some time after the awards have come into sight. */
export abstract class FastAttackView extends FightResultWinView {
  constructor({ type, guard, awards }: Fled) {
    const record = new FightRecord();
    const reliableList = awards.map(({ id, num }) => ({ id, num }));
    const result: FightResultAction = { op: FightOp.RESULT, fightId: 0, score: 1, reliableList };
    const { templateId = 0, formId = 0 } = GameData.warriorData.getMajorWarrior() ?? {};
    const attacker = { warriorList: [{ id: templateId, templateId, formId }] };
    record.setData({ id: 0, type, attacker, defender: { playerId: guard }, actionList: [result] });
    super({ record, result, countDown: 0 });
  }

  protected override draw(): void {
    super.draw();
    this.replayBtn.visible = false;
    this.infoView.graphics.clear();
    this.drawDetails();
  }

  protected abstract drawDetails(): void;

  protected override setAward(): void {
    super.setAward();
    this.countDown = STAYS;
    this.timerLoop(SECOND, this, this.onCountDown);
    this.onCountDown();
  }
}
