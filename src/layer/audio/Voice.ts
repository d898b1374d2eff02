/*
 * Wires one buffer through a gain node to the context's output and starts it at once.
 */
import type { AudioSource } from './AudioSource';

/** A source as it is heard, from its position on. */
export class Voice {
  #gain: GainNode;
  #player: AudioBufferSourceNode;

  constructor(context: AudioContext, buffer: AudioBuffer, { loop, volume, position }: AudioSource) {
    this.#gain = new GainNode(context, { gain: volume });
    this.#player = new AudioBufferSourceNode(context, { buffer, loop });
    this.#player.connect(this.#gain).connect(context.destination);
    // A buffer node can start only once, so each resumption needs a new voice.
    this.#player.start(0, position);
  }

  set volume(value: number) {
    this.#gain.gain.value = value;
  }

  stop(): void {
    this.#player.stop();
    this.#gain.disconnect();
  }
}
