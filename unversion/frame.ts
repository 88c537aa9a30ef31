// The game frame: logs in through the publisher's SDK, asks the operator which version to play, loads the two
// scripts, fills the client's settings and starts the game.
import { AccessLog, logAddress } from './access-log';
import { findFault, isFolderName } from './addresses';
import { addMissingBuiltIns } from './built-ins';
import type { Edition } from './edition';
import { type EntryData, inVersion, readEntry } from './entry';
import { drawLoadingPicture } from './loading-picture';
import type { OuterPage } from './outer';
import { noOuterPage, readRecordData } from './replay';
import type { AndroidUser, IosUser } from './shell';

const NETWORK_LOST = '網路連接失敗，請確認您的網路環境\n良好後再重新連接！';
const VERSION_GONE = '遊戲版本已更新，請退出遊戲重新登入';
const NOT_READY = '遊戲暫時無法開啟，請稍後再試！';

const RETRY_AFTER = 3000;
const RETRY_WITHIN = 60_000;
const ANSWER_WITHIN = 15_000;
const SCRIPT_WITHIN = 60_000;

/** What every screen is made of, the first one too. */
const KIT = 'ui/kit.json';

const zemFrameworkLoaded = 1;
const zemGameLoaded = 2;

addMissingBuiltIns(window);

const edition: Edition = window.edition;
const isIos = edition.name === 'ios';
/** A link to a fight leads straight to this page. */
const outer = window.parent === window ? noOuterPage : (window.parent as unknown as OuterPage & Window);
const recordData = readRecordData(location.search);
const game = window as any;

/** What goes along when this page starts anew, beside what the game gives with it. */
interface KeptData extends Record<string, unknown> {
  __sdkUserInfo?: AndroidUser & IosUser;
  /** The version that the player's server runs. Without it, the one of the entry data is loaded. */
  __version?: string;
  __refusals?: number;
}

let sdkUserInfo = {} as AndroidUser & IosUser;
let zemUserInfo = {} as EntryData;
/** The login shows it again. */
let loadingPicture: HTMLImageElement | null = null;
let reloadGameData: KeptData | null = null;
/** How often in a row the operator has had no game for the player. */
let refusals = 0;
let isLeaving = false;
let splashShows = true;
let zemLoadingFlag = zemFrameworkLoaded | zemGameLoaded;
const log = new AccessLog();

/** Nobody reads what lies below the phone's splash screen. */
function tell(message: string) {
  splashScreen(false);
  alert(message);
}

/** Tells the player what failed, mostly the network, and runs the step again once he has read it. */
function retry(step: () => void, startedAt: number, message = NETWORK_LOST, pause = RETRY_AFTER) {
  tell(message);
  // The phone's clock may have been set back meanwhile, as when the network is here again.
  setTimeout(step, Math.min(pause, Math.max(0, startedAt + pause - Date.now())));
}

/** As `retry`, for what only the operator can mend: he gets more time with each try. */
function retryLater(step: () => void, startedAt: number, message = NOT_READY) {
  retry(step, startedAt, message, Math.min(RETRY_WITHIN, RETRY_AFTER * 2 ** refusals++));
}

/** The entry data are asked for again, since they tell where the present files are. The SDK's login is kept. */
function startAnew(data: KeptData | null) {
  outer.setReloadVersionGameData({ ...data, __sdkUserInfo: sdkUserInfo, __refusals: refusals });
  outer.setReload?.(true);
  location.reload();
}

function sdkLogin() {
  const startedAt = Date.now();
  const signedIn = (answer: string) => {
    try {
      const info = JSON.parse(answer);
      if (!info || typeof info !== 'object') throw new Error('no record');
      sdkUserInfo = info;
    } catch {
      retry(sdkLogin, startedAt);
      return;
    }
    askEntryData();
  };
  // Whoever has closed the publisher's window would stand before the picture for ever.
  outer.getSdk()?.sdkLogin(signedIn, (message) => retry(sdkLogin, startedAt, message));
}

function entryAddress(time: number): string {
  if (recordData) return `${edition.REPLAY_ENTRY_URL}?time=${time}`;
  const uid = isIos ? sdkUserInfo.uid : sdkUserInfo.userId;
  const appVersion = isIos ? edition.appVersion : sdkUserInfo.appVersion;
  const values: [string, unknown][] = [
    ['time', time],
    ['uid', uid],
    ['appVersion', appVersion],
  ];
  const query = [...values, ...Object.entries(sdkUserInfo)]
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');
  return `${edition.LOGIN_URL}?${query}`;
}

