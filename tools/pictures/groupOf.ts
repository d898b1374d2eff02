/** What the login shows comes with the first download. */
export const FIRST_GROUP = 'Login';
const COMMON = 'Common';

/** Pictures of a group share their files: those of one user, and those that several have in common. */
export function groupOf(users: readonly string[]): string {
  const [user = '', ...others] = new Set(users);
  if (!others.length) return user;
  return [FIRST_GROUP, COMMON].find((name) => users.includes(name)) ?? 'shared';
}
