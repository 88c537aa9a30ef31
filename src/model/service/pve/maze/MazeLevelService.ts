import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, type Notice, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { RunRecord, WarriorRecord } from '@/model/meta/maze/MazeData';
import { MazePoint, type MazePointRecord } from '@/model/meta/maze/MazePoint';
import type { MazeShopItem } from '@/model/meta/maze/MazeShopItem';
import type { MazeTarget } from '@/model/meta/maze/MazeTarget';
import type { Fields } from '@/model/meta/Updater';
import { FormationService } from '@/model/service/common/fight/FormationService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { GameResource } from '@/utils/GameResource';

const TARGET_GUIDE = 15502;
const AVOIDANCE = 824;
const FIGHT = 11;
const FORMATION = 4;

type GoodRecord = { pointId: number; templateId: number } & Fields<MazeShopItem>;

/** A box that has been opened, and what was in it. */
export interface MazeBoxOpened {
  id: number;
  boxClick?: number;
  boxOpen?: number;
  flags?: number;
  reliableList?: Goods[];
  /** What it has turned out to be. */
  mazePointVO?: MazePointRecord;
}

declare module '@/core/mvc' {
  interface Answers {
    4503: MazeBoxOpened;
    /** What has become of a point, and of whom or what it has changed. */
    4504: {
      pointVO?: MazePointRecord | null;
      warriorList?: WarriorRecord[];
      buffList?: RunRecord['buffList'];
    };
    /** `flag`: all flags of the run, with what the prop has added. */
    4505: { itemId: number; flag: number; buff?: RunRecord['buffList'][0] | null };
    4510: WarriorRecord[];
    4513: { uniqueId: number; mazePointVO: MazePointRecord }; // `uniqueId`: of the room that it stands in
    /** A switch whose gear moves now. */
    4514: { pointId: number };
    4515: { pointId: number; reliableList?: Goods[] };
    4516: { pointId: number; warriorList?: WarriorRecord[] };
    4520: { pointId: number; itemList: GoodRecord[] };
    4521: { itemVO: GoodRecord; pointVO: { id: number } & MazePointRecord };
    4523: RunRecord['targetList'];
    /** The spoils on the ground have been picked up. */
    4525: null;
    /** A box that has turned into a monster. */
    4526: MazeBoxOpened;
    /** A tap on a box that was only counted. */
    4527: { id: number; boxClick: number };
    4528: { pointId: number; itemList: GoodRecord[] };
  }
  interface Notifications {
    MAZE_ADD_POINT_UPDATE: undefined;
    MAZE_AVOID_MONSTER_UPDATE: undefined;
    /** The gate whose game is over. */
    MAZE_FINISH_GAME: number;
    /** The prop that has revealed something. */
    MAZE_MINI_MAP_UPDATE: number;
    MAZE_OPEN_BOX: MazeBoxOpened;
    /** The switch. */
    MAZE_OPEN_SWITCH: number;
    MAZE_PICK_ITEM: undefined;
    MAZE_POINT_UPDATE: MazePoint;
    /** The target whose award was taken. */
    MAZE_TARGET_SHOW_AWARD: MazeTarget;
    MAZE_USE_ITEM: { templateId: number };
    MAZE_USER_SPRING: MazePoint;
    /** The hero is free again. */
    UNLOCK_MAZE: undefined;
  }
}

