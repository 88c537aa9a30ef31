import { addressBuilders, addresses, buildAddress, isAtlasFolder, partsOf } from '@/conf/addresses';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsPool, type Callback, clock, loader, type ResType, type Sprite } from '@/engine';

/** What was loaded ahead and never shown gives its memory back after this time. */
const KEPT_AHEAD_MS = 180_000;

/** Most figures stand and walk towards the player, half turned to the right. */
const USUAL_DIRECTION = 4;

/** What a fighter does as soon as he comes, and what may follow. His side's number is also the direction in which he looks. */
const FIRST_ACTIONS = ['stand', 'prepare'];
const FIGHT_ACTIONS = [...FIRST_ACTIONS, 'run', 'attack', 'skill', 'hurt', 'defend', 'dead'];
/** Any picture of a folder brings them all. */
const FIGHT_FOLDERS = ['ui/fight/core/text_defend.png', 'ui/fight/before/round_bg.png'];

type Value = string | number;

interface FightSide {
  side: number;
  warriorList: readonly { bodyAssets: number }[];
}
interface FightSides {
  attacker: FightSide;
  defender: FightSide;
}

/** Builders that take something else than their pattern says; they are written out below. */
type Own =
  | 'getLoginBg'
  | 'getLoadingBgUrl'
  | 'getLogoUrl'
  | 'getLoginTopUrl'
  | 'getISBNUrl'
  | 'getMapThumbUrl'
  | 'getMapMiniThumbUrl'
  | 'getRoleUrl';

const Builders = addressBuilders<Omit<typeof addresses, Own>>(addresses);

/** Where pictures, figures and maps lie, who keeps them in memory, and what is loaded before it is needed. */
export class AssetsUtil extends Builders {
  static readonly commonPool = new AssetsPool();
  static readonly bgPool = new AssetsPool();
  static readonly iconPool = new AssetsPool();
  static readonly bonesPool = new AssetsPool();
  static readonly thumbMapPool = new AssetsPool();
  static readonly featurePool = new AssetsPool();
  static readonly fightSkillPool = new AssetsPool();
  static readonly mapPool = new AssetsPool();
  static readonly rolePool = new AssetsPool();

  /** Loads that wait until the player's data is in, so that they don't hold up the login. Null from then on. */
  private static waiting: (() => void)[] | null = [];

  /** Tells the loader where the start page has found the asset base. */
  static init(): void {
    loader.configure(ClientConfig.assets, encodeURIComponent(ClientConfig.timesign));
    loader.isAtlas = isAtlasFolder;
    loader.partsOf = partsOf;
  }

  static getLoginBg(): string {
    return buildAddress(addresses.getLoginBg, [ClientConfig.loginName || 'default']);
  }

  static getLoadingBgUrl(): string {
    return buildAddress(addresses.getLoadingBgUrl, [ClientConfig.loadingBgName || 'default']);
  }

  /** Empty when this build shows none. */
  static getLogoUrl(): string {
    return ClientConfig.logoName && buildAddress(addresses.getLogoUrl, [ClientConfig.logoName]);
  }

  static getLoginTopUrl(): string {
    return ClientConfig.loginTopName && buildAddress(addresses.getLoginTopUrl, [ClientConfig.loginTopName]);
  }

  static getISBNUrl(): string {
    return ClientConfig.isbn ? buildAddress(addresses.getISBNUrl, [ClientConfig.isbn]) : '';
  }

  /** The ground of fights that have none of their own. */
  static getFormationUrl(): string {
    return AssetsUtil.getBackGround('fight_default');
  }

  static getMapThumbUrl(map: Value): string {
    return buildAddress(addresses.getMapThumbUrl, [map]);
  }

  /** The clip of one action. Directions count clockwise from 1, upwards; 6 to 8 are 4 to 2 mirrored by who draws them. */
  static getRoleUrl(url: Value, action: Value, direction: number): string {
    return buildAddress(addresses.getRoleUrl, [url, action, direction > 5 ? 10 - direction : direction]);
  }

  static override getWeaponUrl(icon: Value): string {
    return buildAddress(addresses.getWeaponUrl, [icon || 'default']);
  }

  /** Loads behind everything that a screen waits for. The second value is a callback or the kind "skeleton". */
  static preLoad(url: string | string[], handler: Callback | ResType = null, pool = AssetsUtil.commonPool): void {
    const urls = Array.isArray(url) ? url : [url];
    if (typeof handler === 'string') AssetsUtil.inTime(() => AssetsUtil.loadAhead(urls, pool, null, handler));
    else if (handler) AssetsUtil.loadAhead(urls, pool, handler);
    else AssetsUtil.inTime(() => AssetsUtil.loadAhead(urls, pool));
  }

  /** Takes a file's name or its address. With an owner the picture stays as long as that one does. */
  static preLoadUIBg(url: string, owner?: Sprite): void {
    const address = url.startsWith('ui/') ? url : AssetsUtil.getUIBgUrl(url);
    if (owner) AssetsUtil.bgPool.putItem(address, owner);
    AssetsUtil.preLoad(address, null, AssetsUtil.bgPool);
  }

  static preLoadEffect(key: string): void {
    AssetsUtil.inTime(() => loader.storeAhead([AssetsUtil.getEffectUrl(key)]));
  }

