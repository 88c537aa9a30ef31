import { AwardCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { TrialData } from '@/model/meta/trial/TrialData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './TowerPointDailyAwardView.layout';

const TOWER_JADE = 10100041;
const CELL = 104;
const TOMORROW = '<#0E9D14>（明日可領）<#n>';

export interface TowerPointDailyAwardView extends Named<typeof layout> {}

/** What the tower yields in a day. Higher levels yield more. */
export class TowerPointDailyAwardView extends AbstractPopup {
  readonly tower = GameData.trialData.getTrialTower(TrialData.TOWER)!;
  cd: Cd | null = null;
  private readonly award = new AwardCell(CELL);

  constructor(easing = false) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardBox.addChild(this.award);
  }

  setCd(cd: Cd | null): void {
    this.cd = cd;
    follow(this, cd, this.onUpdate);
    this.onUpdate();
  }

  /** Today's produce is waiting. */
  get isDue(): boolean {
    return (this.cd?.getValue() ?? 0) > 0;
  }

  onUpdate(): void {
    const { isDue, tower } = this;
    const level = isDue ? tower.getTodayLoginLevel() : tower.getLevelTemplate();
    this.yesBtn.label = isDue ? '領 取' : '確 定';
    const text = GameResource.fill('通關層數越高，每日獎勵越多！{0}', isDue ? '' : TOMORROW);
    writeIn(this.txtView, text, { size: 24, align: 'center' });
    this.award.dataSource = AwardItem.create({ id: TOWER_JADE, num: level.awardNum });
    this.levelLabel.text = level.name;
  }
}
