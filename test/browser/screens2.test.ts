/*
 * Calls testScreens with 2 as soon as it is loaded.
 */
import { testScreens } from './testScreens';

testScreens(2);
