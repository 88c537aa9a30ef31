import { type Claim, ClaimRow, ListEntrance, MyRankLine } from '@/component';
import type { Named } from '@/component/layout';
import { YamaHurtAwardTemplate } from '@/conf/trial/YamaHurtAwardTemplate';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type layout from './YamaBossHurtAwardView.layout';

/** Raises "E_RECEIVE" with its award. */
class YamaBossHurtAwardViewItem extends ClaimRow<YamaHurtAwardTemplate> {
  constructor() {
    super({ text: 'beside', textWidth: 130 });
  }

  protected describe({ hurt, power, awards }: YamaHurtAwardTemplate): Claim {
    const { bossMaxHurt, yamaBossReceiveId } = GameData.yamaTierData;
    const isReceived = yamaBossReceiveId.includes(power);
    return {
      text: '單次傷害',
      note: `<#o>${GameResource.getLongNumber(hurt, 10_000)}<#n>`,
      awards,
      state: isReceived ? 'received' : bossMaxHurt >= hurt ? 'due' : 'unreached',
      label: isReceived || bossMaxHurt >= hurt ? undefined : '未完成',
    };
  }

  protected override alsoFollows() {
    return [GameData.yamaTierData];
  }
}

export interface YamaBossHurtAwardView extends Named<typeof layout> {}

/** What damage brings in a single fight: first what the player hasn't taken. */
export class YamaBossHurtAwardView extends View {
  private readonly best = new MyRankLine(624, '單次最高傷害');

  override createChildren(): void {
    super.createChildren();
    this.createView('YamaBossHurtAwardView');
    this.awardList.itemRender = YamaBossHurtAwardViewItem;
    new ListEntrance(this.awardList, 'rise');
    this.hurtBox.addChild(this.best);
    follow(this, GameData.yamaTierData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { bossStage, bossMaxHurt, yamaBossReceiveId: taken } = GameData.yamaTierData;
    const awards = [...YamaHurtAwardTemplate.getYamaHurtAwardTemplateByStage(bossStage)].sort(
      (a, b) => Number(taken.includes(a.power)) - Number(taken.includes(b.power)) || a.power - b.power,
    );
    this.awardList.array = awards;
    this.nothingView.visible = !awards.length;
    this.best.setData(GameResource.getLongNumber(bossMaxHurt));
  }
}
