import type { Answer, Failure, SafeArea, SdkBridge } from '../../unversion/shell';
import { refill } from './make';
import { type Platform, platforms } from './platforms';

/** How an operation of the publisher's SDK ends. */
export type Mode = 'ok' | 'fail' | 'silent';

export const sdkOperations = [
  'getSafeArea',
  'sdkLogin',
  'sdkLogout',
  'sdkPay',
  'roleInfoUpdate',
  'createRole',
  'showAgreement',
  'share',
  'showAd',
] as const;

export type SdkOperation = (typeof sdkOperations)[number];

/** Parts of the shell that some phones lack. */
export const shellParts = ['deviceready', 'StatusBar', 'splashscreen', 'pause', 'platform'] as const;

export type ShellPart = (typeof shellParts)[number];

interface Choice {
  label: string;
  run(): void;
}

/** The test card, with the digest of its password "test" in reverse order. */
const CARD = { name: '8888', password: '751ec45015a704a39dc403001c963e97' };

export interface PhoneOptions {
  /** "android", "ios", or the login type of any other channel, which shows the pages of the first. */
  edition: string;
  account: string;
  /** The number of a small game that stands before the login. */
  game: string | null;
  /** A line for the console. */
  log(line: string): void;
  /** Signs the account in with the publisher's stand-in. */
  signIn(account: string): Promise<string>;
  /** Tells the world that an order was paid; the answer is shown when it went wrong. */
  paid(orderId: string): Promise<void>;
  /** A switch of the operator's console. */
  press(group: string, name: string): Promise<string>;
}

const VIDEO = '發行商的影片播放中……';
const SHEET_TITLE: Record<string, string> = {
  agreement: '用戶協議與隱私政策\n\n這裡是發行商的頁面。',
  closed: '遊戲已關閉',
};

/** Plays the phone around the game: its shell's events and the publisher's SDK. */
export class Phone {
  readonly modes = Object.fromEntries(sdkOperations.map((name) => [name, 'ok'])) as Record<SdkOperation, Mode>;
  readonly missing = new Set<ShellPart>();
  /** What the game has told the SDK. */
  readonly calls: { name: SdkOperation; data: string }[] = [];
  safeArea: SafeArea = { safeTop: 0, safeBottom: 0 };

  /** Null for an app. */
  readonly platform: Platform | null = null;

  private page: Window | null = null;
  private hasVideos = false;
  private loggedOut: (() => void) | null = null;

  constructor(
    private readonly frame: HTMLIFrameElement,
    private readonly splash: HTMLElement,
    private readonly sheet: HTMLElement,
    private readonly options: PhoneOptions,
  ) {
    document.addEventListener('visibilitychange', () => this.raise(document.hidden ? 'pause' : 'resume'));
    if (!Object.hasOwn(platforms, options.edition)) return;
    this.platform = platforms[options.edition]({
      ...options,
      ask: (text, choices) => this.ask(text, choices),
      leave: (meanwhile) => {
        this.raise('pause');
        meanwhile().finally(() => this.raise('resume'));
      },
    });
  }

  open() {
    this.splash.hidden = false;
    this.sheet.hidden = true;
    this.frame.src = `/app/index_${this.options.edition === 'ios' ? 'ios' : 'android'}.html`;
  }

  /** Called by the app's page before its own script runs. */
  attach(page: Window) {
    this.page = page;
    this.loggedOut = null;
    page.sdkBridge = this.bridge();
    if (!this.missing.has('StatusBar')) {
      page.StatusBar = { hide: () => this.options.log('狀態列已隱藏'), show: () => this.options.log('狀態列已顯示') };
    }
    this.splash.hidden = this.missing.has('splashscreen');
    if (!this.missing.has('splashscreen')) page.navigator.splashscreen = this.splashscreen;
    page.addEventListener('load', () => {
      if (!this.missing.has('deviceready')) this.raise('deviceready');
    });
  }

  /** Called by each start page once it has its settings. */
  addPlatform(page: Window & typeof globalThis) {
    const { edition, game } = this.options;
    if (game) Object.assign(page.edition, { smallGame: Number(game), smallGameForAll: true });
    if (edition !== 'android' && edition !== 'ios') page.edition.loginType = edition;
    if (!this.platform) return;
    Object.assign(page.edition, this.platform.settings);
    const globals = this.platform.globals(page);
    Object.assign(page, globals);
    if (!this.missing.has('platform')) return;
    // As an old version of it, which has none of the functions yet.
    for (const [name, offered] of Object.entries(globals)) {
      if (typeof offered === 'object') Object.assign(page, { [name]: {} });
    }
  }

