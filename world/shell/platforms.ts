// Stand-ins for what mini-game platforms put into the game's page.

/** What a platform gets of the phone that it runs on. */
export interface Host {
  log(line: string): void;
  /** Lets the player choose on a page of the platform. */
  ask(text: string, choices: { label: string; run(): void }[]): void;
  /** The player leaves the game for a moment, and comes back. */
  leave(meanwhile: () => Promise<unknown>): void;
  /** A switch of the operator's console. */
  press(group: string, name: string): Promise<string>;
}

export interface Platform {
  /** Globals of the game's page. */
  globals(page: Window & typeof globalThis): object;
  /** What the player can do on the platform, outside of the game. */
  actions: Record<string, () => void>;
}

interface Outcomes {
  success(result: object): void;
  fail(reason: object): void;
}

function wechat({ log, ask }: Host): Platform {
  const consent = (text: string, { success, fail }: Outcomes, result = {}) =>
    ask(text, [
      { label: '同意', run: () => success(result) },
      { label: '拒絕', run: () => fail({ errMsg: 'denied' }) },
    ]);
  return {
    globals: (page) => ({
      wx: {
        requirePrivacyAuthorize: (outcomes: Outcomes) => consent('用戶隱私保護提示', outcomes),
        getUserProfile: (options: Outcomes & { desc: string }) =>
          consent(`獲取你的暱稱與頭像\n\n${options.desc}`, options, { userInfo: { nickName: '過客' } }),
      },
      // The game speaks to the operator's agent here, whose address ends with the port to pass everything on to.
      WebSocket: class extends page.WebSocket {
        constructor(url: string) {
          super(`ws://${location.hostname}:${url.match(/\d+$/)}`);
          log(`wx 連線 ${url}`);
        }
      },
    }),
    actions: {},
  };
}

function baidu({ log }: Host): Platform {
  let share: (() => object) | null = null;
  return {
    globals: () => ({
      swan: {
        onShareAppMessage(answer: () => object) {
          share = answer;
        },
      },
    }),
    actions: { 從平台選單分享: () => log(`swan 分享 ${JSON.stringify(share?.() ?? {})}`) },
  };
}

function alipay({ log, leave, press }: Host): Platform {
  let chInfo = '';
  return {
    globals: () => ({ my: { getEnterOptionsSync: () => ({ query: { chInfo } }) } }),
    actions: {
      加到首頁: () => leave(async () => log(`加到首頁：${await press('aliGameRO', '加到首頁')}`)),
      從遊戲中心進入: () =>
        leave(async () => {
          chInfo = 'gamecenter';
        }),
    },
  };
}

/** By the login type of the edition that runs on them. */
export const platforms: Record<string, (host: Host) => Platform> = {
  wm_wx: wechat,
  zk_wx: wechat,
  zk_bd: baidu,
  zk_ali: alipay,
};
