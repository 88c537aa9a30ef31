import { drift, ListEntrance, RoleView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { TeamPointGroup } from '@/model/meta/trial/TeamPoint';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { TeamPointGroupView } from './TeamPointGroupView';
import type layout from './TeamPointView.layout';
import { TeamPointViewItem } from './TeamPointViewItem';

/** On the lowest stage the master of the cave has so much room; he grows with it. */
const ROOM = { height: 308, scale: 1.45, most: 2.3 };
const FEET = 26;

export interface TeamPointView extends Named<typeof layout> {}

/** The caves, what lives in the chosen one, and its stages. */
export class TeamPointView extends AbstractFullPopup {
  /** The cave that shows. */
  group = GameData.teamPointData.getOpenGroup()?.templateId ?? 1;
  private readonly boss = new RoleView();

  override createChildren(): void {
    super.createChildren();
    this.groupList.itemRender = TeamPointGroupView;
    this.pointList.itemRender = TeamPointViewItem;
    new ListEntrance(this.pointList, 'rise');
    this.boss.showName = false;
    this.bossBox.addChild(this.boss);
    drift(this.mist1, 0.4);
    drift(this.mist2, 0.7);
    for (const counter of [CounterId.TEAM_POINT, CounterId.TEAM_POINT_HELPS])
      GameData.profile.getCd(counter).onUpdate(this, this.drawCounts);
    this.drawCounts();
  }

  override layout(): void {
    super.layout();
    const { width, height } = this.bossBox;
    this.boss.pos(width / 2, height - FEET).scale(Math.min(ROOM.most, (ROOM.scale * height) / ROOM.height));
  }

  /** Another cave is chosen, or what stands there has changed. */
  draw(): void {
    const { teamPointData } = GameData;
    const { currentGroup, pointGroupMap, pointGroupList } = teamPointData;
    // The lobby may show all caves, and this page one.
    this.group = pointGroupMap[currentGroup]?.templateId ?? this.group;
    const points = teamPointData.getPointListByGroup(this.group);
    for (const group of pointGroupList) group.setFlag(TeamPointGroup.FLAG_SELECTED, group.templateId === this.group);
    this.bg.skin = `ui/bg/team_cave_${this.group}.jpg`;
    this.groupList.array = pointGroupList;
    this.pointList.array = points;
    const bodyAssets = points.at(-1)?.getTemplate().getPvePointTemplate().assets ?? 0;
    this.boss.setData(Object.assign(new RoleData(), { bodyAssets, dir: 3 }), true);
  }

  private drawCounts(): void {
    const { profile } = GameData;
    const [challenges, helps] = [CounterId.TEAM_POINT, CounterId.TEAM_POINT_HELPS].map((counter) =>
      profile.getCd(counter).getValue(),
    );
    const write = (text: string, count: number) => GameResource.fill(text, count);
    writeIn(this.challengeBox, write('挑戰獎勵次數：<#g>{0}<#n>', challenges), { on: 'dark' });
    writeIn(this.helpBox, write('協助獎勵次數：<#g>{0}<#n>', helps), { on: 'dark' });
  }
}
