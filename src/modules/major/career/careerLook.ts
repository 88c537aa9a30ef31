import type { Ctor, NoticeName } from '@/core/mvc';
import type { CareerInfo, RecordLog } from '@/model/meta/career/CareerInfo';
import type { CareerTrade } from '@/model/service/common/career/CareerTrade';
import type { CareerExp } from './CareerAwardView';

/** A kind of fish, prey or plant. */
export interface CareerKind {
  id: number;
  name: string;
  color: number;
}

/** What the screens that all careers share have to know of one. Each career describes itself in its own folder. */
export interface CareerLook<
  Kind extends CareerKind = CareerKind,
  Log extends RecordLog = RecordLog,
  Trade extends CareerTrade = CareerTrade,
> {
  service: Ctor<Trade>;
  /** Its text of rules. */
  rule: number;
  /** The picture above its pages, and which of its lines stands on the paper's edge. */
  scene: { picture: string; foot: number };
  exp(): CareerExp;
  info(): CareerInfo;

  levelAwards: {
    refresh: NoticeName;
    receive(service: Trade, level: number): void;
  };

  album: {
    kinds(): Kind[];
    /** These carry the kind whose page has to be drawn anew. */
    updates: NoticeName[];
    photo(kind: Kind): string;
    /** Below its name: what the player's best one was like. */
    best(kind: Kind): string;
    /** For one that he has never taken. */
    unknown: string;
    activate(service: Trade, kind: Kind): void;
    open(kind: Kind): void;
  };

  log: {
    update: NoticeName;
    /** Keeps on the device when the player has last left the log. */
    key: string;
    ask(service: Trade): void;
    check(service: Trade): void;
    kind(id: number): Kind | null;
    photo(kind: Kind): string;
    /** With {0} for the holder, {1} for the record and {2} for the kind. */
    text: string;
    unit: string;
    record(log: Log): number;
    lastRecord(log: Log): number | undefined;
  };
}
