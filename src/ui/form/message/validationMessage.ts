type ValidationMessage = { key: string; params: Record<string, string | undefined> };

/** A schema can only give a text, so values follow the key: "ns:tooShort|minLength:8". */
export function parseValidationMessage(message: string): ValidationMessage {
  const [key = '', ...pieces] = message.split('|');
  const params = pieces.map((piece) => {
    const [name = '', value] = piece.split(':');
    return [name, value] as const;
  });
  return { key, params: Object.fromEntries(params) };
}
