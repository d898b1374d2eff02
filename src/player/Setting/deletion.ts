import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { Utils } from '@/core/utils/Utils2';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** The wish to have the account deleted. It is kept on this device alone. */
interface Deletion {
  readonly iszhuxiao: boolean;
  /** The second of server time at which it would take effect. */
  readonly endTime: number;
}

const DAYS = 15;
const NOTICE = 4;

const WARNING = [
  '您将进行注销账号功能，抹除您在我们产品和服务中的所有信息。',
  '账号注销后将进入15天保留信息状态。',
  '本日起15天之内登录账号则会取消注销,确定要退出登录进行账号注销吗?',
].join('');

function stored(): Deletion | undefined {
  return Utils.getManager().saveDataManager.getJson(LOCAL_STORE_KEY.setzhi_zhuxiaozhanghao);
}

function store(deletion: Deletion): void {
  Utils.getManager().saveDataManager.set(LOCAL_STORE_KEY.setzhi_zhuxiaozhanghao, deletion);
}

export function isDeletionPending(): boolean {
  const deletion = stored();
  return deletion?.iszhuxiao === true && GlobalCtrl.gInst().serverTime < deletion.endTime;
}

export function askToDelete(done: () => void): void {
  const request = () => {
    const endTime = GlobalCtrl.gInst().serverTime + DAYS * DateUtil.getDaySecond;
    store({ iszhuxiao: true, endTime });
    done();
  };
  CommonUtils.openComAlert({ title: '注销账号', text: WARNING, onOK: Handler.create(null, request) });
}

export function askToStay(done: () => void): void {
  const endTime = stored()?.endTime ?? 0;
  const withdraw = () => {
    store({ iszhuxiao: false, endTime });
    done();
  };
  const date = HtmlUtil.color(DateUtil.formatTime(endTime, 'yyyy年mm月dd日'), ColorUtil.RED1);
  CommonUtils.openComAlert({
    title: '放弃注销',
    text: '如果您想放弃注销流程，请点击"放弃注销"。',
    content1: `您的账号已提交注销申请,将于${date}删除`,
    contentCtrlIndex: NOTICE,
    option: CommonUtils.OK,
    oktext: '放弃注销',
    onOK: Handler.create(null, withdraw),
  });
}
