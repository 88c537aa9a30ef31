import type { Side } from '@/model/meta/tournament/FinalsRecords';
import { GameResource } from '@/utils/GameResource';

/** A player's name with his server, or a team's alone. */
export const nameOf = ({ name, sid }: Side) => (sid ? GameResource.fill('S{0}.{1}', sid, name) : name);
