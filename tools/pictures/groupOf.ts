const FIRST = 'Login';
const COMMON = 'Common';

/** Pictures of a group share their files: those of one user, and those that several have in common. */
export function groupOf(users: readonly string[]): string {
  const [user = '', ...others] = new Set(users);
  if (!others.length) return user;
  return [FIRST, COMMON].find((name) => users.includes(name)) ?? 'shared';
}
