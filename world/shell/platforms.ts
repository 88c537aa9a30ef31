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

/** The phone's album, and its permission: asked for once, and changed in the settings after that. */
function album({ log, ask }: Host) {
  let isGranted: boolean | undefined;
  const settings = () => ({ authSetting: { 'scope.writePhotosAlbum': !!isGranted } });
  const choose = (text: string, chosen: () => void) =>
    ask(
      text,
      [true, false].map((grants) => ({
        label: grants ? '允許' : '拒絕',
        run() {
          isGranted = grants;
          chosen();
        },
      })),
    );
  return {
    env: { USER_DATA_PATH: 'user' },
    getSetting: ({ success }: Outcomes) => success(settings()),
    authorize({ success, fail }: Outcomes) {
      const answer = () => (isGranted ? success({}) : fail({ errMsg: 'denied' }));
      if (isGranted === undefined) choose('保存圖片到你的相冊', answer);
      else answer();
    },
    showModal: ({ content, success }: Outcomes & { content: string }) =>
      ask(content, [{ label: '確定', run: () => success({ confirm: true }) }]),
    openSetting: ({ success }: Outcomes) => choose('設定：相冊', () => success(settings())),
    getFileSystemManager: () => ({
      writeFile: ({ success }: Outcomes) => success({}),
      unlink: ({ filePath }: { filePath: string }) => log(`已刪除 ${filePath}`),
    }),
    saveImageToPhotosAlbum: ({ success, fail }: Outcomes) =>
      isGranted ? success({}) : fail({ errMsg: '沒有相冊的許可權' }),
  };
}

function wechat(host: Host): Platform {
  const { log, ask, leave, press } = host;
  const photos = album(host);
  let isPaid = false;
  const visitClub = ({ success }: Outcomes) =>
    ask('遊戲圈', [
      ...['按讚', '發文'].map((label) => ({
        label,
        run: () => press('profileRO', `在遊戲圈${label}`).then(() => success({})),
      })),
      { label: '回到遊戲', run: () => success({}) },
    ]);
  const clubButton = (page: Window) => {
    const button = page.document.createElement('button');
    button.textContent = '圈';
    button.style.cssText = 'position:absolute;left:8px;top:8px;width:36px;height:36px;padding:0;border-radius:50%';
    return {
      showGameClubButton(outcomes: Outcomes) {
        button.onclick = () => visitClub(outcomes);
        page.document.body.append(button);
      },
      hideGameClubButton: () => button.remove(),
    };
  };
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
        openGameClub: visitClub,
        ...clubButton(page),
        ...photos,
        queryOrder({ success }: Outcomes) {
          success({ paid: isPaid });
          isPaid = false;
        },
      },
      WebSocket: agentSocket(page, log),
    }),
    actions: {
      掃碼付款: () =>
        leave(async () => {
          isPaid = (await press('payRO', '掃碼付款')) === '完成';
        }),
    },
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

function alipay({ log, ask, leave, press }: Host): Platform {
  let chInfo = '';
  const addToHome = () => leave(async () => log(`加到首頁：${await press('aliGameRO', '加到首頁')}`));
  return {
    settings: { miniProgramId: '2027', ADD_HOME_URL: 'https://platform.invalid/add-home' },
    globals: () => ({
      my: {
        getEnterOptionsSync: () => ({ query: { chInfo } }),
        saveImageToPhotosAlbum: ({ success, fail }: Outcomes) =>
          ask('保存圖片到你的相冊', [
            { label: '允許', run: () => success({}) },
            { label: '拒絕', run: () => fail({ errMsg: 'denied' }) },
          ]),
      },
      navigateToMiniProgramBySchema(link: string) {
        log(`平台連結 ${link}`);
        ask('把遊戲加到首頁', [
          { label: '添加', run: addToHome },
          { label: '取消', run: () => log('沒有加到首頁') },
        ]);
      },
    }),
    actions: {
      加到首頁: addToHome,
      從遊戲中心進入: () =>
        leave(async () => {
          chInfo = 'gamecenter';
        }),
    },
  };
}

/** Its customer service is its own, behind a button that lies over the game. */
function tt({ log, ask, leave }: Host): Platform {
  let location = '';
  const comeBySideBar = () =>
    leave(async () => {
      location = 'sidebar_card';
    });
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
          getEnterOptionsSync: () => ({ location }),
          navigateToScene: () =>
            ask('側邊欄', [
              { label: '點擊遊戲', run: comeBySideBar },
              { label: '返回', run: () => log('沒有從側邊欄進入') },
            ]),
        },
        WebSocket: agentSocket(page, log),
      };
    },
    actions: { 從側邊欄進入: comeBySideBar },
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
