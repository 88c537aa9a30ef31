import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, type Goods, GuideView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { FightReplayService } from '@/model/service/pve/fight/FightReplayService';
import type { ReplayLink } from '@/model/service/pve/fight/replayLink';
import { PveService } from '@/model/service/pve/pve/PveService';
import { AliGameService } from '@/model/service/sdk/AliGameService';
import { SDKManager } from '@/platform/SDKManager';
import { Base64 } from '@/utils/Base64';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { UrlUtil } from '@/utils/UrlUtil';
import { MagicFightService } from './MagicFightService';
import { MagicFrameService } from './MagicFrameService';
import { currentMazeId, magicLists, questsLine, storyPoints } from './magicLists';
import { magicRequests } from './magicRequests';

type MagicMethod = (args: any[], requestId: number) => unknown;

const TIME = 3;
/** Any answer without a code of its own, which the page's frame hears. */
const COMMON = 90001;
const SWITCHES = ['debugRole', 'debugAstar', 'debugFight', 'speedable'] as const;

const SUCCESS = '執行成功';
const JUMP_FAILED =
  '執行過程出錯，已自動完成至出錯的任務，後續任務未能自動完成，確認後將為你重新登入遊戲<br />期望跳轉至任務：{0}<br />實際跳轉至任務：{1}<br />{2}';

declare module '@/core/mvc' {
  interface Answers {
    90013: null; // the time of the merge was changed
    90014: null; // the server's first day was changed
    90021: [expected: number, reached: number, error: string | null];
    90022: number; // the point up to which fights count as won
    90033: number; // the stored fight
    90038: unknown; // the guides were ended or begun anew
    90045: Goods[]; // the awards of a level of the maze
  }
}

/** What operators and developers can do to a role in a debug edition. It comes with this module: no player needs it. */
export class MagicCodeService extends Service {
  private readonly frame = this.getService(MagicFrameService);
  private readonly fights = this.getService(MagicFightService);
  private readonly methods = new Map<unknown, MagicMethod>([
    ...Object.entries(magicLists),
    ...Object.keys(magicRequests).map((name) => [name, this.requestMethod(name)] as const),
    [
      'makeDebugFightTeam',
      ([attackId = 0, defendId = 0], id) => this.fights.makeDebugFightTeam(attackId, defendId, id),
    ],
    ['debugFight', ([count, haveElf], id) => this.fights.debugFight(count, haveElf, id)],
    ...Object.entries(this.ownMethods()),
  ]);

  override onRegister() {
    super.onRegister();
    // Most answers only say that it is done: the game has changed through its usual pushes before them.
    for (const [code] of Object.values(magicRequests))
      if (code !== TIME && code !== COMMON) this.onRpc(code, (data) => this.frame.responseMagicMethod(data));
    this.onRpc(90013, this.setTimeChanged);
    this.onRpc(90014, this.setTimeChanged);
    this.onRpc(90021, this.setMajorQuests);
    this.onRpc(90022, this.setPvePoint);
    this.onRpc(90033, this.setCopyDebugRecord);
    this.onRpc(90038, this.setGuideStatusChange);
    this.onRpc(90045, this.setMazeLevelAward);
    this.onNotify('TIME_CHANGED', this.setTimeChanged);
  }

  /** The page asks for one method after the other. */
  showPage(url: string): void {
    this.frame.showDebugFrame(url, ([name, ...args], requestId) => {
      const method = this.methods.get(name);
      if (!method) throw new Error(`no such magic method: ${name}`);
      return method(args, requestId);
    });
  }

  addItem(templateId: number, count: number): void {
    this.frame.askServer('addItem', [templateId, count]);
  }

  /** The request's id has its place behind the arguments, however many of them the page gives. */
  private requestMethod(name: string): MagicMethod {
    const [, ...takes] = magicRequests[name];
    const taken = (args: unknown[]) => takes.map((_, i) => args[i] ?? null);
    return (args, requestId) => this.frame.askServer(name, taken(args), requestId);
  }

