/*
 * Holds the words for what pets gain: talents by calling and star, and chaos talents by stage.
 * These are texts only, and nothing here carries out the effects they describe. Every calling has
 * the same eight steps in rising order, at 3, 5, 7, 10, 12, 15, 17 and 20 stars, with the traits
 * at 10 and 15. The Record type makes the type checker demand a list for each Calling.
 */
import { Calling } from './kinds';

/**
 * The text is ready to show and may carry [url=n] markup around a phrase in brackets. An ordinary
 * talent leaves isTrait out, as the type allows true but not false.
 */
interface Talent {
  readonly star: number;
  readonly text: string;
  /** One that changes how the pet fights. */
  readonly isTrait?: true;
}

/** What the stars of a pet give, by its calling. */
export const TALENTS: Readonly<Record<Calling, readonly Talent[]>> = {
  [Calling.Fighter]: [
    { star: 3, text: '攻击力提高8%' },
    { star: 5, text: '普通攻击有30%几率追击一次，造成一半伤害' },
    { star: 7, text: '对生命低于一半的敌人，伤害提高20%' },
    { star: 10, text: '每击败一名敌人，攻击力提高10%，最多叠加三层', isTrait: true },
    { star: 12, text: '暴击时无视对手30%的防御' },
    { star: 15, text: '怒气技能必定暴击，并使目标陷入[url=2]【灼烧】[/url]一回合', isTrait: true },
    { star: 17, text: '开战时获得50点怒气' },
    { star: 20, text: '生命首次低于三成时，下一次攻击的伤害翻倍' },
  ],
  [Calling.Guardian]: [
    { star: 3, text: '生命提高10%' },
    { star: 5, text: '受到的普通攻击伤害降低15%' },
    { star: 7, text: '每回合结束时恢复自身5%的生命' },
    {
      star: 10,
      text: '开战时为自己加上[url=1]【护盾】[/url]，可吸收生命20%的伤害',
      isTrait: true,
    },
    { star: 12, text: '同排的同伴防御提高12%' },
    { star: 15, text: '替生命最低的同伴承受三成伤害，每回合一次', isTrait: true },
    { star: 17, text: '免疫开战后的第一次控制' },
    { star: 20, text: '首次倒下时以三成生命重新站起' },
  ],
  [Calling.Sorcerer]: [
    { star: 3, text: '法术伤害提高8%' },
    { star: 5, text: '控制的几率提高15%' },
    { star: 7, text: '攻击时有两成几率夺取目标25点怒气' },
    { star: 10, text: '受控制的敌人所受伤害提高25%', isTrait: true },
    { star: 12, text: '负面状态的持续时间延长一回合' },
    { star: 15, text: '释放怒气技能后，有一半几率返还全部怒气', isTrait: true },
    { star: 17, text: '开战时令敌方全体攻击降低10%，持续两回合' },
    { star: 20, text: '敌人身上每有一个负面状态，对其伤害提高10%' },
  ],
  [Calling.Healer]: [
    { star: 3, text: '治疗效果提高10%' },
    { star: 5, text: '普通攻击后，为生命最低的同伴恢复攻击力45%的生命' },
    { star: 7, text: '受到治疗的同伴防御提高10%，持续一回合' },
    { star: 10, text: '过量的治疗化为[url=1]【护盾】[/url]，持续两回合', isTrait: true },
    { star: 12, text: '每回合净化一名同伴身上的一个负面状态' },
    { star: 15, text: '同伴生命首次低于两成时，立即恢复其三成生命', isTrait: true },
    { star: 17, text: '开战时为全队各回复30点怒气' },
    { star: 20, text: '自身在场时，全队受到的伤害降低10%' },
  ],
};

/** What chaos gives, by the stage. */
export const CHAOS_TALENTS = [
  '与所连之兽共享一成生命',
  '与所连之兽共享一成攻击',
  '所连之兽出手后，有三成几率随之攻击一次',
  '所连之兽倒下时，立刻获得全部怒气',
  '与所连之兽共享的生命与攻击翻倍',
];
