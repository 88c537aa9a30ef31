import {
  ButtonTabData,
  ButtonTabDataList,
  CdContext,
  CdView,
  CommonComboBox,
  ListEntrance,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { TeamPointData } from '@/model/meta/trial/TeamPointData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './TeamPointJoinView.layout';
import { TeamPointJoinViewItem } from './TeamPointJoinViewItem';

const { TEAM_ALL_POINT } = TeamPointTemplate;
/** The items that bring more attempts. */
const ITEMS = { [CounterId.TEAM_POINT]: 10300003, [CounterId.TEAM_POINT_HELPS]: 10300004 };
const [QUICK_X, WIDTH] = [360, 672];

/** An entry of a box: a cave, or a stage that stands for all of its level. */
export interface TeamPointComBoBoxItem {
  id: number;
  name: string;
  type: typeof GROUP | typeof LEVEL;
}
export const [GROUP, LEVEL] = [1, 2] as const;

export interface TeamPointJoinView extends Named<typeof layout> {}

/** The teams that can be joined, by cave and level. */
export class TeamPointJoinView extends AbstractPopup {
  readonly groupBox = new CommonComboBox(240, 50);
  readonly levelBox = new CommonComboBox(226, 50);
  private readonly cdView = new CdView();
  private teamPointData: TeamPointData | null = null;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.teamList.itemRender = TeamPointJoinViewItem;
    new ListEntrance(this.teamList, 'rise');
    this.groupBox.comboBtn.name = 'groupBtn';
    this.levelBox.comboBtn.name = 'levelBtn';
    this.cdBox.addChild(this.cdView);
    // The open lists hang over the teams.
    this.addChildren(
      this.groupBox.pos(this.groupBoxPlace.x, this.groupBoxPlace.y),
      this.levelBox.pos(this.levelBoxPlace.x, this.levelBoxPlace.y),
    );
    for (const counter of [CounterId.TEAM_POINT, CounterId.TEAM_POINT_HELPS])
      GameData.profile.getCd(counter).onUpdate(this, this.drawButton);
  }

  setData(data: TeamPointData): void {
    this.teamPointData = data;
    follow(this, data, this.onUpdate);
    data.on('TEAM_LIST_UPDATE', this, this.onUpdate);
    this.initGroupComboBox();
    this.onUpdate();
  }

  onUpdate(): void {
    const teams = this.teamPointData!.getUnlockTeamList();
    this.teamList.array = teams;
    this.nothingView.visible = !teams.length;
    this.drawButton();
  }

  initGroupComboBox(): void {
    const { pointGroupList, currentGroup } = this.teamPointData!;
    const groups = pointGroupList
      .filter(({ isOpen }) => isOpen)
      .map((group) => ({ id: group.templateId, name: group.getTemplate().name, type: GROUP }));
    fill(this.groupBox, [{ id: TEAM_ALL_POINT, name: '全部魔物', type: GROUP }, ...groups], currentGroup);
    this.initLevelComboBox(currentGroup);
  }

  /** Stages of one level share an entry. */
  initLevelComboBox(group = TEAM_ALL_POINT): void {
    const data = this.teamPointData!;
    const levels = new Map<number, number>();
    for (const point of data.getPointListByGroup(group)) {
      const { level } = point.getTemplate().getPvePointTemplate();
      if (point.unlock && !levels.has(level)) levels.set(level, point.templateId);
    }
    const entries = [...levels]
      .sort(([a], [b]) => b - a)
      .map(([level, id]) => ({ id, name: GameResource.fill('{0}級', level), type: LEVEL }));
    fill(this.levelBox, [{ id: TEAM_ALL_POINT, name: '全部等級', type: LEVEL }, ...entries], data.currentPoint);
  }

  drawButton(): void {
    const data = this.teamPointData;
    if (!data) return;
    const point = data.getPointByTemplateId(data.currentPoint);
    const isNew = !!point?.unlock && !point.pass;
    const note = isNew ? '關卡未通關，本次挑戰不消耗獎勵次數' : '';
    writeIn(this.noteBox, note, { align: 'center', color: onPaper.good });
    const isAll = data.currentPoint === TEAM_ALL_POINT;
    this.createBtn.visible = !isAll;
    this.quickJoinBtn.x = isAll ? (WIDTH - this.quickJoinBtn.width) / 2 : QUICK_X;
    if (!isAll && !point?.unlock) return;
    const challenges = GameData.profile.getCd(CounterId.TEAM_POINT);
    const [cd, desc, item] =
      challenges.getValue() > 0
        ? ([challenges, '挑戰獎勵次數：', ITEMS[CounterId.TEAM_POINT]] as const)
        : ([
            GameData.profile.getCd(CounterId.TEAM_POINT_HELPS),
            '協助獎勵次數：',
            ITEMS[CounterId.TEAM_POINT_HELPS],
          ] as const);
    const look = { fontColor: onPaper.text, cdFontColor: onPaper.good, iconTex: AssetsUtil.getItemUrl(item) };
    this.cdView.setContext(new CdContext({ cd, desc, itemTemplateId: item, showMax: false, ...look }));
    this.cdView.x = (this.cdBox.width - this.cdView.width) / 2;
  }
}

function fill(box: CommonComboBox, items: TeamPointComBoBoxItem[], chosen: number): void {
  const entries = new ButtonTabDataList(items.map((item) => new ButtonTabData(item.name, item)));
  entries.select(entries.itemList.find(({ data }) => data.id === chosen) ?? entries.itemList[0]);
  box.setDataList(entries);
}