function askEntryData() {
  const startedAt = Date.now();
  const request = new XMLHttpRequest();
  request.open('GET', entryAddress(startedAt));
  request.timeout = ANSWER_WITHIN;
  request.onloadend = () => {
    const { status, responseText, responseURL } = request;
    if (!status) return retry(askEntryData, startedAt);
    const entry = readEntry(responseText);
    if (status === 200 && entry && typeof entry === 'object') {
      zemUserInfo = inVersion(entry, reloadGameData?.__version);
      if (edition.DEBUG_ASSETS_URL) zemUserInfo.assets = edition.DEBUG_ASSETS_URL;
      return loadZem();
    }
    // Another login may end what keeps him out. One that was kept may just have grown old.
    if (sdkUserInfo === reloadGameData?.__sdkUserInfo) return sdkLogin();
    const step = recordData ? askEntryData : sdkLogin;
    if (typeof entry === 'string') return retryLater(step, startedAt, entry);
    console.error(`No entry data: ${responseURL.replace(/\?.*/s, '')} has answered ${status}`);
    retryLater(step, startedAt);
  };
  request.send();
}

function loadZem() {
  const { version, libversion, integrity } = zemUserInfo;
  const fault = findFault(zemUserInfo, location.origin);
  if (fault) {
    console.error(`The entry data can't be used: ${fault}`);
    return retryLater(askEntryData, Date.now());
  }
  loadScript(libversion, 'unversion/framework.js', zemFrameworkLoaded, integrity?.framework);
  loadScript(version, `${version}/zem.max.js`, zemGameLoaded, integrity?.game);
}

function loadScript(version: string, path: string, bit: number, digest?: string) {
  const { assets, timeVer } = zemUserInfo;
  const shipped = Object.hasOwn(edition.nativeAssetsVersionMap, version);
  const src = shipped ? `../${path}` : `${assets}${path}?${encodeURIComponent(timeVer ?? '')}`;
  const startedAt = Date.now();
  const again = () => retry(() => loadScript(version, path, bit, digest), startedAt);
  loadZemScript(
    src,
    () => {
      if (!(zemLoadingFlag & bit)) return;
      if (!game[bit === zemFrameworkLoaded ? 'zemEngine' : 'zemVersion']) return findOut(src);
      // Bits are only ever cleared, so that a script that reports twice does no harm.
      zemLoadingFlag &= ~bit;
      if (bit === zemFrameworkLoaded) loadKit();
      if (!zemLoadingFlag) startGame();
    },
    () => findOut(src, again, digest),
    shipped ? undefined : digest,
  );
}

/** A browser doesn't say why it has run no script: for want of a network, or since a server sends something else in its place. */
function findOut(src: string, again?: () => void, digest?: string) {
  const request = new XMLHttpRequest();
  request.open('HEAD', src);
  request.timeout = ANSWER_WITHIN;
  request.onloadend = () => {
    const { status } = request;
    const type = request.getResponseHeader('content-type');
    // What is there was cut off on its way. With a digest it may as well be another script.
    const isThere = status === 200 && /javascript/.test(type ?? '') && !digest;
    if (again && (!status || isThere)) return again();
    console.error(`${src} is no script of the game: the server has answered ${status} with ${type}`);
    leaveVersion();
  };
  request.send();
}

/** The version is of no use. What there is instead only the operator knows, and it needs a page that has run nothing of this one. */
function leaveVersion() {
  // Both of its scripts may be.
  if (isLeaving) return;
  isLeaving = true;
  const { __version, ...data } = reloadGameData ?? {};
  // A server may run one that isn't there yet. That is for the game to tell, in the version of the entry data.
  if (__version) return startAnew(data);
  retryLater(async () => {
    await Promise.race([renewFiles(), new Promise((done) => setTimeout(done, ANSWER_WITHIN))]);
    startAnew(data);
  }, Date.now());
}

/** The phone keeps files for good, also an old one that the operator hadn't replaced yet when he named its new address. */
async function renewFiles() {
  const addresses = performance.getEntriesByType('resource').map(({ name }) => name);
  const renew = (address: string) => fetch(address, { cache: 'reload', mode: 'no-cors' }).then((file) => file.blob());
  await Promise.all(
    addresses.filter((name) => name.startsWith(zemUserInfo.assets)).map((name) => renew(name).catch(() => {})),
  );
}

