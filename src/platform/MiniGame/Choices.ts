/** What the player has answered to templates of notifications: "accept", or another word. */
export type Choices = Readonly<Record<string, string>>;
