/*
 * Fills one icon of the city from its table row and switches between its two ways of telling time.
 * MainActView creates, places and disposes the icons, and calls setData again on those it keeps,
 * so setData sets each part anew and the login badge is made only once. The times come separately
 * afterwards, as the seconds pass.
 */
import { type Classes, findClass, findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as Common from './Common.pkg';
import { entryPicture } from './entryPicture';
import { hasUnlimitedDraws } from './limitedDraws';
import { openEntry } from './openEntry';

/**
 * Only the type is taken from here; the class is looked up by name when it is needed and may be
 * absent.
 */
type LoginBadge = InstanceType<Classes['EightLoginFlag']>;

/** For so many days the badge of the eight logins has its first look. */
const FIRST_LOGINS = 2;

/** An activity or a system with a place in the city. */
export class MainActIcon extends component<typeof Common.MainActIcon, NoticeButton>(
  'Common',
  'MainActIcon',
  NoticeButton,
) {
  /**
   * Unset until the first setData, which has to follow the creation of the icon.
   */
  row!: Row<'xitong_204'>;
  #loginBadge: LoginBadge | null = null;

  /** Also when the server tells of it again. */
  setData(row: Row<'xitong_204'>): void {
    this.row = row;
    this.txt_desc.text = row.name ?? '';
    // The fish is shown by the large icon alone.
    if (row.ID !== UIConstEnum.north_fish_main) CommonManager.setMainIcon(this.iconBt, entryPicture(row));
    this.effComp.visible = row.effect > 0;
    if (row.effect) this.effComp.setUIEff(row.effect);
    // The number serves as the index of the page: 0 is 'plain', 1 is 'new', which shows the tag.
    this.iconCtrl.selectedIndex = row.biaoqian;
    const isUnlimited = row.ID === UIConstEnum.TianMingQianChou && hasUnlimitedDraws();
    this.qianchouCtrl.selectedPage = isUnlimited ? 'fine' : 'plain';
    if (row.ID === UIConstEnum.eight_login) this.#showLoginBadge();
    ReddotMgr.registerEvent(true, row.ID, this.redImg);
    this.onClick(() => openEntry(row.ID));
  }

  setTime(text: string): void {
    this.timeLb.text = text;
  }

  setWuxianChouTime(text: string, isOn: boolean): void {
    this.qianchouCtrl.selectedPage = isOn ? 'fine' : 'plain';
    this.txt_wxChouTime.text = isOn ? text : '';
  }

  #showLoginBadge(): void {
    // A badge is kept once made; if its class was not found, the next call tries again.
    this.#loginBadge ??= this.#addLoginBadge();
    const days = findInstance('EightLoginCtrl')?.loginDays ?? 0;
    // One and two logins give 0, the third and later ones 1; without a controller the days count
    // as 0.
    this.#loginBadge?.setData(days > FIRST_LOGINS ? 1 : 0);
  }

  #addLoginBadge(): LoginBadge | null {
    const badge = findClass('EightLoginFlag')?.createInstance();
    if (!badge) return null;
    badge.setPosition(-4, -4);
    // Index 1 comes right after the disc, the first child of the layout.
    this.addChildAt(badge, 1);
    return badge;
  }
}
