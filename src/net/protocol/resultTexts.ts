/*
 * Turns a result sent by the server into the sentence shown to the player. The type and reason
 * numbers become a name through oprateName, and that name looks up the sentence in texts; a
 * refused gift code is first looked up by its data in giftCodeTexts. The tables are partial: a
 * result that has no entry ends as "", so a caller can tell that there is nothing to show. A
 * sentence may hold the gap {0}, which is filled last with the value, by default the data of the
 * result.
 */
import { StringUtil } from '../../core/base/text/StringUtil';
import type { MessageRecord } from './codec';
import { type OprateName, oprateName } from './OprateCode';

/** What the player reads about a result, for those that one sentence can tell. */
const texts: Partial<Record<OprateName, string>> = {
  OPRATE_LOGIN_SIGN_ERR: '登录-sign错误',
  OPRATE_LOGIN_TIMEOUT: '嘤嘤嘤，网络似乎不好呢~>.<',
  OPRATE_LOGIN_ACCOUNT_ERR: '登录-账号错误',
  OPRATE_LOGIN_NAME_FUCK_PINGBI: '文字中含非法字符，请重新输入~',
  OPRATE_LOGIN_NAME_EXIST: '当前名称已被占用~',
  OPRATE_LOGIN_OTHER_ONLINE: '您的账号已经在别处登录，\n请刷新重新登录。',
  OPRATE_LOGIN_KICK_PLAYER: '难以置信，你的账号瘫痪了，\n快去寻求客服MM的安慰。',
  OPRATE_LOGIN_LOCK_IP: '此IP暂时被限制登录。',
  OPRATE_LOGIN_LOCK_INFO: '您已被封号，请联系客服！',
  OPRATE_LOGIN_NOTICE_OTHER_LOGIN1: '该账号在其他地方登录',
  OPRATE_LOGIN_NOTICE_OTHER_LOGIN2: '您的账号已经在其他地方登录，\n是否强制登录？',
  OPRATE_LOGIN_MAX_PLAYER: '非常抱歉，当前服务端人数已满！',
  OPRATE_CLOSE_LOCK_INFO: '您已被封号，请联系客服！',
  OPRATE_CLOSE_LOCK_IP: '此IP暂时被限制登录~~',
  OPRATE_CLOSE_KICK_PLAYER: '您已被踢下线',
  OPRATE_CLOSE_SIGN_ERR: '登录-sign错误~~',
  OPRATE_CLOSE_ACCOUNT_ERR: '登录-账号错误~~',
  OPRATE_CLOSE_TO_SERVER_ERR: '糟糕，这个服务器出大事了~~',
  OPRATE_CLOSE_MERGE: '啦啦啦，本服已被合服~~',
  OPRATE_CLOSE_TIMEOUT: '额，竟然超时~~',
  OPRATE_CLOSE_OTHER_ONLINE: '您的账号已经在别处登录，\n请刷新重新登录~~',
  OPRATE_CLOSE_JOIN_MAP_FAIL: '额，进入地图失败~~',
  OPRATE_CLOSE_TELEPORT_NOT_DATA: '传送找不到玩家或找不到地图~~',
  OPRATE_CLOSE_UPDATE_KICK:
    '由于服务器合并，您需要重新登录才可正常游戏，本次登录会重置部分系统时间，给您带来的不便敬请谅解。',
  OPRATE_CHAT_SHUTUP: '您已被禁言！',
  OPRATE_TUTOR_TUTOR_CP_FAST: '暂无可进行提升的藏品哦',
  OPRATE_TUTOR_QUICK_UPGRADE: '没有可提升的导师哦~',
  OPRATE_SOCIAL_OTHER_FRIEND_MAX: '对方好友数量已达上限！',
  OPRATE_MAIL_PACK_FULL: '背包已满，暂时无法领取~',
  OPRATE_RECHARGE_ORDER_FAIL: '订单失败！',
  OPRATE_RECHARGE_SUCCESS: '充值成功',
  OPRATE_STAR_NAME_FUCK_PINGBI: '名字中包含敏感文字',
  OPRATE_STAR_STARS_FAIL: '升星失败',
  OPRATE_STAR_EQUIP_ALL_QH: '暂无可进行提升的装备哦~',
  OPRATE_STAR_EQUIP_ALL_QH_SUCCESS: '强化成功~',
  OPRATE_RECORD_BUY_CARD: '购买成功！~',
  OPRATE_PLAYER_NAME_FUCK_PINGBI: '请输入合法字符',
  OPRATE_JITUAN_CREATE_HAS: '您已经加入商会啦~',
  OPRATE_JITUAN_CREATE_JUEQU: '企业等级不足~',
  OPRATE_JITUAN_CREATE_NAME_REPEAT: '商会名字已被占用了',
  OPRATE_JITUAN_CREATE_NAME_ERROR: '商会名称包含屏蔽字~',
  OPRATE_JITUAN_APPLY_HAS: '你已经加入其它商会啦~',
  OPRATE_JITUAN_APPLY_JUEQU: '企业等级不足~',
  OPRATE_JITUAN_APPLY_CANT_FIND: '未找到对应的商会',
  OPRATE_JITUAN_APPLY_MEMBER_FULL: '申请的商会人满了',
  OPRATE_JITUAN_AGREE_APPLY_NOT_MASTER: '您不是管理员~',
  OPRATE_JITUAN_AGREE_APPLY_MEMBER_FULL: '成员已达到上限',
  OPRATE_JITUAN_AGREE_APPLY_HAS_JITUAN: '已经加入别的商会了',
  OPRATE_JITUAN_AGREE_APPLY_JOIN_CD: '加入冷却中',
  OPRATE_JITUAN_NOTICE_SUCCESS: '公告修改成功~',
  OPRATE_JITUAN_NOTICE_TOO_LONG: '公告限制字数15字~',
  OPRATE_JITUAN_NOTICE_ERROR: '公告包含敏感词~',
  OPRATE_JITUAN_ZHIWEI_SUCCESS: '任命成功',
  OPRATE_JITUAN_ZHIWEI_NOT_MASTER: '没有权限',
  OPRATE_JITUAN_ZHIWEI_SAME: '已在该岗位~',
  OPRATE_JITUAN_ZHIWEI_CEO: '没有权限',
  OPRATE_JITUAN_ZHIWEI_FIGHT: '商会战中不可操作~',
  OPRATE_JITUAN_SEND_SUCCESS: '红包发送成功',
  OPRATE_JITUAN_TANHE_FAIL: '弹劾失败',
  OPRATE_JITUAN_TANHE_SUCCESS: '24小时内若会长未上线，则在时间到期后自动退位',
  OPRATE_CD_KEY_FAIL_KEY_ERROR: '激活码有误',
  OPRATE_CD_KEY_FAIL_IS_GET: '已领取',
  OPRATE_RECYCLE_STAR_RECYCLE_SUCCESS: '回收成功',
  OPRATE_RECYCLE_HETONG_SHOP_REFRESH_SUCCESS: '刷新成功',
  OPRATE_RECYCLE_HETONG_SHOP_BUY_SUCCESS: '购买成功',
  OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS: '明星重置成功',
  OPRATE_RECYCLE_CAILIAO_TRANSTER_SUCCESS: '材料转化成功',
  OPRATE_RECYCLE_EQUIP_RECYCLE_SUCCESS: '回收成功',
  OPRATE_RECYCLE_TUTOR_RECYCLE_SUCCESS: '导师重置成功',
  OPRATE_FAXING_START: '发行成功~',
  OPRATE_FAXING_EVENT: '宣发过程中采用{0}的意见获得巨大成功！',
  OPRATE_GONGGUAN_JOURNEY_FAIL: '核心粉丝数量不能超过粉丝群体数量的{0}%',
  OPRATE_MUSIC_FESTIVAL_NEED_REFRESH: '请重新打开该界面',
  OPRATE_AOS_AOS_SHOP: '购买成功',
  OPRATE_AOS_AOS_SHOP_REFRESH: '刷新成功',
  OPRATE_BUSINESS_NORMAL_ERROR_OWNGUID: '场馆信息发生改变，请确认后重试！',
  OPRATE_BUSINESS_NOT_POS: '空闲演出位置不足，请确定后重试！',
  OPRATE_BUSINESS_NOT_FIND_TARGET: '当前上阵艺人能力低，找不到对手！',
  OPRATE_DRAFT_ERROR_OWNGUID: '对手信息已经变化',
  OPRATE_GM_HINT: '服务端返回：{0}',
  OPRATE_DT_MAX_COUNT: '次数用尽~',
  OPRATE_TEAM_STAR_NAME: '文字中含非法字符，请重新输入~',
  OPRATE_WORLD_DRAFT_NOT_TARGET: '对手信息已经变化',
};