  /** What the client does by itself, or through the game's ordinary requests. */
  private ownMethods(): Record<string, MagicMethod> {
    const done =
      (run: (...args: any[]) => void): MagicMethod =>
      (args) => {
        run(...args);
        return SUCCESS;
      };
    return {
      hideDebugFrame: () => this.frame.hideDebugFrame(),
      relogin: done(SDKManager.reload),
      setSpeed: done((rate) => SpeedUtil.setSpeedRate(Number(rate))),
      setSwitch: done((name, on) => {
        if (!SWITCHES.includes(name)) throw new Error(`no such switch: ${name}`);
        ClientConfig[name as (typeof SWITCHES)[number]] = !!on;
      }),
      enterScene: ([sceneId]) => {
        this.frame.hideDebugFrame();
        this.getService(PveService).enter(sceneId);
      },
      playRecord: ([recordId]) => {
        this.frame.hideDebugFrame();
        this.getService(FightReplayService).loadFightReplay(recordId);
      },
      addHomePageDebug: done(() => this.rpc('aliGameRO', 'addHomePageDebug')),
      addHomePageAward: () => {
        this.frame.hideDebugFrame();
        this.getService(AliGameService).addHomePageAward();
      },
    };
  }

  private setTimeChanged() {
    this.frame.responseMagicMethod(magicLists.getInfo());
  }

  /** The page shows the message, and has the game log in again. */
  private setMajorQuests([expected, reached, error]: Answers[90021]) {
    const succ = expected === reached;
    const reason = TextUtil.escape(error ?? '').replace(/\r?\n/g, '<br/>');
    const failure = GameResource.fill(JUMP_FAILED, questsLine(expected), questsLine(reached), reason);
    const [title, msg] = succ ? [SUCCESS, '將為你重新登入遊戲'] : ['執行失敗', failure];
    this.frame.responseMagicMethod({ quests: String(reached), succ, msg, title });
    this.getService(FeatureService).checkNewFeatureEject(false);
  }

  /** The story's fights are won up to this one. */
  private setPvePoint(pointId: number) {
    passPoints(GameConfig.getPvePointTemplate(pointId)?.order ?? 0);
    this.frame.responseMagicMethod();
    this.frame.hideDebugFrame();
    TipsView.showAlert(SUCCESS);
    this.getService(FeatureService).checkNewFeatureEject(false);
  }

  private async setCopyDebugRecord(fightRecordId: number) {
    const { host, port, sslPort } = ClientConfig;
    const record: ReplayLink = { host, port, sslPort, fightRecordId, profileId: GameData.profile.id };
    const recordData = Base64.strToBase64(JSON.stringify(record));
    const link = UrlUtil.appendParam(UrlUtil.clearParam(location.href), recordData, 'recordData');
    this.frame.responseMagicMethod(link);
    if (await DataUtil.setClipboard(link, '複製戰報地址到剪切板！')) return;
    AlertView.alert(new AlertContext(TextUtil.escape(link)));
  }

  private setGuideStatusChange(data: unknown) {
    this.frame.responseMagicMethod(data);
    GuideView.check();
  }

  private setMazeLevelAward(awards: Goods[]) {
    this.frame.responseMagicMethod();
    const context = new AlertContext('', () => this.leaveMazeLevel());
    context.title = '獎勵預覽';
    context.itemList = awards;
    AlertView.alertAwardView(context);
  }

  private leaveMazeLevel() {
    const next = GameData.mazeData.level + 1;
    if (GameConfig.getMazeLevelTemplate(currentMazeId(), next)) this.frame.askServer('enterTheMaze', [next]);
    else this.frame.askServer('refreshTheMaze', [currentMazeId()]);
  }
}

/** From that place in the story's order down to its beginning. A scene that has come further stays as it is. */
function passPoints(upTo: number) {
  const points = storyPoints();
  /** Later ones take the place of earlier ones. */
  const lastOfScene = new Map(points.map(({ scene, id }) => [scene, id]));
  for (const { id, order, scene: sceneId } of points.filter(({ order }) => order <= upTo).reverse()) {
    const scene = GameData.pveData.getScene(sceneId);
    if (!scene) continue;
    GameData.pveData.pveSceneDic[sceneId] = scene;
    if (!scene.isPointPass(id)) scene.passedPoints = [...scene.passedPoints, id];
    if (scene.isPass() || (GameConfig.getPvePointTemplate(scene.point)?.order ?? 0) >= order) continue;
    scene.point = id;
    scene.pass = lastOfScene.get(sceneId) === id;
    scene.updateNpcStatus(null);
  }
}
