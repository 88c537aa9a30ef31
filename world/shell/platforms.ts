// Stand-ins for what mini-game platforms put into the game's page.
import type { Edition } from '../../unversion/edition';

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
  /** What its edition sets otherwise than the app. */
  settings?: Partial<Edition>;
  /** Globals of the game's page. */
  globals(page: Window & typeof globalThis): object;
  /** What the player can do on the platform, outside of the game. */
  actions: Record<string, () => void>;
}

interface Outcomes {
  success(result: object): void;
  fail(reason: object): void;
}

/** The game speaks to the operator's agent there, whose address ends with the port to pass everything on to. */
const agentSocket = (page: Window & typeof globalThis, log: Host['log']) =>
  class extends page.WebSocket {
    constructor(url: string) {
      super(`ws://${location.hostname}:${url.match(/\d+$/)}`);
      log(`經代理連線 ${url}`);
    }
  };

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
        getGameClubData: ({ success }: Outcomes) => success({ signature: 'signed', encryptedData: 'club', iv: '0' }),
        openGameClub: ({ success }: Outcomes) => ask('遊戲圈', [{ label: '回到遊戲', run: () => success({}) }]),
      },
      WebSocket: agentSocket(page, log),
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

/** Its customer service is its own, behind a button that lies over the game. */
function tt({ log, ask }: Host): Platform {
  return {
    settings: { SERVICE_URL: undefined },
    globals(page) {
      const button = page.document.createElement('button');
      button.textContent = '客服';
      button.onclick = () => ask('平台的客服對話', [{ label: '關閉', run: () => log('tt 客服已關閉') }]);
      return {
        tt: {
          showCustomerButton({ left, top, width, height }: Record<string, number>) {
            const canvas = page.document.querySelector<HTMLElement>('canvas:not([id])')!;
            const place = `left:${canvas.offsetLeft + left}px;top:${canvas.offsetTop + top}px`;
            button.style.cssText = `position:absolute;${place};width:${width}px;height:${height}px;padding:0;border-radius:50%`;
            page.document.body.append(button);
          },
          hideCustomerButton: () => button.remove(),
        },
        WebSocket: agentSocket(page, log),
      };
    },
    actions: {},
  };
}

const quickGame = (): Platform => ({ settings: { SERVICE_URL: undefined }, globals: () => ({}), actions: {} });

function channel({ log, ask }: Host): Platform {
  const choices = ['申請註銷', '取消'].map((label) => ({ label, run: () => log(`渠道帳號：${label}`) }));
  return { globals: () => ({ destoryAccount: () => ask('註銷渠道帳號', choices) }), actions: {} };
}

/** By the login type of the edition that runs on them. */
export const platforms: Record<string, (host: Host) => Platform> = {
  wm_wx: wechat,
  zk_wx: wechat,
  zk_bd: baidu,
  zk_ali: alipay,
  zk_tt: tt,
  zk_qg: quickGame,
  zk_qd: channel,
};
