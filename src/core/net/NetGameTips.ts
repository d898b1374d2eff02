/** Notes on the state of the connection, for the console. */
export class NetGameTips {
  connectTips(on: boolean): void {
    if (!on) console.log('连接提示关闭');
  }

  reconnectTips(on: boolean): void {
    console.log(on ? '游戏服务器正在自动重连...' : '重连提示关闭');
  }

  requestTips(on: boolean): void {
    console.log(on ? '这里是网络loading层...' : '请求提示关闭');
  }

  responseErrorCode(code: number): void {
    console.log('游戏服务器错误码', code);
  }
}
