/*
 * Keeps functions under text addresses and calls them by these. The functions answer through a
 * callback: CallFunc passes it on, and CallFuncCo and CallFuncAsync wrap CallFunc for coroutines
 * and promises. ParseFunc cuts a text into the operator, address and parameters that the calls
 * take.
 */
import { Singleton } from '@/layer/run';

type Done = (result: unknown) => void;
// biome-ignore lint/suspicious/noExplicitAny: each function knows its own arguments
type Func = (done: Done, ...params: any[]) => void;

interface ParsedFunc {
  /** "!" turns the result round. */
  readonly Operator: readonly string[];
  readonly Addr: string;
  readonly Param: readonly string[];
}

/** Functions that texts can name. */
export class AddressableFuncs extends Singleton {
  #funcs = new Map<string, Func>();

  RegFunc(address: string, func: Func): void {
    // A later function under the same address takes the place of the earlier one.
    this.#funcs.set(address, func);
  }

  ExistAddr(address: string): boolean {
    return this.#funcs.has(address);
  }

  CallFunc(done: Done, operator: readonly string[], address: string, params: readonly unknown[]): void {
    const func = this.#funcs.get(address);
    if (!func) throw new Error(`No function is registered as ${address}`);
    // Only the first operator counts. With "!" the answer becomes a boolean: 5 gives false, 0
    // gives true.
    func((result) => done(operator[0] === '!' ? !result : result), ...params);
  }

  *CallFuncCo(
    operator: readonly string[],
    address: string,
    params: readonly unknown[],
  ): Generator<unknown, unknown> {
    // A list and not a plain variable, so that an answer of undefined ends the wait too. A
    // function that answers at once costs no yield.
    const answers: unknown[] = [];
    this.CallFunc((result) => answers.push(result), operator, address, params);
    while (answers.length === 0) yield;
    return answers[0];
  }

  CallFuncAsync(operator: readonly string[], address: string, params: readonly unknown[]): Promise<unknown> {
    // An unknown address rejects the promise, since the throw happens inside its executor.
    return new Promise((resolve) => this.CallFunc(resolve, operator, address, params));
  }

  /** "!hasItem_3_5" is the function "hasItem" with the texts "3" and "5", its result turned round. */
  ParseFunc(text: string): ParsedFunc {
    // The first underscore ends the address, so "has_item" means "has" with the text "item".
    // Without one, Param is empty.
    const [name = '', ...Param] = text.split('_');
    return name.startsWith('!')
      ? { Operator: ['!'], Addr: name.slice(1), Param }
      : { Operator: [], Addr: name, Param };
  }

  Dump(): void {
    for (const address of this.#funcs.keys()) console.log('GUIDE AddressableFuncs key:', address);
  }
}
