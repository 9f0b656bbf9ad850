/** The feed writes the last name first, with or without a comma. */
export function splitPlayerName(name: string | null | undefined) {
  const parts = (name ?? '').split(name?.includes(',') ? ',' : ' ').map((part) => part.trim());
  const [lastName = '', ...firstNames] = parts;
  return { firstName: firstNames.join(' '), lastName };
}

/** "Nowak, Jan" as "Jan Nowak". Without a comma a name stays as it is, such as "Vinicius Junior". */
export function writePlayerName(name: string): string {
  if (!name.includes(',')) return name;
  const { firstName, lastName } = splitPlayerName(name);
  return firstName && lastName ? `${firstName} ${lastName}` : lastName || name;
}
