/** Rows of the table of constants. */
export enum Constant {
  BuildCost = 214_501,
  Quotas = 214_508,
  MostSearches = 214_521,
  MinutesToRestore = 214_522,
  MostRestored = 214_523,
  SearchPrice = 214_524,
}
