/*
 * Calls testScreens with 1 as soon as it is loaded.
 */
import { testScreens } from './testScreens';

testScreens(1);
