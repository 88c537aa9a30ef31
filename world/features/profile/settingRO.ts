import { MINUTE } from '@/utils/spans';
import { area } from '../../game/area';
import { int, text } from '../../game/args';
import { did } from '../../game/deeds';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { isSoundName, storyNames } from '../account/names';
import { showChange } from '../social/relations';

const RENAMED = 4101;
const FRAME_WORN = 4102;
const FRAME_UNLOCKED = 4103;
const FRAMES = 4104;
const FRAME_TIME = 4105;
const FRAME_EXPIRED = 4106;
const HEAD_WORN = 4107;
const HEAD_UNLOCKED = 4108;
const HEADS = 4109;
const HEAD_TIME = 4110;
const HEAD_EXPIRED = 4111;
const FRAME_GIVEN = 4112;
const DEFAULT_FRAME = 4113;
const RENAMED_BY_OPERATOR = 4114;

const RENAME_CARD = 31800001;
const FREE_UP_TO = 1201;
const CARD_TIME = 7 * 24 * 60 * MINUTE;
const FIRST_FRAME = 1001;
const FIRST_HEAD = 31910001;

interface Look {
  templateId: number;
  expired: boolean;
  /** 0: for good. */
  expireTime: number;
}

/** When something ran out that is kept only as a memory. */
const LONG_AGO = 1;

/** Look → when it runs out. Who has played for long owns frames of every kind, so that each of them can be tried. */
const looksOf = area('looks', ({ practised, world }) => {
  const tried = { 1002: 0, 1003: world.clock.now() + 2 * MINUTE, 1004: LONG_AGO, 1005: LONG_AGO };
  return {
    frames: { [FIRST_FRAME]: 0, ...(practised && tried) } as Record<number, number>,
    heads: { [FIRST_HEAD]: 0 } as Record<number, number>,
  };
});

const look = (player: Player, owned: Record<number, number>, templateId: number): Look => {
  const expireTime = owned[templateId] ?? 0;
  const expired = !(templateId in owned) || (expireTime > 0 && expireTime <= player.world.clock.now());
  return { templateId, expired, expireTime: expired ? 0 : expireTime };
};

const frame = (player: Player, id: number) => look(player, looksOf(player).frames, id);
const head = (player: Player, id: number) => look(player, looksOf(player).heads, id);

const pushHeads = (player: Player) =>
  player.push(
    HEADS,
    rowsOf('avatar').map(({ id = 0 }) => head(player, id)),
  );
const pushFrames = (player: Player) =>
  player.push(
    FRAMES,
    rowsOf('avatarBox').map(({ id = 0 }) => frame(player, id)),
  );

/** Tells of what has run out, takes it off, and looks again when the next one does. */
function watchLooks(player: Player) {
  const { frames, heads } = looksOf(player);
  const { profile } = player;
  const expire = (owned: Record<number, number>, code: typeof FRAME_EXPIRED | typeof HEAD_EXPIRED) => {
    for (const id of Object.keys(owned).map(Number)) {
      if (owned[id] === LONG_AGO || !look(player, owned, id).expired) continue;
      owned[id] = LONG_AGO;
      player.push(code, look(player, owned, id));
    }
  };
  expire(frames, FRAME_EXPIRED);
  expire(heads, HEAD_EXPIRED);
  if (frame(player, profile.avatarBox).expired) {
    profile.avatarBox = FIRST_FRAME;
    player.push(DEFAULT_FRAME, FIRST_FRAME);
    showChange(player, 'avatarBox');
  }
  if (head(player, profile.avatar).expired) {
    player.changeProfile({ avatar: FIRST_HEAD });
    showChange(player, 'avatar');
  }
  player.remind('looks', [...Object.values(frames), ...Object.values(heads)], watchLooks);
}

/** The operator lets a frame or a head last so many seconds more. */
function lend(
  player: Player,
  kind: 'frames' | 'heads',
  code: typeof FRAME_TIME | typeof FRAME_GIVEN | typeof HEAD_TIME,
  value: string,
) {
  const [id, seconds = 60] = value.trim().split(/\s+/).map(Number);
  const isKnown = row(kind === 'frames' ? 'avatarBox' : 'avatar', id);
  if (!isKnown || id === FIRST_FRAME || id === FIRST_HEAD) player.refuse('沒有這件限時裝飾');
  const owned = looksOf(player)[kind];
  owned[id] = player.world.clock.now() + seconds * 1000;
  player.push(code, look(player, owned, id));
  watchLooks(player);
}

