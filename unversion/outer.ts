// The app's entry page. It lives as long as the app: waits for the shell, makes the game frame, passes pause and
// resume on to it, and keeps what must survive a reload of the frame.
import type { Edition } from './edition';
import type { SafeArea } from './shell';

type ReloadData = Record<string, unknown> | null;

export interface OuterPage {
  getSafeArea(): SafeArea | null;
  getSdk(): Window['sdkBridge'];
  setReloadVersionGameData(data: ReloadData): void;
  getReloadVersionGameData(): ReloadData;
  getFixedFontOffset(): number | null;
  /** Android: the whole page starts again. */
  doSdkLogout?(): void;
  /** iOS: the frame was reloaded after a logout. */
  setReload?(flag: boolean): void;
  isReload?(): boolean;
}

const edition: Edition = window.edition;
const isIos = edition.name === 'ios';

let safeArea: SafeArea | null = null;
let reloadVersionGameData: ReloadData = null;
let reloaded = false;
let frameWidth = 0;
let frameHeight = 0;
let padding = 0;

const page: OuterPage = {
  getSafeArea: () => safeArea,
  getSdk: () => window.sdkBridge,
  setReloadVersionGameData: (data) => {
    reloadVersionGameData = data;
  },
  getReloadVersionGameData: () => reloadVersionGameData,
  getFixedFontOffset: () => (isIos ? null : 3),
};
if (isIos) {
  page.setReload = (flag) => {
    reloaded = flag;
  };
  page.isReload = () => reloaded;
} else {
  page.doSdkLogout = () => {
    reloadVersionGameData = null;
    location.reload();
  };
}
Object.assign(window, page);

function forward(name: 'onPause' | 'onResume' | 'onBack') {
  try {
    const frame = document.getElementById('gameFrame') as HTMLIFrameElement | null;
    (frame?.contentWindow as any)?.[name]();
  } catch {
    // The frame may not have got that far.
  }
}

function clientSize() {
  const { clientWidth, clientHeight } = document.documentElement;
  return { width: clientWidth, height: clientHeight - padding };
}

function onSafeArea(area: SafeArea) {
  safeArea = area;
  if (!isIos) window.StatusBar?.hide();
  document.addEventListener('pause', () => forward('onPause'));
  document.addEventListener('resume', () => forward('onResume'));
  document.addEventListener('backbutton', () => forward('onBack'));

  if (isIos) {
    const { paddingTop, paddingBottom } = getComputedStyle(document.body);
    padding = (Number.parseInt(paddingTop, 10) || 0) + (Number.parseInt(paddingBottom, 10) || 0);
  }
  const { width, height } = clientSize();
  frameWidth = width;
  frameHeight = height;
  const frame = document.createElement('iframe');
  frame.id = 'gameFrame';
  frame.name = 'gameFrame';
  frame.src = `unversion/index_game_${edition.name}.html${location.search}`;
  frame.style.cssText = 'border:0;display:block;overflow:hidden';
  frame.scrolling = 'no';
  frame.style.width = `${width}px`;
  frame.style.height = `${height}px`;
  const holder = document.getElementById('gameDiv');
  if (holder) holder.style.cssText += `;width:${width}px;height:${height}px`;
  (holder ?? document.body).appendChild(frame);

  window.addEventListener('resize', () => {
    const now = clientSize();
    // A change of one pixel is rounding, not a new size.
    if (Math.abs(now.width - frameWidth) > 1) {
      frameWidth = now.width;
      frame.style.width = `${frameWidth}px`;
    }
    if (Math.abs(now.height - frameHeight) > 1) {
      frameHeight = now.height;
      frame.style.height = `${frameHeight}px`;
    }
  });
}

if (!window.sdkBridge) {
  console.error('There is no window.sdkBridge: shell.js is missing beside this page, or does not set it');
  alert('遊戲安裝不完整，請重新安裝！');
}
document.addEventListener('deviceready', () => window.sdkBridge?.getSafeArea(onSafeArea), { once: true });
