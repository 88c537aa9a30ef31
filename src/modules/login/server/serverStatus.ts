import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { ServerInfo } from '@/model/meta/account/ServerInfo';

export interface ServerStatus {
  text: string;
  onDark: string;
  onPaper: string;
}

const SMOOTH: ServerStatus = { text: '流暢', onDark: onDark.good, onPaper: onPaper.good };
const BUSY: ServerStatus = { text: '爆滿', onDark: onDark.bad, onPaper: onPaper.bad };
const MAINTENANCE: ServerStatus = { text: '維護', onDark: ink[300], onPaper: ink[500] };

export function statusOf(server: ServerInfo): ServerStatus {
  if (server.isMainTain()) return MAINTENANCE;
  return server.status === ServerInfo.STATUS_BUSY ? BUSY : SMOOTH;
}
