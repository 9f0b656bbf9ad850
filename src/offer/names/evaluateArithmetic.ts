const TOKEN = /\d+(?:\.\d+)?|\.\d+|\S/g;

/**
 * Numbers, + - * / and parentheses; throws on anything else. The text comes from the server, so it
 * must never reach the language's own evaluator.
 */
export function evaluateArithmetic(expression: string): number {
  const tokens: string[] = expression.match(TOKEN) ?? [];
  const take = (token: string) => tokens[0] === token && tokens.shift() !== undefined;

  function sum(): number {
    let value = product();
    for (;;) {
      if (take('+')) value += product();
      else if (take('-')) value -= product();
      else return value;
    }
  }

  function product(): number {
    let value = operand();
    for (;;) {
      if (take('*')) value *= operand();
      else if (take('/')) value /= operand();
      else return value;
    }
  }

  function operand(): number {
    if (take('-')) return -operand();
    if (take('+')) return operand();
    if (!take('(')) return Number(tokens.shift());
    const value = sum();
    return take(')') ? value : NaN;
  }

  const result = sum();
  if (tokens.length > 0 || !Number.isFinite(result))
    throw new Error(`Not arithmetic: ${expression}`);
  // 0.1 + 0.2 is to read 0.3.
  return Number(result.toPrecision(12));
}
