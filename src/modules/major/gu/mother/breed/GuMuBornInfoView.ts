import { PeopleListView, type Person } from '@/component';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { GuData } from '@/model/meta/gu/GuData';
import { GuMuInfo } from '@/model/meta/gu/GuMuInfo';
import { follow } from '@/model/meta/Updater';
import { GuMuBornInfoFoot } from './GuMuBornInfoFoot';
import { GuMuRow } from './GuMuRow';

const isOwn = (info: GuMuInfo) => info.id === GameData.profile.id;

class GuMuBornInfoViewItem extends GuMuRow {
  protected override readonly events = { accept: 'GUMU_BORN_MATCH' };

  protected describe(info: GuMuInfo): Person {
    return { ...this.portray(info), accept: { label: isOwn(info) ? '撤銷' : '培育' } };
  }

  protected override raise(action: 'accept' | 'refuse'): void {
    const info = this.dataSource;
    if (info && isOwn(info)) Dispatcher.dispatch(this, 'GUMU_BORN_CANCEL', info);
    else super.raise(action);
  }
}

/** Who is out for a partner. The player's own gu mother comes first. */
export class GuMuBornInfoView extends PeopleListView<GuMuInfo> {
  readonly controls = new GuMuBornInfoFoot();
  private guData: GuData | null = null;

  constructor() {
    super({ title: '培育列表', row: GuMuBornInfoViewItem, empty: '暫無培育資訊', footHeight: 96 });
  }

  override createChildren(): void {
    super.createChildren();
    this.foot.addChild(this.controls);
  }

  setData(guData: GuData | null): void {
    this.guData = guData;
    follow(this, guData, this.draw);
    this.draw();
  }

  draw(): void {
    const infos = this.guData?.guMuInfos ?? [];
    this.setPeople([...infos].sort((a, b) => Number(isOwn(b)) - Number(isOwn(a)) || GuMuInfo.sort(a, b)));
  }
}