/** Gift codes are refused with a number that says why. */
const giftCodeTexts: Partial<Record<string, string>> = {
  5: '该激活码已过期',
  6: '该激活码已被使用过',
  7: '您已兑换过该激活码',
};

/** The sentence for a result, with `value` in its gap; "" when it has none. */
export function resultText(
  result: MessageRecord<'operation_failed'>,
  value: string | number = result.data,
): string {
  // Reasons count anew in each type, so both numbers are needed: type 1 with reason 1 is
  // OPRATE_LOGIN_SUCCESS, type 2 with reason 1 is OPRATE_CLOSE_LOCK_INFO. A pair that is not known
  // gives undefined.
  const name = oprateName(result.type, result.reason);
  // The data is the text of a number here, and matches because object keys are texts too: "6"
  // finds the sentence for a used code. Other data, such as "9", goes on to the general sentence
  // of this name. The lookup goes by result.data even when the caller passes another value.
  if (name === 'OPRATE_CD_KEY_FAIL_KEY_ERROR' && giftCodeTexts[result.data])
    return giftCodeTexts[result.data]!;
  // An unknown name and a name without a sentence both reach substitute as undefined, which comes
  // out as "". For OPRATE_GM_HINT with the data "ok", {0} is replaced and the text ends in ok; a
  // sentence without a gap stays as it is.
  return StringUtil.substitute(name && texts[name], value);
}