function loadZemScript(src: string, callback: () => void, failed: () => void, digest?: string) {
  const script = document.createElement('script') as HTMLScriptElement & { readyState?: string };
  // A script can't be called back, and one that came late would run beside its second copy: start the page anew.
  const patience = setTimeout(() => {
    tell(NETWORK_LOST);
    startAnew(reloadGameData);
  }, SCRIPT_WITHIN);
  const done = () => {
    clearTimeout(patience);
    callback();
  };
  script.charset = 'UTF-8';
  if (digest) {
    script.crossOrigin = 'anonymous';
    script.integrity = digest;
  }
  script.onload = done;
  (script as any).onreadystatechange = () => script.readyState === 'loaded' && done();
  script.onerror = () => {
    clearTimeout(patience);
    script.remove();
    failed();
  };
  script.src = src;
  document.head.appendChild(script);
}

/** The engine is the smaller script, so it comes first. This keeps the line busy while the phone reads the game's. */
function loadKit() {
  const { loader } = game.zemEngine;
  loader.configure(zemUserInfo.assets, encodeURIComponent(zemUserInfo.timeVer ?? ''));
  loader.load(KIT);
  // The card takes no picture that was opened as a file.
  if (loadingPicture && location.protocol !== 'file:') loader.bringPicture?.('login/bg/default.jpg', loadingPicture);
}

async function startGame() {
  refusals = 0;
  const { ClientConfig, instance } = game.zem;
  const { NOTICE_LIST_URL, QUERY_LOGIN_NAME, SERVER_LIST_URL, GET_IP_URL, nativeAssetsVersionMap } = edition;
  Object.assign(ClientConfig, {
    timesign: zemUserInfo.timeVer,
    libversion: zemUserInfo.libversion,
    // What the script says of itself: a folder may hold another one than its name tells.
    version: game.zemVersion,
    assets: zemUserInfo.assets,
    platform_id: zemUserInfo.platform_id,
    nativeAssetsVersionMap,
    debug: false,
    APP_ID: edition.appId,
    debugPlatform: !!edition.debugPlatform,
    gmPath: edition.GM_URL ?? '',
    serviceUrl: edition.SERVICE_URL ?? '',
    miniProgramId: edition.miniProgramId ?? '',
    addHomeUrl: edition.ADD_HOME_URL ?? '',
    showKefu: !!edition.SERVICE_URL,
    bank: !!edition.bank,
    recordData,
    domains: edition.domains,
    ssl: edition.ssl ?? true,
    signature: true,
    agreementImageCount: edition.agreementPages ?? 0,
    privacyImageCount: edition.privacyPages ?? 0,
    newUidSelectServer: !!edition.newUidSelectServer,
    banInput: !!edition.banInput,
    wxgameConfig: edition.textFix ? { textFix: edition.textFix } : null,
    sdkNotice: edition.notice ?? null,
    smallGameId: edition.smallGame ?? 0,
    loginShowSmallGame: !!edition.smallGameForAll,
    host: edition.host ?? '',
    port: edition.port ?? 0,
    sslPort: edition.port ?? 0,
    GET_IP_URL,
    NOTICE_LIST_URL,
    QUERY_LOGIN_NAME,
    SERVER_LIST_URL,
    ...(isIos ? iosConfig() : androidConfig()),
  });
  if (edition.loginType) ClientConfig.loginType = edition.loginType;
  if (edition.showAgree !== undefined) ClientConfig.SHOW_AGREE = edition.showAgree;
  const area = outer.getSafeArea();
  if (area) {
    ClientConfig.safeTop = area.safeTop || 0;
    ClientConfig.safeBottom = area.safeBottom || 0;
  }
  if (await game.zemEngine.openStage(document.body, area ?? {})) return instance.start();
  splashScreen(false);
  window.tellUnplayable();
}

const androidConfig = () => ({
  locale: 'zh_TW',
  loginType: 'kvt_android',
  worker: false,
  isbn: null,
  SHOW_AGREE: false,
  uid: sdkUserInfo.userId,
  extra: {
    openTime: zemUserInfo.openTime,
    faceBookLink: zemUserInfo.openLink,
    switchUserBtn: '1',
    signInFaceBook: zemUserInfo.signInFaceBook,
    signInDiscord: zemUserInfo.signInDiscord,
  },
  userInfo: {
    token: sdkUserInfo.access_token,
    uid: sdkUserInfo.userId,
    pf: edition.loginType ?? 'kvt_android',
    countryCode: sdkUserInfo.countryCode,
    appId: edition.appId,
  },
});

