/*
 * Records a wish for deletion in local storage, to be confirmed or withdrawn through an alert.
 * Nothing is sent to the server. Callers pass a callback that runs after storing, so that they can
 * read the new state.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** The wish to have the account deleted. It is kept on this device alone. */
interface Deletion {
  /**
   * False once the wish is withdrawn; the record itself stays.
   */
  readonly iszhuxiao: boolean;
  /** The second of server time until which it stands. */
  readonly endTime: number;
}

const DAYS = 15;
const NOTICE = 4;

const WARNING = [
  '注销申请只登记在本设备上，保留15天，期间可随时放弃。',
  '登记后仍可继续游戏，账号和角色不会因此自动删除。',
  '确定要登记注销申请吗?',
].join('');

function stored(): Deletion | undefined {
  return MainManager.gInst().saveDataManager.getJson(LOCAL_STORE_KEY.setzhi_zhuxiaozhanghao);
}

function store(deletion: Deletion): void {
  MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.setzhi_zhuxiaozhanghao, deletion);
}

export function isDeletionPending(): boolean {
  const deletion = stored();
  // Without a record the answer is no. The wish lapses by itself: at the very second of its end it
  // is no longer pending.
  return deletion?.iszhuxiao === true && GlobalCtrl.gInst().serverTime < deletion.endTime;
}

export function askToDelete(done: () => void): void {
  const request = () => {
    // Counted from the OK, not from the opening of the alert: 15 times the seconds of a day are
    // added.
    const endTime = GlobalCtrl.gInst().serverTime + DAYS * DateUtil.getDaySecond;
    store({ iszhuxiao: true, endTime });
    done();
  };
  CommonUtils.openComAlert({ title: '注销账号', text: WARNING, onOK: Handler.create(null, request) });
}

export function askToStay(done: () => void): void {
  // Falls back to 0 without a record, so this should be asked only while a wish is pending.
  const endTime = stored()?.endTime ?? 0;
  const withdraw = () => {
    // Overwrites the record and keeps its end; the flag alone makes it count as withdrawn.
    store({ iszhuxiao: false, endTime });
    done();
  };
  const date = HtmlUtil.color(DateUtil.formatTime(endTime, 'yyyy年mm月dd日'), ColorUtil.RED1);
  CommonUtils.openComAlert({
    title: '放弃注销',
    text: '如果您想放弃注销流程，请点击"放弃注销"。',
    content1: `本设备已登记注销申请,保留至${date}`,
    contentCtrlIndex: NOTICE,
    option: CommonUtils.OK,
    oktext: '放弃注销',
    onOK: Handler.create(null, withdraw),
  });
}
