/** The functions that nearly every controller and screen calls. */
export * as CommonUtils from './common';