const iosConfig = () => ({
  locale: 'zh_CN',
  loginType: 'zk_ios',
  isbn: 'default',
  logoName: '',
  loginTopName: '',
  loadingBgName: 'zkad',
  loginName: 'zkad',
  uid: sdkUserInfo.uid,
  extra: { switchUserBtn: '1' },
  userInfo: { token: sdkUserInfo.token, uid: sdkUserInfo.uid, pf: 'zk', appId: edition.appId, gid: edition.gameId },
});

function loginVelantra() {
  reloadGameData = outer.getReloadVersionGameData();
  outer.setReloadVersionGameData(null);
  refusals = reloadGameData?.__refusals ?? 0;
  // Who only watches a fight signs in nowhere.
  if (recordData) return askEntryData();
  // The frame is new: the SDK must reach this one when the player logs out.
  outer.getSdk()?.sdkLogout(isIos ? doLogout : () => outer.doSdkLogout?.(), tell);
  if (!reloadGameData?.__sdkUserInfo) return sdkLogin();
  sdkUserInfo = reloadGameData.__sdkUserInfo;
  askEntryData();
}

function doLogout() {
  if (!isIos) return outer.doSdkLogout?.();
  outer.setReload?.(true);
  location.reload();
}

function reloadGameVersion(version: string, data: Record<string, unknown>) {
  if (!isFolderName(version)) return tell(VERSION_GONE);
  startAnew({ ...data, __version: version });
}

function splashScreen(show: boolean) {
  if (show === splashShows) return;
  splashShows = show;
  try {
    const screen = outer.navigator.splashscreen;
    if (show) screen?.show();
    else screen?.hide();
  } catch {
    // Not every shell has one.
  }
}

/** What the outer page, the SDK and the game call on this page. */
const page = {
  onPause() {
    if (zemLoadingFlag) return;
    game.zemEngine.clock.stop();
    game.zem.instance.pause();
  },
  onResume() {
    if (zemLoadingFlag) return;
    game.zemEngine.clock.start();
    game.zem.instance.resume();
  },
  /** The phone's back key closes the topmost window. */
  onBack() {
    if (!zemLoadingFlag) game.zemEngine.Stage.root.event('escape');
  },
  sdkPay(data: unknown, done?: () => void, failed?: () => void) {
    const fail = (message: string) => {
      failed?.();
      tell(message);
    };
    outer.getSdk()?.sdkPay(JSON.stringify(data), () => done?.(), fail);
  },
  sdkRoleInfo: (data: unknown) => outer.getSdk()?.roleInfoUpdate(JSON.stringify(data), null, tell),
  createRole: (data: unknown) => outer.getSdk()?.createRole(JSON.stringify(data), null, tell),
  sdkAgreeMent: () => outer.getSdk()?.showAgreement(null, null),
  sdkPrivacy: () => outer.getSdk()?.showAgreement(null, null),
  sdkLogout() {},
  doLogout,
  reloadGameVersion,
  getReloadGameVersion() {
    const data = reloadGameData;
    reloadGameData = null;
    return data;
  },
  hideNativeLoading: () => splashScreen(false),
  showNativeLoading: () => splashScreen(true),
  hideImg() {
    const canvas = document.getElementById('velantraLoadingCanvas');
    if (canvas) canvas.style.visibility = 'collapse';
  },
  getSdk: () => outer.getSdk(),
  sdkError: tell,
  postAccessLog(type: string, data: unknown = '', sid: unknown = '') {
    const config = game.zem?.ClientConfig;
    if (!config) return;
    const sysinfo = new URLSearchParams(location.search).get('sysinfo') ?? '';
    log.post(
      logAddress(edition.LOG_URL, { sysinfo, type, data: String(data), sid: String(sid), uid: config.uid ?? '' }),
    );
  },
};
Object.assign(window, page);
export type GamePage = typeof page;

window.addEventListener('load', () => {
  if (window.isTooOld) return;
  if (!isIos || outer.isReload?.()) loadingPicture = drawLoadingPicture('default.jpg');
  loginVelantra();
});
