/**
 * Tells what kind of value something is and finds names for classes. A name given by SetTypeName
 * sits on the class's prototype and goes before the class's own name; both name getters read it
 * through storedName. ZYRRoot.Single uses these names as keys, so two classes with the same name
 * count as one there.
 */
type Class = abstract new (...args: never[]) => object;
type Named = { name?: unknown; constructor?: Class };

const NAME = '__zyr_name';

export class ZYRTypeCheck {
  /** The name that was stored on the class, else its own. */
  static GetTypeName(Class: Class): string {
    const name = storedName(Class) ?? Class.name;
    if (!name) throw new Error('value cannot be null!');
    return name;
  }

  /** Stores a name where copies and listings of instances don't show it. */
  static SetTypeName(Class: Class, name: string): void {
    // Not enumerable by default, which hides it from listings; configurable, so that a second call
    // can rename the class.
    Object.defineProperty(Class.prototype, NAME, { value: name, configurable: true });
  }

  static GetClassName(value: unknown): string {
    if (value === null || value === undefined) return '';
    const { constructor: Class, name } = value as Named;
    // The class comes first, then a name property, then ''. So {} gives 'Object', while an object
    // without prototype or name gives ''.
    return (Class && (storedName(Class) ?? Class.name)) || String(name ?? '');
  }

  static isString = (value: unknown): value is string => typeof value === 'string';
  static isNumber = (value: unknown): value is number => typeof value === 'number';
  static isBool = (value: unknown): value is boolean => typeof value === 'boolean';
  static isUndefined = (value: unknown): value is undefined => value === undefined;
  static isFunction = (value: unknown): value is CallableFunction => typeof value === 'function';
  static isNull = (value: unknown): value is null => value === null;
  static isNaN = (value: unknown): boolean => Number.isNaN(value);
  static isInt = (value: unknown): boolean => Number.isInteger(value);
  /**
   * Goes by value, not notation: 1.5 passes, while 2.0, NaN and Infinity don't.
   */
  static isFloat = (value: unknown): boolean => Number.isFinite(value) && !Number.isInteger(value);
  static isArray = (value: unknown): value is unknown[] => Array.isArray(value);

  /** A plain record of keys. */
  static isObject(value: unknown): value is Record<string, unknown> {
    if (typeof value !== 'object' || value === null) return false;
    const prototype = Object.getPrototypeOf(value);
    // Arrays and instances of classes fail here, since their prototype is another one.
    return prototype === null || prototype === Object.prototype;
  }

  static isEmpty(value: unknown): boolean {
    if (typeof value === 'object' && value !== null) return Object.keys(value).length === 0;
    // 0 and false are not empty, but NaN is.
    return value === '' || value === null || value === undefined || Number.isNaN(value);
  }

  static isClass(value: unknown): boolean {
    return ZYRTypeCheck.GetClassName(value) !== '';
  }

  static isAsyncFunc(value: unknown): boolean {
    // Looks at how the function was declared: a plain function that returns a promise gives false.
    return typeof value === 'function' && value.constructor.name === 'AsyncFunction';
  }

  static IsInstanceOf(value: unknown, Class: Class): boolean {
    return value instanceof Class;
  }
}

/** Heirs of a named class have names of their own. */
function storedName(Class: Class): string | undefined {
  // Reads own properties only; a plain property access would find the parent's name for an heir.
  // The fallback {} serves functions without a prototype, such as arrow functions.
  return Object.getOwnPropertyDescriptor(Class.prototype ?? {}, NAME)?.value;
}