/** The frame that a card or an item unlocks. */
function unlock(player: Player, itemId: number) {
  const template = rowsOf('avatarBox').find(({ cards, oldId }) => cards?.includes(itemId) || oldId === itemId);
  if (!template?.id) player.refuse('這件道具不能啟動頭像框');
  const { frames } = looksOf(player);
  const { id = 0, oldId } = template!;
  const now = frame(player, id);
  if (!now.expired && !now.expireTime) player.refuse('此頭像框已永久有效');
  player.bag.take([{ id: itemId, num: 1 }]);
  frames[id] = itemId === oldId ? 0 : Math.max(player.world.clock.now(), now.expireTime) + CARD_TIME;
  player.push(FRAME_UNLOCKED, frame(player, id));
  watchLooks(player);
}

const DECORATION_ITEMS = 319;

export default remote({
  methods: {
    rename: takes([text], (player, name) => {
      const { simpleData } = player.profile;
      if (!isSoundName(name)) player.refuse('角色名稱含有不允許的字元，請重新輸入！');
      if (storyNames.has(name) || player.world.hasName(name)) player.refuse('角色名稱已存在！');
      const isFree = !simpleData.renamed && player.profile.level <= Number(needRow('constant', FREE_UP_TO).value);
      if (!isFree) player.bag.take([{ id: RENAME_CARD, num: 1 }]);
      simpleData.renamed = true;
      player.profile.name = name;
      player.push(RENAMED, name);
      showChange(player, 'name');
      did('renamed', player);
    }),
    getAvatarData: pushHeads,
    getAvatarBoxData: pushFrames,
    useAvatar: takes([int], (player, id) => {
      if (!row('avatar', id)) player.refuse('頭像不存在');
      if (head(player, id).expired) {
        player.bag.take([{ id, num: 1 }]);
        looksOf(player).heads[id] = 0;
        player.push(HEAD_UNLOCKED, head(player, id));
        return;
      }
      player.profile.avatar = id;
      player.push(HEAD_WORN, head(player, id));
      showChange(player, 'avatar');
    }),
    enableAvatarBox: takes([int], unlock),
    activeAvatarBox: takes([int], unlock),
    useAvatarBox: takes([int], (player, id) => {
      if (frame(player, id).expired) player.refuse('頭像框尚未啟動');
      player.profile.avatarBox = id;
      player.push(FRAME_WORN, frame(player, id));
      showChange(player, 'avatarBox');
    }),
    setSettingFlags: takes([int], (player, flags) => {
      player.profile.settingFlags = flags;
    }),
  },
  enter(player) {
    watchLooks(player);
    pushHeads(player);
    pushFrames(player);
  },
  playerOwns: {
    ...Object.fromEntries(
      rowsOf('item').flatMap(({ id, category }) => (category === DECORATION_ITEMS ? [[id, 0]] : [])),
    ),
    // More time for one frame, another one anew, a third for good, and a head. Other decorations he has to find.
    31900003: 1,
    31900004: 1,
    31920006: 1,
    31910002: 1,
  },

  switches: {
    '換名字（客服）': (player, name) => {
      player.profile.name = name || '無名客';
      player.push(RENAMED_BY_OPERATOR, player.profile.name);
      showChange(player, 'name');
      did('renamed', player);
    },
    頭像框卡片與永久道具: (player) =>
      void player.bag.give([31900004, 31900003, 31920006, 31910002].map((id) => ({ id, num: 1 }))),
    '頭像框期限 (id 秒)': (player, value) => lend(player, 'frames', FRAME_TIME, value),
    '送頭像框 (id 秒)': (player, value) => lend(player, 'frames', FRAME_GIVEN, value),
    '頭像期限 (id 秒)': (player, value) => lend(player, 'heads', HEAD_TIME, value),
  },
});