  /** The figure of a scene's point or of a role, as it stands there. */
  static preLoadRole(point: { bodyAssets?: number; assets?: number; action?: string; dir?: number }): void {
    AssetsUtil.preLoadFigure(
      point.bodyAssets || point.assets || 0,
      [point.action || 'stand'],
      point.dir || USUAL_DIRECTION,
    );
  }

  static preLoadRoleAssets(url: string, action: string, view?: Sprite): void {
    // A thief only stands.
    const actions = GameConfig.getRoleTemplate(url)?.actionMap;
    if (actions && !actions[action]) return;
    const address = AssetsUtil.getRoleUrl(url, action, USUAL_DIRECTION);
    if (view) AssetsUtil.rolePool.putItem(address, view);
    AssetsUtil.preLoad(address, null, AssetsUtil.rolePool);
  }

  static preLoadScene(sceneId: number): void {
    const scene = GameConfig.getPveSceneTemplate(sceneId);
    if (scene) AssetsUtil.preLoad(AssetsUtil.getMapThumbUrl(scene.map || sceneId), null, AssetsUtil.thumbMapPool);
  }

  static preLoadPvePoint(pointId: number): void {
    const point = GameConfig.getPvePointTemplate(pointId);
    if (point) AssetsUtil.preLoadRole(point);
  }

  /** The file of a figure: that of its joints, or its picture. */
  static getPersonUrl(assetsId: Value): string {
    const assets = GameConfig.getAssetsTemplate(Number(assetsId));
    if (assets?.bones) return AssetsUtil.getRoleBonesUrl(assets.url);
    return assetsId ? AssetsUtil.getBodyUrl(assetsId) : '';
  }

  /** What must be here when a fight begins. */
  static getFightResources(record: FightSides & { getBackground(): string }): string[] {
    const figures = [record.attacker, record.defender].flatMap(({ warriorList, side }) =>
      warriorList.flatMap(({ bodyAssets }) => AssetsUtil.getFigureUrls(bodyAssets, FIRST_ACTIONS, side)),
    );
    return [
      ...new Set([...FIGHT_FOLDERS, ...Object.values(FightConstants.HP_ART), record.getBackground(), ...figures]),
    ];
  }

  /** `side`: 8 the player's, 4 the other one. */
  static preLoadFightFormation(formation: { warriorList: readonly { bodyAssets: number }[] }, side: number): void {
    for (const { bodyAssets } of formation.warriorList) {
      AssetsUtil.preLoadFigure(bodyAssets, FIGHT_ACTIONS, side);
    }
  }

  static preLoadAirWarPoint(pointId: number): void {
    const bg = GameConfig.getAirwarPointTemplate(pointId)?.bg;
    if (bg) AssetsUtil.preLoad(AssetsUtil.getBackGround(bg), null, AssetsUtil.bgPool);
  }

  /** Whoever gives the quest and takes it back. */
  static preLoadQuest(questId: number): void {
    const quest = GameConfig.getQuestsTemplate(questId);
    for (const npc of quest ? [quest.acceptNpc, quest.handNpc] : []) if (npc > 0) AssetsUtil.preLoadPvePoint(npc);
  }

  static preLoadAgreementRes(): void {
    AssetsUtil.loadPages(AssetsUtil.getAgreementUrl, ClientConfig.agreementImageCount);
  }

  static preLoadPrivacyRes(): void {
    AssetsUtil.loadPages(AssetsUtil.getPrivacyUrl, ClientConfig.privacyImageCount);
  }

  /** Loads what has waited for the player's data; what comes later is loaded at once. */
  static checkPreLoadingList(): void {
    const { waiting } = AssetsUtil;
    AssetsUtil.waiting = null;
    for (const start of waiting ?? []) start();
  }

  /** Loads what waits now. */
  static preLoadAll(): void {
    for (const start of AssetsUtil.waiting?.splice(0) ?? []) start();
  }

  private static inTime(start: () => void): void {
    if (AssetsUtil.waiting) AssetsUtil.waiting.push(start);
    else start();
  }

  private static loadPages(address: (loginType: string, page: number) => string, count: number): void {
    const urls = Array.from({ length: count }, (_, i) => address(ClientConfig.loginType, i + 1));
    AssetsUtil.loadAhead(urls, AssetsUtil.commonPool);
  }

  private static preLoadFigure(assets: number, actions: string[], direction = USUAL_DIRECTION): void {
    const urls = AssetsUtil.getFigureUrls(assets, actions, direction);
    AssetsUtil.inTime(() => loader.storeAhead(urls));
  }

  /** The clips of a figure's actions. */
  static getFigureUrls(assets: number, actions: string[], direction: number): string[] {
    const template = GameConfig.getAssetsTemplate(assets);
    return template ? actions.map((action) => AssetsUtil.getRoleUrl(template.url, action, direction)) : [];
  }

  private static loadAhead(urls: string[], pool: AssetsPool, done: Callback = null, type?: ResType): void {
    const until = clock.now + KEPT_AHEAD_MS;
    const keeper = {
      get destroyed() {
        return clock.now > until;
      },
    };
    for (const url of urls) pool.putItem(url, keeper);
    loader.load(urls, done, null, type, 4);
  }
}
