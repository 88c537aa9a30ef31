import {
  type BaseTooltip,
  FightWarriorToolTip,
  ItemTooltip,
  ItemWarriorTooltip,
  SkillTooltip,
  TextTooltip,
  WarriorAttrTipsView,
  WarriorTooltip,
  WeaponTooltip,
} from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';

/** What is told about things, people and skills. */
export function tooltips(): Sprite {
  const page = new Sprite();
  const hero = GameData.warriorData.getMajorWarrior();
  const fighter = new FightWarrior();
  fighter.setData({
    templateId: hero.templateId,
    formId: hero.formId,
    level: 40,
    hp: 5200,
    maxHp: 9000,
    morale: 2,
    bodyAssets: hero.getBodyAssets(),
    color: 5,
  });
  const card = GameConfig.getSheetList('item', 'id').find((item) => item.isFragment() && item.category === 703);
  const tips: [new () => BaseTooltip, unknown][] = [
    [ItemTooltip, hero.gear.equipList[0].item],
    [WeaponTooltip, GameConfig.getSheetList('item', 'id').find((item) => item.category === 2101)],
    [SkillTooltip, hero.getForm().getAllSkillList()[0]],
    [WarriorTooltip, hero],
    [ItemWarriorTooltip, card],
    [FightWarriorToolTip, fighter],
    [TextTooltip, '覺醒後獲得<#g>{10%}<#n>的屬性。<br>再按一次可以看見更多。'],
    [WarriorAttrTipsView, hero],
  ];
  const feet = [16, 16];
  for (const [Tip, data] of tips.filter(([, shown]) => shown)) {
    const tip = page.addChild(new Tip());
    tip.fixWidth = 336;
    tip.setTooltipData(data);
    const column = feet[0] <= feet[1] ? 0 : 1;
    tip.pos(16 + column * 350, feet[column]);
    feet[column] += tip.height + 14;
  }
  return page;
}