/** What happens inside a level of a maze: to its points, to the heroes, and to what they carry. */
export class MazeLevelService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4503, this.setMazeOpenBox);
    this.onRpc(4504, this.setMazePointUpdate);
    this.onRpc(4505, this.setMazeUseItem);
    this.onRpc(4510, this.setMazeCure);
    this.onRpc(4513, this.setPointAdd);
    this.onRpc(4514, this.setMazeOpenSwitch);
    this.onRpc(4515, this.setMazeFinishGame);
    this.onRpc(4516, this.setMazeSpring);
    this.onRpc(4520, this.setMazeShopItemList);
    this.onRpc(4521, this.setMazeShopBuy);
    this.onRpc(4523, this.setTargetUpdate);
    this.onRpc(4525, this.setAwardPick);
    this.onRpc(4526, this.setMazeOpenBoxPoint);
    this.onRpc(4527, this.setClickSceneBox);
    this.onRpc(4528, this.setMazeShopRefresh);
    for (const change of ['FORMATION_SAVE_SUCC', 'FORMATION_EMPLOY_SUCC'] as const)
      this.onNotify(change, this.askLineup);
    this.onNotify('FORMATION_PREINSTALL_DATA', this.markLineup);
  }

  /** Reports the room into which the hero has come, and where he stands there. */
  enterRoom(roomId: number, { x, y }: { x: number; y: number }): void {
    this.rpc('mazeRO', 'enterRoom', [roomId, Math.round(x), Math.round(y)]);
  }

  openBox(pointId: number): void {
    this.rpcOnce('mazeRO', 'openBox', [pointId]);
  }

  /** The answer is the fight. */
  attackMonster(pointId: number): void {
    this.getService(FightService).startFight(new FightParamsContext(FIGHT, { templateId: pointId }));
  }

  openSwitch(pointId: number): void {
    this.rpcOnce('mazeRO', 'openSwitch', [pointId]);
  }

  /** The game that keeps a gate shut is solved, and stays so when the server refuses or doesn't hear it. */
  finishGame(pointId: number): void {
    GameData.mazeData.solvedGates.add(pointId);
    this.rpcOnce('mazeRO', 'finishGame', [pointId]);
  }

  useSpring(pointId: number): void {
    this.rpcOnce('mazeRO', 'useSpring', [pointId]);
  }

  /** Takes one of the blessings that an altar offers. */
  selectMazeBuff(pointId: number, buffId: number): void {
    this.rpcOnce('mazeRO', 'selectMazeBuff', [pointId, buffId]);
  }

  private setMazeOpenBox(opened: MazeBoxOpened) {
    this.answered('openBox', opened.id);
    GameData.mazeData.openBoxNum++;
    this.notify('MAZE_OPEN_BOX', opened);
  }

  private setMazeOpenBoxPoint(opened: Answers[4526]) {
    this.answered('openBox', opened.id);
    this.notify('MAZE_OPEN_BOX', opened);
  }

  private setClickSceneBox({ id, boxClick }: Answers[4527]) {
    this.answered('openBox', id);
    const box = GameData.mazeData.pointMap[id];
    if (box) box.boxClick = boxClick;
    this.notify('UNLOCK_MAZE');
  }

  private setMazePointUpdate({ pointVO, warriorList, buffList }: Answers[4504]) {
    const { mazeData } = GameData;
    const id = pointVO?.id ?? pointVO?.templateId ?? 0;
    if (id && buffList) this.answered('selectMazeBuff', id);
    if (warriorList) this.setWarriors(warriorList);
    if (buffList) mazeData.setBuffs(buffList);
    mazeData.update();
    const point = mazeData.pointMap[id];
    if (!point) return;
    point.change(pointVO ?? null);
    this.notify('MAZE_POINT_UPDATE', point);
  }

  private setPointAdd({ uniqueId, mazePointVO }: Answers[4513]) {
    GameData.mazeData.addPoint(MazePoint.create(mazePointVO), uniqueId);
    this.notify('MAZE_ADD_POINT_UPDATE');
  }

  private setMazeOpenSwitch({ pointId }: Answers[4514]) {
    this.answered('openSwitch', pointId);
    this.notify('MAZE_OPEN_SWITCH', pointId);
  }

  private setMazeFinishGame({ pointId, reliableList }: Answers[4515]) {
    this.answered('finishGame', pointId);
    const end = () => this.finishGameNotify(pointId);
    const awardList = AwardItem.generate(reliableList);
    if (awardList.length) AwardResultView.alert({ awardList }, end);
    else end();
  }

  private finishGameNotify(pointId: number) {
    this.notify('MAZE_FINISH_GAME', pointId);
  }

  private setAwardPick() {
    this.notify('MAZE_PICK_ITEM');
  }

  /** Uses a prop that isn't for a single hero. */
  useItem(id: number): void {
    this.rpcOnce('mazeRO', 'useItem', [id], null);
  }

  /** Gives a hero so many of one drug. */
  cure(warriorId: number, itemId: number, count: number): void {
    this.rpcOnce('mazeRO', 'cure', [warriorId, itemId, count], null);
  }

  private setMazeUseItem({ itemId, flag, buff }: Answers[4505]) {
    this.answered('useItem');
    const { mazeData } = GameData;
    if (flag !== mazeData.flags) {
      mazeData.setData({ flags: flag });
      if (GameConfig.getItemTemplate(itemId)?.category === AVOIDANCE) {
        this.notify('MAZE_AVOID_MONSTER_UPDATE');
        TipsView.showAlert('使用成功，本層怪物不會主動攻擊你了');
      } else this.notify('MAZE_MINI_MAP_UPDATE', itemId);
    }
    if (!buff) return;
    mazeData.useItemMap[itemId] = (mazeData.useItemMap[itemId] ?? 0) + 1;
    // The level sees first whether it is a new one, for which a light flies to a free place.
    this.notify('MAZE_USE_ITEM', buff);
    mazeData.takeBuff(buff);
  }

  private setMazeCure(records: WarriorRecord[] = []) {
    this.answered('cure');
    this.setWarriors(records);
    GameData.mazeData.update();
  }

  private setMazeSpring({ pointId, warriorList = [] }: Answers[4516]) {
    this.answered('useSpring', pointId);
    const spring = GameData.mazeData.pointMap[pointId];
    spring?.addFlag(MazePoint.FLAG_USED);
    this.setMazeCure(warriorList);
    if (!spring) return;
    this.notify('MAZE_USER_SPRING', spring);
    TipsView.showAlert(GameResource.fill('全體夥伴精力恢復{0}%', spring.getPointTemplate().springRate));
  }

  private setWarriors(records: WarriorRecord[]) {
    const { mazeData } = GameData;
    for (const record of records) {
      const warrior = mazeData.getMazeWarrior(record.templateId);
      if (!warrior) continue;
      const before = warrior.hp;
      warrior.change(record);
      if (!warrior.major || !mazeData.role) continue;
      mazeData.role.hpPercent = warrior.hpPercent;
      mazeData.role.update();
      if (warrior.hp > before) mazeData.role.event('EFFECT_HP_ADD', warrior.hp - before);
    }
  }

  /** Until the maze has a line-up of its own it follows the general one, so that only the server knows who fights now. */
  private askLineup() {
    if (GameData.mazeData.getOpenMaze()) this.getService(FormationService).getFormationByType(FORMATION);
  }

  private markLineup({ data: formations }: Notice<'FORMATION_PREINSTALL_DATA'>) {
    const { mazeData } = GameData;
    const { warriorList = [] } = formations.find(({ type }) => type === FORMATION) ?? {};
    // The answer may be about others.
    if (!warriorList.length) return;
    for (const warrior of mazeData.warriorList) {
      const onFormation = warriorList.some(({ templateId }) => templateId === warrior.templateId);
      if (onFormation !== warrior.onFormation) warrior.change({ onFormation });
    }
    mazeData.update();
  }

  onReceiveTarget(id: number): void {
    this.rpcOnce('mazeRO', 'onReceiveTarget', [id]);
    this.getService(ProfileService).finishGuide(TARGET_GUIDE);
  }

  private setTargetUpdate(targets: Answers[4523]) {
    const { mazeData } = GameData;
    const open = mazeData.targetList.filter(({ received }) => !received);
    mazeData.setTargets(targets);
    for (const target of open) {
      if (!target.received) continue;
      this.answered('onReceiveTarget', target.id);
      this.notify('MAZE_TARGET_SHOW_AWARD', target);
    }
  }

  /** What the trader at that point has to sell. */
  getMazeShopItemList(pointId: number): void {
    this.rpc('mazeRO', 'getMazeShopItemList', [pointId]);
  }

  mazeShopBuy(pointId: number, good: MazeShopItem): void {
    const { consumeItem } = good.getTemplate();
    if (consumeItem && !GameUtil.checkItemConsume(consumeItem, true, true)) return;
    this.rpcOnce('mazeRO', 'mazeShopBuy', [pointId, good.templateId], good.templateId);
  }

  /** Has the trader offer other goods, for jade. */
  refreshMazeShop(pointId = 0): void {
    const cd = GameData.profile.getCd(CounterId.MAZE_SHOP_REFRESHES);
    if (cd.getBuyCount() >= cd.getVipBuyCount()) {
      const vip = GameUtil.shTextOn() ? null : cd.getVipLimitTemplate();
      const hint = vip
        ? GameResource.fill('<br>啟動<rt:path,vipPower>{0}</rt>刷新次數<#o>+{1}<#n>', vip.name, cd.getVipLimitGain())
        : '';
      AlertView.alert(new AlertContext(`<#c>(今日已達刷新上限)<#n>${hint}`, null, null, 'center'));
      return;
    }
    if (GameUtil.checkMoney(cd.getPriceByBuyCount(1), true)) this.rpcOnce('mazeRO', 'refreshMazeShop', [pointId]);
  }

  private setMazeShopItemList({ itemList }: Answers[4520]) {
    GameData.mazeData.setShopItems(itemList);
  }

  private setMazeShopRefresh({ pointId, itemList }: Answers[4528]) {
    this.answered('refreshMazeShop', pointId);
    GameData.mazeData.setShopItems(itemList);
  }

  private setMazeShopBuy({ itemVO, pointVO }: Answers[4521]) {
    this.answered('mazeShopBuy', itemVO.templateId);
    const { mazeData } = GameData;
    const good = mazeData.getMazeShopItem(itemVO.pointId, itemVO.templateId);
    good?.setData(itemVO);
    mazeData.update();
    good?.update();
    const trader = mazeData.pointMap[pointVO.id];
    trader?.change(pointVO);
  }
}
