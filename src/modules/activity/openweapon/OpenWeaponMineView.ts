import { ActivityHead, CdContext, CdView, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import type { OpenWeaponData } from '@/model/meta/activity/OpenWeaponData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { SceneCard } from '../shared/SceneCard';
import { OpenMineRecordRenderer } from './OpenMineRecordRenderer';
import type layout from './OpenWeaponMineView.layout';

const RULE = 7506;
const PICK = 10300024;
const LIGHTS = { x: 330, y: -330, width: 350, height: 260, number: 16, seed: RULE };

/** A scene where ore lies. Its button raises "E_PATH_MINE" with it. */
class OpenMineSceneRenderer extends SceneCard {
  constructor() {
    super('E_PATH_MINE');
  }

  protected leftIn(sceneId: number): string {
    return GameResource.fill('尚餘<#c>{0}<#n>處玄鐵', GameData.openWeaponData.getMineList(sceneId).length);
  }
}

export interface OpenWeaponMineView extends Named<typeof layout> {}

/** Where ore lies today, and what the player has found. */
export class OpenWeaponMineView extends AbstractFullPopup {
  readonly featureId = FeatureId.OPEN_WEAPON_MINES;
  private readonly head = new ActivityHead({
    picture: AssetsUtil.getOpenWeaponUrl('mine.jpg'),
    title: '玄鐵礦',
    mark: '礦',
    rule: RULE,
  });
  private hunt: OpenWeaponData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(this.head).scene.addChild(Sparkles.shop(LIGHTS));
    this.sceneList.itemRender = OpenMineSceneRenderer;
    this.recordList.itemRender = OpenMineRecordRenderer;
    const digs = new CdContext({
      cd: GameData.profile.getCd(CounterId.MINE_DIGS),
      desc: '開採次數：',
      showMax: false,
      fontSize: 24,
      itemTemplateId: PICK,
      iconTex: UIUtil.getSmallItemUrl(PICK),
      fontColor: onPaper.text,
    });
    this.countBox.addChild(new CdView(digs));
    this.timerLoop(1000, this, this.onTimer);
    this.onTimer();
  }

  setData(hunt: OpenWeaponData): void {
    this.hunt = hunt;
    for (const change of ['E_MINE_LIST_UPDATE', 'E_RECORD_LIST_UPDATE']) hunt.on(change, this, this.onUpdate);
    this.onUpdate();
  }

  private onUpdate(): void {
    const records = this.hunt?.getMineRecordAvailableList() ?? [];
    this.sceneList.array = this.hunt?.getMineSceneList() ?? [];
    this.recordList.array = records;
    this.nothingView.visible = !records.length;
  }

  private onTimer(): void {
    const now = DateUtil.now();
    const rest = DateUtil.formatTime(DateUtil.getDailyZero(now) + DAY - now, '<#g>{hh}:{mm}:{ss}<#n>後異象消失');
    writeIn(this.restBox, rest, { size: 24, align: 'right' });
  }
}
