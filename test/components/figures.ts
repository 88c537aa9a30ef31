import { EffectView, RoleBonesView, RoleView, WarriorRoleRankView } from '@/component';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';

/** People, demons and things as they stand in scenes, a large one, and clips. */
export function figures(): Sprite {
  const page = new Sprite();
  const role = (bodyAssets: number, action: string, dir: number, more: Partial<RoleData> = {}) =>
    Object.assign(new RoleData(), { bodyAssets, action, dir, name: action, frame: 9, ...more });
  const roles = [
    GameData.profile.getRoleData(),
    role(110103, 'attack', 3, { colorName: '#FFF799', showNameBg: true }),
    role(410101, 'stand', 7, { colorName: '#FF9A8A' }),
    role(420101, 'run', 3),
    role(610101, 'stand', 3),
  ];
  roles.forEach((data, i) => {
    const view = page.addChild(new RoleView()).pos(90 + i * 140, 300);
    view.setData(data, false, null, i === 4);
    if (i === 0) view.drawSceneDialogues(0, '前面的<#o>渡口<#n>起霧了，再沒有一條船回來。', 6);
    if (i === 2) view.addEffect('attacking', true);
  });
  const rank = page.addChild(new WarriorRoleRankView()).pos(20, 400);
  rank.setData(role(110105, 'stand', 4), 1, '第1名　沈青梧');
  const clips = ['active_succ', 'skill_fire', 'orange_item_effect', 'red_item_effect', 'gold_item_effect'];
  clips.forEach((key, i) => {
    const clip = page
      .addChild(EffectView.create())
      .setData(key, false, true)
      .pos(320 + (i % 3) * 130, 460 + Math.floor(i / 3) * 150);
    clip.scale(0.5);
    page.callLater(clip, () => (clip.frameCount = 8));
  });
  const large = page.addChild(new RoleBonesView()).pos(240, 960);
  large.scale(0.8);
  large.setData(110102);
  const demon = page.addChild(new RoleBonesView()).pos(540, 1000);
  demon.scale(0.6);
  demon.setData(410101);
  return page;
}
