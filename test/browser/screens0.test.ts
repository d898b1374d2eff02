/*
 * Calls testScreens with 0 as soon as it is loaded.
 */
import { testScreens } from './testScreens';

testScreens(0);
