import {
  CircleStarView,
  CommonHeadView,
  FcView,
  SkillView_90_80,
  SkillView_106_96,
  StarView,
  WarriorGradeView,
  WarriorView,
  WarriorView_88_80,
} from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite as Page, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { lay } from './lay';

const filled = <T extends Sprite>(cell: T, dataSource: unknown): T => Object.assign(cell, { dataSource });

/** Heroes, their skills and stars, and the heads of players. */
export function people(): Sprite {
  const page = new Page();
  const { recruitedList: owned } = GameData.warriorData;
  const legend = GameConfig.getSheetList('warriorForm', 'id').find((form) => form.initGrade > 0) ?? null;
  const skills = owned[0].getForm().getAllSkillList();
  const heads = [0, 33401010, 33401010].map((avatar, i) => {
    const head = new CommonHeadView(96 + i * 24, 64 + i * 16);
    head.setData(owned[i].getBodyAssets(), avatar, i === 2 ? 31900001 : 0);
    return head;
  });
  const stars = new StarView();
  Object.assign(stars, { star: 3, total: 5, gray: 'ui/custom/star_30_gray.png', gap: -4 });
  stars.show();
  const ring = new CircleStarView();
  ring.setData(2, 5, 'ui/custom/star_30.png', 'ui/custom/star_30_gray.png', 60, 30);
  const power = [new FcView(), new FcView('center')];
  power[0].setValue(864_000);
  power[1].setValue(1234);
  const grade = new WarriorGradeView();
  grade.setData(legend);
  lay(page, [
    [...owned.slice(0, 4).map((warrior) => filled(new WarriorView(), warrior)), filled(new WarriorView(), legend)],
    owned.slice(4, 6).map((warrior) => filled(new WarriorView_88_80(), warrior)),
    [
      ...skills.slice(0, 4).map((skill) =>
        Object.assign(new SkillView_90_80(), {
          showLevel: true,
          showType: true,
          showLockText: true,
          dataSource: skill,
        }),
      ),
      Object.assign(new SkillView_106_96(), { showName: true, dataSource: skills[0] }),
    ],
    heads,
    [stars, power[0], grade],
  ]);
  page.addChild(ring).pos(560, 480);
  page.addChild(power[1]).pos(560, 640);
  return page;
}
