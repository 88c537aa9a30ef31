import { type Claim, ClaimRow, ListEntrance, MyRankLine } from '@/component';
import type { Named } from '@/component/layout';
import type { WarriorUpBossAwardTemplate } from '@/conf/summon/WarriorUpBossAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './WarriorUpHurtAwardView.layout';

const WAN = 10_000;

/** Raises "E_RECEIVE" with the id of its award. */
class WarriorUpHurtAwardViewItem extends ClaimRow<WarriorUpBossAwardTemplate> {
  constructor() {
    super({ text: 'beside', textWidth: 120 });
  }

  protected describe(award: WarriorUpBossAwardTemplate): Claim {
    const state = GameData.upData.typeDic[award.type].getHurtState(award);
    return {
      text: '單次傷害',
      note: `<#o>${GameResource.getLongNumber(award.hurt, WAN)}<#n>`,
      awards: award.awards,
      state,
      label: state === 'unreached' ? '未完成' : undefined,
    };
  }

  protected override alsoFollows({ type }: WarriorUpBossAwardTemplate) {
    return [GameData.upData.typeDic[type]];
  }

  protected override payloadOf({ id }: WarriorUpBossAwardTemplate): number {
    return id;
  }
}

export interface WarriorUpHurtAwardView extends Named<typeof layout> {}

/** What the damage of a single fight brings today. */
export class WarriorUpHurtAwardView extends AbstractPopup {
  private readonly totalAttView = new MyRankLine(624, '單次最高傷害');

  constructor(readonly upType: WarriorUpType) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.rankView.addChild(this.totalAttView);
    this.awardList.itemRender = WarriorUpHurtAwardViewItem;
    new ListEntrance(this.awardList, 'rise');
    follow(this, this.upType, this.draw);
    this.draw();
  }

  /** What was taken lies below the rest. */
  private draw(): void {
    const { upType } = this;
    const isTaken = (award: WarriorUpBossAwardTemplate) => +(upType.getHurtState(award) === 'received');
    const awards = [...upType.getBossHurtAwardListByTypeAndDay()].sort(
      (a, b) => isTaken(a) - isTaken(b) || a.hurt - b.hurt,
    );
    this.awardList.array = awards;
    this.nothingView.visible = !awards.length;
    this.totalAttView.setData(GameResource.getLongNumber(upType.hurt));
  }
}
