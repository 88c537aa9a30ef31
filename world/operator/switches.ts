import type { LoginRefusal } from '@/model/service/common/profile/ProfileService';
import { DAY } from '@/utils/spans';
import { globalInfoOf } from '../game/globalInfo';
import type { Answer } from '../game/protocol';
import type { World } from '../game/World';

const ELSEWHERE = 1000;
const KICKED = 990;
const CONSOLE_REQUEST = 201;
const AREA_ONLINE = 1201;
const AREA_OFFLINE = 1202;

/** "1014" or "1014 {"text": "…"}", as it stands in the console's text field. The operator may send what no server would. */
function readMessage(value: string): Answer {
  const [, code, payload] = value.match(/^\s*(\d+)\s*([\s\S]*)$/) ?? [];
  if (!code) throw new Error('a code comes first, then its payload as JSON');
  return [Number(code), payload ? JSON.parse(payload) : null] as Answer;
}

const push = (world: World, message: Answer) => {
  for (const player of world.online) player.connection?.send(message);
};

const end = (world: World, code: LoginRefusal) => {
  push(world, [code]);
  for (const { connection } of world.online) connection?.close();
};

let lastRequestId = 0;

/** Asks every client in play; the answers stand in the log. */
const ask = (world: World, request: object) =>
  push(world, [CONSOLE_REQUEST, { requestId: ++lastRequestId, ...request }]);

/** When minors may play. */
function untilFridayEvening({ clock }: World): number {
  const evening = clock.weekStart() + 4 * DAY + 20 * 3_600_000;
  return evening - clock.now() + (evening > clock.now() ? 0 : 7 * DAY);
}

/** What the operator's console can do to the whole world; each feature adds its own. */
export const worldSwitches: Record<string, Record<string, (world: World, value: string) => unknown>> = {
  連線: {
    斷開連線: (world) => {
      for (const connection of [...world.connections]) connection.cut();
    },
    '請求前斷線 (方法)': (world, method) => world.faults.aim('cutBefore', method.trim()),
    '請求後斷線 (方法)': (world, method) => world.faults.aim('cutAfter', method.trim()),
    '遺失回應 (方法)': (world, method) => world.faults.aim('loseAnswer', method.trim()),
    '拒絕下次請求 (方法)': (world, method) => world.faults.aim('refuse', method.trim()),
    '先告知再關閉 (文字)': (world, text) => {
      for (const connection of [...world.connections]) connection.closeSoon(text);
    },
    '沉默 (1 / 0)': (world, value) => {
      world.faults.silent = value !== '0';
    },
    '延遲 (毫秒)': (world, value) => {
      world.faults.delay = Number(value) || 0;
    },
    '省略零值 (1 / 0)': (world, value) => {
      world.faults.terse = value !== '0';
    },
    '下次連線起的新增參數 (1 / 0)': (world, value) => {
      world.faults.older = value === '0';
    },
    '重新啟動 (停機毫秒)': (world, value) => world.restart(Number(value) || 0),
    '遺失下一則 (代碼)': (world, value) => world.faults.lose(Number(value)),
    '跨服連線 (1 / 0)': (world, value) => {
      const areaOnline = value !== '0';
      globalInfoOf(world).areaOnline = areaOnline;
      push(world, [areaOnline ? AREA_ONLINE : AREA_OFFLINE, null]);
    },
    壞掉的清單: (world) => {
      for (const connection of world.connections) connection.sendBroken();
    },
    '推送 (代碼 JSON)': (world, value) => push(world, readMessage(value)),
  },
  遠端主控台: {
    '讀取 (路徑)': (world, path) => ask(world, { clientMethod: 'getModel', path }),
    '改寫 (路徑 JSON)': (world, value) => {
      const [, path, json = ''] = value.match(/^\s*(\S+)\s+([\s\S]*)$/) ?? [];
      ask(world, { clientMethod: 'editModel', path, newValue: JSON.parse(json) });
    },
    '執行 (名稱)': (world, code) => ask(world, { clientMethod: 'exec', code }),
    重新載入: (world) => ask(world, { clientMethod: 'reload' }),
    '任意請求 (JSON)': (world, json) => push(world, [CONSOLE_REQUEST, JSON.parse(json)]),
  },
  檔案: {
    '遲到 (部分地址 毫秒)': (world, value) => {
      const [part, ms] = value.trim().split(/\s+/);
      if (part) world.faults.files.set(part, Number(ms) || 3000);
    },
    '不給 (部分地址)': (world, part) => {
      if (part.trim()) world.faults.files.set(part.trim(), Number.POSITIVE_INFINITY);
    },
    全部恢復: (world) => world.faults.files.clear(),
  },
  登入: {
    '拒絕下次登入 (代碼)': (world, value) => {
      world.faults.login = readMessage(value);
    },
    '角色資料加量 (筆數)': (world, value) => {
      world.faults.ballast = Number(value) || 0;
    },
    在別處登入: (world) => end(world, ELSEWHERE),
    移出伺服器: (world) => end(world, KICKED),
    '遊戲版本 (資料夾)': (world, version) => {
      world.versions.game = version;
    },
    '白名單 (地址)': (world, address) => {
      world.operator.whiteList = address ? [address] : [];
    },
    '客戶端地址 (地址)': (world, address) => {
      world.operator.clientAddress = address || null;
    },
    '維護公告 (文字)': (world, text) => {
      world.operator.horn = text;
    },
  },
  時間: {
    '前進 (分鐘)': (world, value) => world.advance((Number(value) || 1) * 60_000),
    週五晚上八點: (world) => world.advance(untilFridayEvening(world)),
    到明天: (world) => world.advance(world.clock.untilMidnight()),
  },
  啟動頁: {
    '接口故障 (路徑 狀態 延遲)': (world, value) => {
      const [path, status, delay] = value.trim().split(/\s+/);
      if (status) world.operator.faults.set(path, { status: Number(status), delay: Number(delay) || 0 });
      else world.operator.faults.delete(path);
    },
    '接口內容 (路徑 文字)': (world, value) => {
      const [, path, body] = value.match(/^\s*(\S+)\s?([\s\S]*)$/) ?? [];
      if (path) world.operator.faults.set(path, { body });
    },
    '伺服器數量 (數量)': ({ operator }, value) => {
      operator.addServers(Number(value) || 500);
    },
    '版本已在套件內 (1 / 0)': ({ operator, versions }, value) => {
      operator.edition.nativeAssetsVersionMap = value === '0' ? {} : { [versions.game]: 'native' };
    },
    '協議勾選框 (1 / 0)': (world, value) => {
      const showAgree = value !== '0';
      Object.assign(world.operator.edition, { showAgree, agreementPages: 3, privacyPages: 3 });
    },
    '圖片公告 (1 / 0 / 強制)': ({ operator }, value) => {
      const notice = { image: 'login/notice/lantern.png', is_force: value === '強制' };
      operator.edition.notice = value === '0' ? undefined : notice;
    },
    '登入前小遊戲 (1 別踩白塊 / 2 一筆劃 / 3 拼圖 / 4 消消樂 / 5 空戰 / 0)': ({ operator }, value) => {
      Object.assign(operator.edition, { smallGame: Number(value), smallGameForAll: true });
    },
    '除錯平台 (1 / 0)': (world, value) => {
      world.operator.edition.debugPlatform = value !== '0';
    },
  },
};
