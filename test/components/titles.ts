import {
  ApexFightTitleView,
  ClanFeatureView,
  DialogueHeadView,
  GuItemView,
  RankNameView,
  RevelButtonView,
  WarriorTypeTip,
} from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { GuTemplate } from '@/conf/gu/gu';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { lay } from './lay';

/** What single features show: finals, spirit gu, clan buildings, speakers. */
export function titles(): Sprite {
  const page = new Sprite();
  const finals = new ApexFightTitleView();
  finals.setData({
    leftName: '沈青梧',
    rightName: '顧小滿',
    leftFc: 1_280_000,
    rightFc: 86_400,
    leftId: 1,
    round: 2,
    wait: true,
    leftIsSelf: () => true,
  });
  const gu = Object.assign(new GuTemplate(), { color: 5, card: GameConfig.getSheetList('item', 'id')[0].id });
  const cell = new GuItemView();
  cell.dataSource = { star: 3, getTemplate: () => gu };
  const type = new WarriorTypeTip();
  type.setTooltipData(GameData.warriorData.getMajorWarrior().formId);
  const foot = lay(page, [[finals], [cell, new RevelButtonView(), type]]);
  const name = page.addChild(new RankNameView()).pos(560, 330) as RankNameView;
  name.setData('方夜雨');
  const role = Object.assign(new RoleData(), { id: 700101, bodyAssets: 610101, dir: 6 });
  GameData.featureData.getFeature(700101).displayTipNum = 1;
  page.addChild(new ClanFeatureView(role)).pos(360, foot + 220);
  for (const side of [0, 1]) {
    const speaker = page.addChild(new DialogueHeadView()).pos(180 + side * 360, 1240) as DialogueHeadView;
    speaker.setData(side, 110102, '沈青梧', side === 1);
  }
  return page;
}
