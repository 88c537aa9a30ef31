import { chance } from '@/engine/time/sources';
import { shared } from '../../game/area';
import { number, record, text } from '../../game/args';
import { beginOnce } from '../../game/beginnings';
import type { Connection } from '../../game/Connection';
import { giveFirstThings } from '../../game/firstGoods';
import type { Answer } from '../../game/protocol';
import { remote } from '../../game/remote';
import { hashPassword, seal } from '../../game/secrets';
import { liveToday } from '../../game/today';
import { accountOf } from '../../operator/accounts';
import { MAINTENANCE } from '../../operator/servers';

const ACCEPTED = 997;
const ACCOUNT_CREATED = 800;
const ELSEWHERE = 1000;

const DEVICE_REFUSED = 992;
const NO_NEW_ROLES = 993;
const BAD_ACCOUNT = 1001;
const BAD_SEAL = 1002;
const BAD_SERVER = 1003;
const NOT_OPEN = 1006;
const PAUSED = 1007;

/** How long a lost connection can come back without the publisher's login. */
const QUICK_LOGIN_TIME = 86_400_000;

const passwordsOf = shared('passwords', () => ({}) as Record<string, string>);

const userInfo = record({ uid: text, token: text });
const extraInfo = record({ sid: text });

const quickKeyOf = ({ world }: Connection, name: string, until: number) => seal(world, `quick ${name} ${until}`);

/** Why an account may not enter a server now; null when it may. */
function refusalFor({ world, address }: Connection, account: string, sid: string): Answer | null {
  const { operator, faults, clock } = world;
  const server = operator.server(sid);
  const waits = !operator.isWhiteListed(address);
  const { refusal } = accountOf(account);
  if (faults.login) return faults.login;
  if (!/^[\w.@-]{1,40}$/.test(account)) return [BAD_ACCOUNT];
  if (refusal) return [refusal];
  if (!server) return [BAD_SERVER];
  if (server.status === MAINTENANCE && waits) return [PAUSED];
  if (operator.openTimeOf(server) > clock.now() && waits) return [NOT_OPEN];
  if (server.full && !world.hasRole(account, sid)) return [NO_NEW_ROLES];
  return null;
}

async function letIn(connection: Connection, account: string, extra: unknown) {
  const { world } = connection;
  const { sid } = extraInfo(extra);
  const refusal = refusalFor(connection, account, sid);
  world.faults.login = null;
  if (refusal) return connection.send(refusal);

  const until = world.clock.now() + QUICK_LOGIN_TIME;
  const name = `${account}@${sid}`;
  const key = await quickKeyOf(connection, name, until);
  const player = world.player(account, sid);
  const other = player.connection;
  if (other && other !== connection) {
    other.send([ELSEWHERE]);
    other.close();
  }
  player.connection = connection;
  connection.player = player;
  // It may have taken over another role since the world has first seen it.
  giveFirstThings(player);
  if (world.isEveryday) beginOnce(player, liveToday);
  connection.loginId = 1 + Math.floor(chance() * 1e9);
  world.log(`${account} has come to server ${sid}`);
  connection.send([
    ACCEPTED,
    { id: connection.loginId, quicklyLoginName: name, quicklyLoginTimeout: String(until), quicklyLoginKey: key },
  ]);
}

export default remote({
  entrance: {
    /** Every refusal of a login can answer as well. */
    async loginPlatform(connection, user, extra) {
      const { uid, token } = userInfo(user);
      if (token !== (await connection.world.operator.token(uid))) return connection.send([BAD_SEAL]);
      await letIn(connection, uid, extra);
    },

    async loginSuper(connection, account, token, extra) {
      const name = text(account);
      if (token !== (await connection.world.operator.superToken(name))) return connection.send([BAD_SEAL]);
      await letIn(connection, name, extra);
    },

    /** Comes back with the key of the last login, as long as that holds. */
    async loginDevice(connection, _device, name, until, key, extra) {
      const login = text(name);
      const [, account, sid] = login.match(/^(.*)@(\w+)$/) ?? [];
      const holds = number(until) > connection.world.clock.now() && extraInfo(extra).sid === sid;
      if (!holds || key !== (await quickKeyOf(connection, login, number(until))))
        return connection.send([DEVICE_REFUSED]);
      connection.comesBack = true;
      await letIn(connection, account, extra);
    },

    /** The login of builds without a publisher, on a debug platform alone. The first one with a name sets its password. */
    async loginDebug(connection, account, password, extra) {
      const { world } = connection;
      world.operator.needDebugPlatform();
      const name = text(account);
      const hash = await hashPassword(text(password), name);
      const known = world.step(() => passwordsOf(world)[name]);
      if (known && known !== hash) return connection.send([BAD_SEAL]);
      if (!known) {
        world.step(() => {
          passwordsOf(world)[name] = hash;
        });
        connection.send([ACCOUNT_CREATED]);
      }
      // Such a build knows one server alone.
      await letIn(connection, name, { sid: '1', ...Object(extra) });
    },
  },
});
