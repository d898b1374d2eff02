/*
 * Calls testScreens with 3 as soon as it is loaded.
 */
import { testScreens } from './testScreens';

testScreens(3);
