/** The feed writes the last name first, with or without a comma. */
export function splitPlayerName(name: string | null | undefined) {
  const parts = (name ?? '').split(name?.includes(',') ? ',' : ' ').map((part) => part.trim());
  const [lastName = '', ...firstNames] = parts;
  return { firstName: firstNames.join(' '), lastName };
}

/** "Nowak, Jan" as "Jan Nowak". */
export function writePlayerName(name: string): string {
  const { firstName, lastName } = splitPlayerName(name);
  return firstName && lastName ? `${firstName} ${lastName}` : lastName || name;
}