  /** An event of the phone's shell. */
  raise(name: 'deviceready' | 'pause' | 'resume' | 'backbutton') {
    if ((name === 'pause' || name === 'resume') && this.missing.has('pause')) return;
    this.page?.document.dispatchEvent(new Event(name));
  }

  /** The player logs out of the publisher's account. */
  logOut() {
    this.options.log(this.loggedOut ? 'SDK 登出' : '遊戲還沒有登記登出');
    this.loggedOut?.();
  }

  /** Few publishers have videos. Without them the game plays its own. */
  offerVideos(offers: boolean) {
    this.hasVideos = offers;
    if (this.page?.sdkBridge) this.page.sdkBridge.showAd = this.showAd;
  }

  private get showAd(): SdkBridge['showAd'] {
    if (!this.hasVideos) return undefined;
    return (gift, done, failed) =>
      this.answer(
        'showAd',
        gift,
        () =>
          this.ask(VIDEO, [
            { label: '看完', run: () => done('{}') },
            { label: '關閉', run: () => failed('影片沒有看完') },
          ]),
        failed,
      );
  }

  private readonly splashscreen = {
    show: () => {
      this.splash.hidden = false;
    },
    hide: () => {
      this.splash.hidden = true;
    },
  };

  private bridge(): SdkBridge {
    const { edition, account, signIn, log } = this.options;
    return {
      getSafeArea: (done) => this.answer('getSafeArea', '', () => done(this.safeArea)),
      sdkLogin: (done, failed) =>
        this.answer(
          'sdkLogin',
          '',
          async () => {
            const token = await signIn(account);
            const user =
              edition === 'ios'
                ? { uid: account, token }
                : { userId: account, appVersion: '1.0.1', access_token: token, countryCode: 'TW' };
            done(JSON.stringify(user));
          },
          failed,
        ),
      sdkLogout: (loggedOut, failed) =>
        this.answer(
          'sdkLogout',
          '',
          () => {
            this.loggedOut = loggedOut;
          },
          failed,
        ),
      sdkPay: (order, done, failed) => this.answer('sdkPay', order, () => this.askToPay(order, done, failed), failed),
      roleInfoUpdate: (role, done, failed) => this.answer('roleInfoUpdate', role, () => done?.('{}'), failed),
      createRole: (role, done, failed) => this.answer('createRole', role, () => done?.('{}'), failed),
      showAgreement: (done, failed) =>
        this.answer(
          'showAgreement',
          '',
          () => this.ask(SHEET_TITLE.agreement, [{ label: '關閉', run: () => done?.('{}') }]),
          failed,
        ),
      share: (data, done, failed) => this.answer('share', data, () => done('{}'), failed),
      showAd: this.showAd,
      track: (event, data) => log(`SDK track ${event} ${data}`),
      exitApp: () => this.ask(SHEET_TITLE.closed, [{ label: '重新打開', run: () => this.open() }]),
    };
  }

  /** The publisher's window of a payment. */
  private askToPay(order: string, done: Answer | null, failed: Failure) {
    const { payInfo, accountName, password, ...plain } = JSON.parse(order);
    const { orderId, productName, count, amount } = payInfo ?? plain;
    if (payInfo) {
      if (accountName === CARD.name && password === CARD.password) this.options.paid(String(orderId));
      else this.options.press('payRO', '卡號或密碼錯誤');
      return;
    }
    const pay = () =>
      this.options.paid(String(orderId)).then(
        () => done?.('{}'),
        (fault) => failed(fault.message),
      );
    this.ask(`${productName} × ${count}\n\nNT$ ${amount}`, [
      { label: '付款', run: pay },
      { label: '取消', run: () => failed('已取消付款') },
      { label: '失敗', run: () => failed('付款失敗') },
    ]);
  }

  private answer(name: SdkOperation, data: string, succeed: () => unknown, failed?: Failure | Answer | null) {
    const mode = this.modes[name];
    this.calls.push({ name, data });
    // What is paid for is nobody's business who reads the log.
    this.options.log(`SDK ${name} ${name === 'sdkPay' ? '' : data}${mode === 'ok' ? '' : ` → ${mode}`}`);
    // Like a real bridge, it never answers before the call has returned.
    if (mode === 'ok') setTimeout(succeed);
    else if (mode === 'fail') setTimeout(() => failed?.(`${name} 失敗`));
  }

  private ask(text: string, choices: Choice[]) {
    const card = document.createElement('div');
    card.className = 'card';
    card.append(text, document.createElement('hr'));
    const row = document.createElement('div');
    row.className = 'row';
    for (const { label, run } of choices) {
      const button = document.createElement('button');
      button.textContent = label;
      button.onclick = () => {
        this.sheet.hidden = true;
        run();
      };
      row.append(button);
    }
    card.append(row);
    refill(this.sheet, card);
    this.sheet.hidden = false;
  }
}
