// In one file, for which each core loads the game once.
import './secondTaps';
import './staleScreens';
