/**
 * Supplies the announcements with which a zone's lobby starts and which its notice page hands out.
 */
export interface Notice {
  readonly title: string;
  readonly content: string;
  readonly orderNum: number;
  /** 1: shown on arrival. */
  readonly popUp: number;
}

export const NOTICES: readonly Notice[] = [
  { title: '欢迎', content: '这里是本地的仙界，一切从头开始。', orderNum: 1, popUp: 0 },
  { title: '须知', content: '角色只存在于内存之中，重启之后便会消失。', orderNum: 2, popUp: 0 },
];
