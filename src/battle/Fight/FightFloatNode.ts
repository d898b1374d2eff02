/*
 * Fills a floating text with a word, a number or both, and keeps it near its unit. FightFloatMgr
 * uses its nodes again, so each init method sets visibility and size anew. An init has to come
 * first, because setSpecialPos needs the width it leaves; fixSpecialPos then shifts the text by
 * the way the unit has gone.
 */
import { component } from '@/layer/layout/component';
import { DESIGN } from '@/layer/stage/UIRoot';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Fight from './Fight.pkg';
import { FloatFont } from './NFightFloatConst';

const USUAL_SIZE = 64;
const CRITICAL_SIZE = 78;

/** A text that floats over a unit. */
export class FightFloatNode extends component<typeof Fight.FightFloatNode>('Fight', 'FightFloatNode') {
  /**
   * The point as it was given, not as clamped, so that moves are measured from the unit itself.
   */
  #anchor = { x: 0, y: 0 };

  initNum(font: FloatFont, value: number): void {
    this.item.m_image.visible = false;
    this.#write(font, value);
    this.setSize(this.item.m_label.width, this.item.m_label.height);
  }

  initWord(word: string, width: number): void {
    this.item.m_label.visible = false;
    this.#showWord(word);
    this.setSize(width, this.item.m_image.height);
  }

  /** The word, and behind it the number. */
  initBlend(word: string, font: FloatFont, value: number, width: number): void {
    const { m_image, m_label } = this.item;
    this.#showWord(word);
    this.#write(font, value);
    const height = Math.max(m_image.height, m_label.height);
    // The lower of the two is centred on the taller: heights of 40 and 64 put the picture at y 12
    // and the label at 0.
    m_image.y = (height - m_image.height) / 2;
    m_label.setPosition(width, (height - m_label.height) / 2);
    this.setSize(width + m_label.width, height);
  }

  /** At the edges of the screen it stays whole. */
  setSpecialPos(x: number, y: number): void {
    // With a width of 200, an x of 30 becomes 100.
    const half = this.width / 2;
    this.setPosition(Math.max(half, Math.min(DESIGN.width - half, x)), y);
    this.#anchor = { x, y };
  }

  /** Follows its unit aside and upwards, not down. */
  fixSpecialPos(x: number, y: number): void {
    const { x: formerX, y: formerY } = this.#anchor;
    // For a lower point the anchor stays too, so the next rise is measured from the old one.
    if (y > formerY) return;
    this.setPosition(this.x + x - formerX, this.y + y - formerY);
    this.#anchor = { x, y };
  }

  #write(font: FloatFont, value: number): void {
    const { m_label } = this.item;
    m_label.visible = true;
    m_label.font = `Fight/${font}`;
    m_label.fontSize = font === FloatFont.Critical ? CRITICAL_SIZE : USUAL_SIZE;
    // A minus comes with the number itself: 50 gives "+50", -50 stays "-50".
    m_label.text = value > 0 ? `+${value}` : value;
    m_label.setPosition(0, 0);
  }

  #showWord(word: string): void {
    const { m_image } = this.item;
    m_image.visible = true;
    m_image.setPosition(0, 0);
    CommonManager.setFightWorld(m_image, word);
  }
}
