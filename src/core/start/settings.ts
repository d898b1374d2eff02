/** What differs between installations; the page or the host may hand over others with its launch parameters. */
export const settings = {
  /** Answers for the review state and the notices. */
  webServer: '',
};
