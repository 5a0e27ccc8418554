/*
 * Answers the forms that a client posts before it opens its game line. An account is wrapped into
 * login data, then used to list the servers with the companies it has there, and at last exchanged
 * for a session key and the address of the line. That session is what get_session later looks up
 * to learn account and server.
 */
import { post } from '../../adapter/post';
import { openSession, servers } from '../../adapter/sessions';
import { world } from '../../game/world';

/** The client adds this to the port that it is told. */
const PORT_OFFSET = 10_000;
const LONGEST_ACCOUNT = 100;

const welcome = {
  title: '欢迎来到音乐公司',
  detail:
    "这里是您自己电脑上的服务器：<br/><span style='color:#e0403a'>新公司</span>从开场故事开始，<span style='color:#e0403a'>大公司</span>已经开放全部功能。<br/>进度保存在这台电脑上。",
  send_time: 1,
};

const base64 = (text: string) => Buffer.from(text).toString('base64');

post('platform_open/get_game_config', () => ({
  success: true,
  data_list: { server_id: '0', pass_examine: '1', template_file: '' },
}));

post('login', ({ code, userID }) => {
  // An empty code counts as missing too, so userID takes its place.
  const account = code || userID;
  if (!account) return { success: false };
  return {
    success: true,
    auth: base64(`open_id=${encodeURIComponent(account)}`),
    platdata: base64(JSON.stringify({ openid: account })),
  };
});

post('get_server_info', ({ open_id = '' }) => {
  return {
    success: true,
    notice: [welcome],
    pid: 1,
    cid: 1,
    user_ip: '127.0.0.1',
    is_channel: 0,
    recommend_sid: 0,
    login_record: servers.flatMap(({ sid }) => {
      const company = world.find({ sid, account: open_id });
      // flatMap drops the empty arrays, so servers without a company of this account leave no
      // record.
      return company ? [{ sid, last_login: company.data.GetOnLineTime() }] : [];
    }),
    info: {
      server: servers.map((server) => ({
        ...server,
        status: 1,
        flag: 0,
        server_type: 1,
        server_ip: '127.0.0.1',
        server_port: 0,
        username: '',
      })),
    },
  };
});

post('get_session_key', ({ open_id, sid }, { port }) => {
  // Form values arrive as text, while sid is compared strictly as a number.
  const server = servers.find((one) => one.sid === Number(sid));
  if (!server) return { success: false, status: 1, msg: '服务器不存在' };
  // A grown company bears the name of its account.
  if (!open_id || open_id.length > LONGEST_ACCOUNT) return { success: false, status: 1, msg: '账号不存在' };
  // With a port of 18443 the client is told 8443 and adds 10000 again; wss_port is sent as it is.
  return {
    success: true,
    host: 'ws://127.0.0.1',
    port: port - PORT_OFFSET,
    wss_port: port,
    main_sid: server.sid,
    ...openSession(open_id, server.sid),
  };
});

post('start_game', () => ({ success: true }));
